import { View } from 'react-native';
import { Badge } from '@/ui/Badge';
import { Text } from '@/ui/Text';

interface CardTagsProps {
  tags: readonly string[] | undefined;
  /** How many there is room for. */
  count: number;
}

export function CardTags({ tags = [], count }: CardTagsProps) {
  if (!tags.length) return null;
  return (
    <View className="flex-row gap-1.5 overflow-hidden">
      {tags.slice(0, count).map((tag) => (
        // A long one leaves its neighbours readable.
        <Badge key={tag} variant="secondary" size="sm" className="max-w-[65%] shrink">
          <Text numberOfLines={1}>{tag}</Text>
        </Badge>
      ))}
    </View>
  );
}
