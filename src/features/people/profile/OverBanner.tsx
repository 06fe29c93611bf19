import { useRouter } from 'expo-router';
import Settings from 'lucide-react-native/icons/settings';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useGoBack } from '@/frame/links/useGoBack';
import { IconButton } from '@/ui/IconButton';
import { HeaderBackButton } from '@/ui/screen/HeaderBackButton';

// Banners are of any brightness, and the page scrolls beneath: what stands here brings its own ground.
const GROUND = 'bg-black/30 active:bg-black/50';

interface OverBannerProps {
  hasBack: boolean;
  /** On one's own profile. */
  hasSettings?: boolean;
}

/** The buttons that stay while the page scrolls. */
export function OverBanner({ hasBack, hasSettings = false }: OverBannerProps) {
  const router = useRouter();
  const goBack = useGoBack();
  const { t } = useTranslation('people');
  return (
    <View
      className="absolute inset-x-4 top-safe-offset-2 flex-row"
      style={{ pointerEvents: 'box-none' }}
    >
      {hasBack && (
        <HeaderBackButton
          onPress={goBack}
          color="#ffffff"
          iconSize={22}
          accessibilityLabel={t('profile.cancel')}
          className={GROUND}
        />
      )}
      {hasSettings && (
        <IconButton
          aria-label={t('profile.settings')}
          onPress={() => router.push('/user/settings')}
          className={`ml-auto ${GROUND}`}
        >
          <Settings size={20} color="#ffffff" />
        </IconButton>
      )}
    </View>
  );
}
