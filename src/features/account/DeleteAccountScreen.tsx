import { useTranslation } from 'react-i18next';
import { useCurrentUser } from '@/frame/session/currentUser';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { SettingsFrame } from '@/ui/settings/SettingsFrame';
import { DeleteAccountSection } from './deletion/DeleteAccountSection';

export function DeleteAccountScreen() {
  const { t } = useTranslation('account');
  return (
    <SettingsFrame title={t('settings_menu_delete')}>
      <Loaded query={useCurrentUser()} skeleton={<LoadingBlock />}>
        {({ nickName }) => <DeleteAccountSection nickName={nickName} />}
      </Loaded>
    </SettingsFrame>
  );
}
