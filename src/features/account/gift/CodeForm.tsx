import { useRouter } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/ui/Button';
import { Input } from '@/ui/fields/Input';

export function CodeForm() {
  const router = useRouter();
  const { t } = useTranslation('account');
  const [text, setText] = useState('');
  const code = text.trim();
  const submit = () => {
    if (code) router.setParams({ code });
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
      <Button variant="gradient" disabled={!code} onPress={submit}>
        {t('gift_code_submit')}
      </Button>
    </View>
  );
}
