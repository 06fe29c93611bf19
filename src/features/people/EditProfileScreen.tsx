import { useTranslation } from 'react-i18next';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { SettingsScreen } from '@/ui/settings/SettingsScreen';
import { ProfileForm } from './editing/ProfileForm';
import { useOwnProfile } from './queries';

/** What others read about oneself. */
export function EditProfileScreen() {
  const { t } = useTranslation('account');
  const query = useOwnProfile();
  if (query.data && query.isFetchedAfterMount) return <ProfileForm key={query.data._id} user={query.data} />;
  return (
    <SettingsScreen title={t('settings_profile_title')}>
      <Loaded query={query} skeleton={<LoadingBlock />}>
        {() => <LoadingBlock />}
      </Loaded>
    </SettingsScreen>
  );
}
