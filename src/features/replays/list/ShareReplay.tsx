import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Input } from '@/ui/fields/Input';
import { SmallButton } from '@/ui/SmallButton';
import { Text } from '@/ui/Text';
import { useFindReplay } from '../queries';

/** Opens a video by its id, be it one that nobody has brought here yet. */
export function ShareReplay() {
  const { t } = useTranslation(['people', 'translation']);
  const [text, setText] = useState('');
  const { find, isPending } = useFindReplay(() => setText(''));
  const bvid = text.trim();
  const canFind = !!bvid && !isPending;
  const submit = () => canFind && find(bvid);

  return (
    <View className="gap-3">
      <Text role="heading" weight="bold" className="text-[17px]">
        {t('replay.shareNew')}
      </Text>
      <View className="flex-row items-center gap-2">
        <Input
          aria-label={t('replay.bvid')}
          value={text}
          onChangeText={setText}
          onSubmitEditing={submit}
          placeholder={t('replay.bvidPlaceholder')}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="go"
          containerClassName="w-auto flex-1"
        />
        <SmallButton variant="primary" label={t('translation:common.share')} disabled={!canFind} onPress={submit} />
      </View>
    </View>
  );
}
