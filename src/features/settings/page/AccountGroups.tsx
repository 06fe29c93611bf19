import { useRouter, type Href } from 'expo-router';
import type { LucideIcon } from 'lucide-react-native';
import AtSign from 'lucide-react-native/icons/at-sign';
import Ban from 'lucide-react-native/icons/ban';
import Bell from 'lucide-react-native/icons/bell';
import ImagePlus from 'lucide-react-native/icons/image-plus';
import KeyRound from 'lucide-react-native/icons/key-round';
import UserRound from 'lucide-react-native/icons/user-round';
import UserX from 'lucide-react-native/icons/user-x';
import { useTranslation } from 'react-i18next';
import { SettingsGroup } from '@/ui/settings/SettingsGroup';
import { SettingsRow } from '@/ui/settings/SettingsRow';

interface Page {
  /** Of its label; with "_sub" behind it, of its description. */
  key: string;
  icon: LucideIcon;
  route: Href;
}

const GROUPS = [
  {
    key: 'settings_section_user',
    pages: [
      { key: 'settings_menu_profile', icon: UserRound, route: '/user/edit-profile' },
      { key: 'settings_menu_avatar', icon: ImagePlus, route: '/settings/avatar' },
      { key: 'settings_menu_account', icon: AtSign, route: '/settings/username' },
      { key: 'settings_menu_password', icon: KeyRound, route: '/user/change-password' },
    ],
  },
  {
    key: 'notification_settings_group',
    pages: [{ key: 'notification_settings_menu', icon: Bell, route: '/settings/notifications' }],
  },
  {
    key: 'settings_section_privacy',
    pages: [
      { key: 'settings_menu_block', icon: Ban, route: '/settings/blocks' },
      { key: 'settings_menu_delete', icon: UserX, route: '/settings/delete' },
    ],
  },
] as const satisfies { key: string; pages: readonly Page[] }[];

export function AccountGroups() {
  const router = useRouter();
  const { t } = useTranslation('account');
  return GROUPS.map((group) => (
    <SettingsGroup key={group.key} label={t(group.key)}>
      {group.pages.map(({ key, icon, route }, index) => (
        <SettingsRow
          key={key}
          first={index === 0}
          icon={icon}
          label={t(key)}
          description={t(`${key}_sub`)}
          onPress={() => router.push(route)}
        />
      ))}
    </SettingsGroup>
  ));
}
