import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { cn } from '@/theme/cn';
import { Input } from '@/ui/fields/Input';
import { Text } from '@/ui/Text';
import { X_LIMIT, xWeightedLength } from '../model/xWeightedLength';

interface PostTextProps {
  text: string;
  /** Whether it is no longer the one that follows the form. */
  edited: boolean;
  onChange: (text: string) => void;
  onReset: () => void;
}

export function PostText({ text, edited, onChange, onReset }: PostTextProps) {
  const { t } = useTranslation('scenario');
  const count = xWeightedLength(text);
  const isOver = count > X_LIMIT;
  return (
    <View className="gap-2">
      <View className="flex-row flex-wrap items-center justify-between gap-x-3">
        <Text size="sm" weight="semibold">
          {t('recruit.text_label')}
        </Text>
        {edited && (
          <Pressable role="button" hitSlop={12} onPress={onReset} className="active:opacity-70">
            <Text className="text-[13px] text-text-accent">{t('recruit.text_reset')}</Text>
          </Pressable>
        )}
      </View>
      <Input
        aria-label={t('recruit.text_label')}
        multiline
        value={text}
        onChangeText={onChange}
        inputContainerClassName="p-0"
        className="min-h-[200px] p-3 text-[14px] leading-5"
      />
      <Text className={cn('text-[12px]', isOver ? 'text-destructive' : 'text-muted-foreground')}>
        {t('recruit.x_count', { count })}
        {isOver && ` · ${t('recruit.x_over')}`}
      </Text>
    </View>
  );
}
