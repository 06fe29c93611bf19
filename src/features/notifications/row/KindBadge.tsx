import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Text } from '@/ui/Text';
import { kindMeta } from '../kinds/kindMeta';

export function KindBadge({ type }: { type: string }) {
  const { t } = useTranslation('account');
  const { color, labelKey } = kindMeta(type);
  return (
    <View className="rounded-full px-2 py-0.5" style={{ backgroundColor: `${color}22` }}>
      <Text weight="medium" color={color} className="text-[11px]">
        {t(labelKey)}
      </Text>
    </View>
  );
}
