import { View } from 'react-native';
import { Text } from '@/ui/Text';

export function StepHeading({ title, hint }: { title: string; hint: string }) {
  return (
    <View className="gap-1">
      <Text role="heading" size="xl" weight="bold" className="text-center">
        {title}
      </Text>
      <Text size="sm" className="text-center text-muted-foreground">
        {hint}
      </Text>
    </View>
  );
}
