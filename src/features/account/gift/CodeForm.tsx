import { useRouter } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/ui/Button';
import { Input } from '@/ui/fields/Input';

/** `unknownCode` is one that was looked up in vain: people mend what they mistyped. */
export function CodeForm({ unknownCode = '' }: { unknownCode?: string }) {
  const router = useRouter();
  const { t } = useTranslation('account');
  const [text, setText] = useState(unknownCode);
  const code = text.trim();
  const isNew = !!code && code !== unknownCode;
  const submit = () => {
    if (isNew) router.setParams({ code });
  };
  return (
    <View className="gap-4">
      <Input
        label={t('gift_code')}
        placeholder={t('gift_code_placeholder')}
        value={text}
        onChangeText={setText}
        onSubmitEditing={submit}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="go"
      />
      <Button variant="gradient" disabled={!isNew} onPress={submit}>
        {t('gift_code_submit')}
      </Button>
    </View>
  );
}
