import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '@/ui/Button';
import { Input } from '@/ui/fields/Input';
import { Text } from '@/ui/Text';

interface TagMergeFormProps {
  tagName: string;
  isMerging: boolean;
  onMerge: (target: string) => void;
}

export function TagMergeForm({ tagName, isMerging, onMerge }: TagMergeFormProps) {
  const { t } = useTranslation('scenario');
  const [text, setText] = useState('');
  const target = text.trim();
  return (
    <View className="gap-3.5">
      <Text className="text-[14px] leading-[21px] text-ink-700">{t('tags.merge.description', { tag: tagName })}</Text>
      <Input
        // oxlint-disable-next-line jsx-a11y/no-autofocus -- people open the sheet to write here
        autoFocus
        aria-label={t('tags.merge.open')}
        value={text}
        onChangeText={setText}
        editable={!isMerging}
        autoCapitalize="none"
        placeholder={t('tags.merge.placeholder')}
      />
      <Button disabled={!target || target === tagName} isLoading={isMerging} onPress={() => onMerge(target)}>
        {t('tags.merge.confirm', { target: target || '…' })}
      </Button>
    </View>
  );
}
