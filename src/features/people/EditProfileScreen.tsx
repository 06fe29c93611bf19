import { useTranslation } from 'react-i18next';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { SettingsFrame } from '@/ui/settings/SettingsFrame';
import { ProfileForm } from './editing/ProfileForm';
import { useOwnProfile } from './queries';

/** What others read about oneself. */
export function EditProfileScreen() {
  const { t } = useTranslation('account');
  const query = useOwnProfile();
  if (query.data && query.isFetchedAfterMount) return <ProfileForm key={query.data._id} user={query.data} />;
  return (
    <SettingsFrame title={t('settings_profile_title')}>
      <Loaded query={query} skeleton={<LoadingBlock />}>
        {() => <LoadingBlock />}
      </Loaded>
    </SettingsFrame>
  );
}
