import Check from 'lucide-react-native/icons/check';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { ModLicense } from '@/contract/license';
import type { ModDetail } from '@/contract/mod';
import { useTheme } from '@/theme/ThemeContext';
import { ContentSheet } from '@/ui/overlay/ContentSheet';
import { Text } from '@/ui/Text';
import { LicenseBadge } from '../license/LicenseBadge';
import { LicenseDetails } from '../license/LicenseDetails';
import { licenseTitle } from '../license/licenseTexts';

export function LicenseRow({ scenario }: { scenario: Pick<ModDetail, 'license' | 'authors'> }) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable
        role="button"
        hitSlop={6}
        onPress={() => setIsOpen(true)}
        className="max-w-full flex-row flex-wrap items-center gap-x-1.5 active:opacity-70"
      >
        <LicenseBadge license={scenario.license} />
        <View className="shrink flex-row items-center gap-1.5">
          <Text className="shrink text-[14px] leading-5 text-text-accent">{licenseTitle(scenario.license, t)}</Text>
          <ChevronRight size={14} color={colors.textAccent} />
        </View>
      </Pressable>
      <ContentSheet visible={isOpen} onClose={() => setIsOpen(false)} title={t('License.details_title')} height="70%">
        <LicenseDetails scenario={scenario} />
      </ContentSheet>
    </>
  );
}

export function StreamingRow({ streaming }: { streaming: NonNullable<ModLicense['streaming']> }) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  const isAllowed = streaming === 'allowed';
  const Icon = isAllowed ? Check : X;
  return (
    <View className="flex-row items-center gap-1.5">
      <Icon size={14} strokeWidth={3} color={isAllowed ? colors.success : colors.destructive} />
      <Text className="text-[14px] leading-5 text-ink-700">{t(`License.streaming_${streaming}`)}</Text>
    </View>
  );
}
