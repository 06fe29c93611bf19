import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Text } from '@/ui/Text';
import { SignInLink } from './SignInLink';
import { useLeaveSignIn } from './useLeaveSignIn';

interface OtherWaysProps {
  question: string;
  answer: string;
  onPress: () => void;
}

/** "Don't have an account? Sign Up", or the other way round, and the way on without either. */
export function OtherWays({ question, answer, onPress }: OtherWaysProps) {
  const leave = useLeaveSignIn();
  const { t } = useTranslation();
  return (
    <View className="mt-8 gap-4">
      <View className="flex-row flex-wrap items-center justify-center">
        <Text className="text-muted-foreground">{question} </Text>
        <SignInLink onPress={onPress} weight="semibold">
          {answer}
        </SignInLink>
      </View>
      <SignInLink onPress={leave} className="text-muted-foreground">
        {t('auth.skipLogin')}
      </SignInLink>
    </View>
  );
}
