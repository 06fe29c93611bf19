import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Text } from '@/ui/Text';
import type { PayloadData } from '../kinds/asPayload';

export function DigestStats({ data }: { data: PayloadData<'contribution_digest'> }) {
  const { t } = useTranslation('account');
  const { modCount, newReviews, newMarks, thanks, likes } = data;
  return (
    <View className="gap-2">
      <Text className="text-[12px] text-muted-foreground">
        {modCount ? t('notification_digest_mods', { count: modCount }) : t('notification_digest_activity')}
      </Text>
      <View className="flex-row gap-2 overflow-hidden rounded-xl border border-border px-3 py-2.5">
        <View className="absolute inset-0 bg-muted opacity-40" />
        <Figure value={newReviews} label={t('notification_digest_reviews', { count: newReviews ?? 0 })} />
        <Figure value={newMarks} label={t('notification_digest_marks', { count: newMarks ?? 0 })} />
        <Figure value={(thanks ?? 0) + (likes ?? 0)} label={t('notification_digest_appreciation')} />
      </View>
    </View>
  );
}

function Figure({ value, label }: { value: number | null | undefined; label: string }) {
  return (
    <View className="flex-1 gap-0.5">
      <Text weight="bold" className="text-[18px] leading-6">
        {value ?? 0}
      </Text>
      <Text className="text-[11px] leading-4 text-muted-foreground">{label}</Text>
    </View>
  );
}
