import Check from 'lucide-react-native/icons/check';
import { Pressable, View } from 'react-native';
import type { CollectionDto } from '@/contract/collection';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

interface CollectionChoiceProps {
  collection: CollectionDto;
  isAdded: boolean;
  disabled: boolean;
  onPress: () => void;
}

export function CollectionChoice({ collection, isAdded, disabled, onPress }: CollectionChoiceProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="checkbox"
      aria-checked={isAdded}
      aria-disabled={disabled}
      aria-label={collection.name}
      disabled={disabled}
      onPress={onPress}
      className="flex-row items-center gap-3 px-4 py-3 active:bg-accent"
    >
      <View className="min-w-0 flex-1">
        <Text numberOfLines={1} weight="medium">
          {collection.name}
        </Text>
        <Text variant="caption">{collection.items?.length ?? 0}</Text>
      </View>
      <View
        className="h-6 w-6 items-center justify-center rounded-md border-2"
        style={
          isAdded
            ? { backgroundColor: colors.primary, borderColor: colors.primary }
            : { backgroundColor: 'transparent', borderColor: colors.border }
        }
      >
        {isAdded && <Check size={16} color={colors.primaryForeground} />}
      </View>
    </Pressable>
  );
}
