import { useTranslation } from 'react-i18next';
import { ActivityIndicator, ScrollView, View } from 'react-native';
import { useScenario } from '@/catalogue/useScenario';
import type { ModDetail, ModFile } from '@/contract/mod';
import { useGoBack } from '@/frame/links/useGoBack';
import { openWithSystem } from '@/platform/openWithSystem';
import { useTheme } from '@/theme/ThemeContext';
import { EmptyState } from '@/ui/screen/EmptyState';
import { LoadError } from '@/ui/screen/LoadError';
import { ScreenHeader } from '@/ui/screen/ScreenHeader';
import { Text } from '@/ui/Text';
import { FileRow } from './download/FileRow';
import { LicenseNotice } from './license/LicenseNotice';
import { useCountDownload } from './queries';

export function ScenarioDownloadScreen({ id }: { id: string }) {
  const goBack = useGoBack();
  const { t } = useTranslation('scenario');
  return (
    <View className="flex-1 bg-background pt-safe">
      <ScreenHeader title={t('web.scenario_files')} onBackPress={goBack} backLabel={t('translation:common.back')} />
      <Files id={id} />
    </View>
  );
}

function Files({ id }: { id: string }) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  const { data: scenario, error, isPending, refetch } = useScenario(id);
  if (isPending) return <ActivityIndicator color={colors.primary} className="mt-10" />;
  if (!scenario) return <LoadError error={error} onRetry={refetch} />;
  if (!scenario.canDownload || scenario.modFiles.length === 0) return <EmptyState title={t('download.empty')} />;
  return <FileList scenario={scenario} />;
}

function FileList({ scenario }: { scenario: ModDetail }) {
  const { colors } = useTheme();
  const countDownload = useCountDownload(scenario._id);
  const open = ({ name, url }: ModFile) => {
    // The file doesn't wait for the count.
    countDownload(name);
    openWithSystem(url);
  };
  return (
    <ScrollView contentContainerClassName="gap-3 px-4 pt-4 pb-safe-offset-4">
      <Text role="heading" weight="bold" color={colors.ink900} className="text-[17px]">
        {scenario.title}
      </Text>
      <LicenseNotice scenario={scenario} />
      <View>
        {scenario.modFiles.map((file, index) => (
          <FileRow key={file.name} file={file} isFirst={index === 0} onOpen={() => open(file)} />
        ))}
      </View>
    </ScrollView>
  );
}
