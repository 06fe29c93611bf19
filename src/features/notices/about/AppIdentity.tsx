import mark from '@assets/orvanel-mark.png';
import { useTranslation } from 'react-i18next';
import { Image, StyleSheet, View } from 'react-native';
import { APP_VERSION } from '@/platform/appVersion';
import { Text } from '@/ui/Text';

export function AppIdentity() {
  const { t } = useTranslation();
  return (
    <View className="items-center">
      <View style={styles.logo}>
        <Image source={mark} alt="" resizeMode="contain" style={styles.mark} />
      </View>
      <Text size="2xl" weight="bold" className="mt-4 text-center">
        {t('about.appName')}
      </Text>
      <Text size="sm" className="mt-1 text-center text-muted-foreground">
        {t('about.version', { version: APP_VERSION || '1.0.0' })}
      </Text>
    </View>
  );
}

// The ground is that of the app's icon, in light and dark alike.
const styles = StyleSheet.create({
  logo: { width: 88, height: 88, padding: 12, borderRadius: 20, backgroundColor: '#e7e7ff' },
  mark: { width: 64, height: 64 },
});
