import { useRouter } from 'expo-router';
import Download from 'lucide-react-native/icons/download';
import Image from 'lucide-react-native/icons/image';
import Link from 'lucide-react-native/icons/link';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { ModDetail } from '@/contract/mod';
import { openWithSystem } from '@/platform/openWithSystem';
import { ActionButton } from './ActionButton';

/** To find players for the scenario, and to get hold of it. */
export function DetailActions({ scenario }: { scenario: ModDetail }) {
  const router = useRouter();
  const { t } = useTranslation('scenario');
  const { _id, originUrl, canDownload } = scenario;
  const openPage = (page: 'recruit' | 'download') =>
    router.push({ pathname: `/scenario/[id]/${page}`, params: { id: _id } });
  return (
    <View className="gap-2">
      <ActionButton icon={Image} label={t('web.recruit_entry')} onPress={() => openPage('recruit')} />
      {(!!originUrl || canDownload) && (
        <View className="flex-row flex-wrap gap-2">
          {!!originUrl && (
            <ActionButton primary grow icon={Link} label={t('web.origin')} onPress={() => openWithSystem(originUrl)} />
          )}
          {canDownload && (
            <ActionButton
              primary
              grow
              icon={Download}
              label={t('web.download')}
              onPress={() => openPage('download')}
            />
          )}
        </View>
      )}
    </View>
  );
}
