import { useRouter } from 'expo-router';
import type { LucideIcon } from 'lucide-react-native';
import Info from 'lucide-react-native/icons/info';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import Star from 'lucide-react-native/icons/star';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { useTranslation } from 'react-i18next';
import { useAppSettingsStore } from '@/platform/appSettings';
import { SettingSwitch } from '@/ui/settings/SettingSwitch';
import { SettingsGroup } from '@/ui/settings/SettingsGroup';
import { SettingsRow } from '@/ui/settings/SettingsRow';
import { AppearanceGroup } from './AppearanceGroup';
import { clearCaches } from './clearCaches';

export function AppGroups() {
  return (
    <>
      <AppearanceGroup />
      <ContentGroup />
      <AboutGroup />
    </>
  );
}

function ContentGroup() {
  const { t } = useTranslation();
  return (
    <SettingsGroup label={t('settings.sections.content')}>
      <SwitchRow first icon={Star} label={t('settings.rateScore')} setting="rateScoreAvailable" />
      <SwitchRow icon={MessageSquareText} label={t('settings.rate')} setting="rateAvailable" />
    </SettingsGroup>
  );
}

interface SwitchRowProps {
  setting: 'rateScoreAvailable' | 'rateAvailable';
  icon: LucideIcon;
  label: string;
  first?: boolean;
}

function SwitchRow({ setting, ...row }: SwitchRowProps) {
  const value = useAppSettingsStore((state) => state[setting]);
  const update = useAppSettingsStore((state) => state.update);
  return (
    <SettingsRow
      {...row}
      right={<SettingSwitch label={row.label} value={value} onValueChange={(next) => update(setting, next)} />}
    />
  );
}

function AboutGroup() {
  const router = useRouter();
  const { t } = useTranslation();
  return (
    <SettingsGroup label={t('settings.sections.about')}>
      <SettingsRow first icon={Info} label={t('settings.about')} onPress={() => router.push('/about')} />
      <SettingsRow icon={MessageCircle} label={t('settings.feedback')} onPress={() => router.push('/feedback')} />
      <SettingsRow icon={Trash2} label={t('settings.clearCache')} onPress={clearCaches} />
    </SettingsGroup>
  );
}
