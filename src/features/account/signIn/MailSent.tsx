import { useRouter } from 'expo-router';
import Mail from 'lucide-react-native/icons/mail';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Heading, Text } from '@/ui/Text';
import { AuthScreen } from './AuthScreen';
import { SignInLink } from './SignInLink';

interface MailSentProps {
  text: string;
  /** Between the text and the way back. */
  children?: ReactNode;
}

/** Sends people to their mailbox. */
export function MailSent({ text, children }: MailSentProps) {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation();
  return (
    <AuthScreen>
      <View className="items-center gap-6">
        <View className="h-20 w-20 items-center justify-center rounded-full" style={{ backgroundColor: colors.tint10 }}>
          <Mail size={40} color={colors.primary} />
        </View>
        <View className="w-full gap-2">
          <Heading className="text-center">{t('auth.checkEmail')}</Heading>
          <Text className="text-center text-muted-foreground">{text}</Text>
        </View>
        {children}
        <SignInLink onPress={() => router.replace('/(auth)/sign-in')}>{t('auth.backToSignIn')}</SignInLink>
      </View>
    </AuthScreen>
  );
}
