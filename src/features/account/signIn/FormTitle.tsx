import { View } from 'react-native';
import { Heading, Text } from '@/ui/Text';

export function FormTitle({ title, description }: { title: string; description: string }) {
  return (
    <View className="mb-6 gap-2">
      <Heading>{title}</Heading>
      <Text className="text-muted-foreground">{description}</Text>
    </View>
  );
}
