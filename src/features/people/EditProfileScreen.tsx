import { useTranslation } from 'react-i18next';
import { useCurrentUser } from '@/frame/session/currentUser';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { SettingsScreen } from '@/ui/settings/SettingsScreen';
import { ProfileForm } from './editing/ProfileForm';

/** What others read about oneself. */
export function EditProfileScreen() {
  const { t } = useTranslation('account');
  const query = useCurrentUser();
  if (query.data) return <ProfileForm key={query.data._id} user={query.data} />;
  return (
    <SettingsScreen title={t('settings_profile_title')}>
      <Loaded query={query} skeleton={<LoadingBlock />}>
        {() => null}
      </Loaded>
    </SettingsScreen>
  );
}
