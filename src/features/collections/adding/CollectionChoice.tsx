import Check from 'lucide-react-native/icons/check';
import { Pressable, View } from 'react-native';
import type { CollectionDto, CollectionItem } from '@/contract/collection';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { useIsCollected } from '../queries';

interface CollectionChoiceProps {
  collection: CollectionDto;
  target: CollectionItem;
  /** As the service last told it. */
  isAdded: boolean;
}

export function CollectionChoice({ collection, target, isAdded }: CollectionChoiceProps) {
  const { colors } = useTheme();
  const { value: isTicked, set } = useIsCollected(target, collection._id, isAdded);
  return (
    <Pressable
      role="checkbox"
      aria-checked={isTicked}
      aria-label={collection.name}
      onPress={() => set((isShown) => !isShown)}
      className="flex-row items-center gap-3 px-4 py-3 active:bg-accent"
    >
      <View className="min-w-0 flex-1">
        <Text numberOfLines={1} weight="medium">
          {collection.name}
        </Text>
        <Text variant="caption">{collection.items?.length ?? 0}</Text>
      </View>
      <View
        className={cn(
          'h-6 w-6 items-center justify-center rounded-md border-2',
          isTicked ? 'border-primary bg-primary' : 'border-border',
        )}
      >
        {isTicked && <Check size={16} color={colors.primaryForeground} />}
      </View>
    </Pressable>
  );
}
