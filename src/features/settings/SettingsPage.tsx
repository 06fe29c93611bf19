import { useTranslation } from 'react-i18next';
import { ScrollView, View } from 'react-native';
import { useGoBack } from '@/frame/links/useGoBack';
import { useAuthStore } from '@/frame/session/authStore';
import { APP_VERSION } from '@/platform/appVersion';
import { ScreenHeader } from '@/ui/screen/ScreenHeader';
import { Text } from '@/ui/Text';
import { AccountGroups } from './page/AccountGroups';
import { AppGroups } from './page/AppGroups';
import { ProfileCard } from './page/ProfileCard';
import { SignOutButton } from './page/SignOutButton';

/** Open to guests too, who find here what concerns the app and not an account. */
export function SettingsPage() {
  const goBack = useGoBack();
  const { t } = useTranslation();
  const isSignedIn = useAuthStore((state) => state.isAuthenticated);
  return (
    <View className="flex-1 bg-background pt-safe">
      <ScreenHeader title={t('settings.title')} onBackPress={goBack} backLabel={t('common.back')} />
      <ScrollView
        className="flex-1"
        contentContainerClassName="gap-5 p-4 pb-safe-offset-6"
        showsVerticalScrollIndicator={false}
      >
        {isSignedIn && <ProfileCard />}
        {isSignedIn && <AccountGroups />}
        <AppGroups />
        {isSignedIn && <SignOutButton />}
        <Text size="sm" className="py-4 text-center text-muted-foreground">
          Orvanel v{APP_VERSION}
        </Text>
      </ScrollView>
    </View>
  );
}
