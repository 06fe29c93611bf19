import { View } from 'react-native';
import { Text } from '@/ui/Text';
import { SignInLink } from './SignInLink';

interface OtherWayProps {
  question: string;
  answer: string;
  onPress: () => void;
}

/** "Don't have an account? Sign Up", and the other way round. */
export function OtherWay({ question, answer, onPress }: OtherWayProps) {
  return (
    <View className="flex-row flex-wrap items-center justify-center">
      <Text className="text-muted-foreground">{question} </Text>
      <SignInLink onPress={onPress} weight="semibold">
        {answer}
      </SignInLink>
    </View>
  );
}
