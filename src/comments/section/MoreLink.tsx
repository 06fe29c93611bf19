import { ActivityIndicator, Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

interface MoreLinkProps {
  label: string;
  /** While more is on its way. */
  isLoading?: boolean;
  onPress: () => void;
}

export function MoreLink({ label, isLoading = false, onPress }: MoreLinkProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={isLoading}
      hitSlop={8}
      onPress={onPress}
      className="min-h-7 justify-center self-start"
    >
      {isLoading ? (
        <ActivityIndicator size="small" color={colors.primary} />
      ) : (
        <Text size="sm" weight="medium" className="text-primary">
          {label}
        </Text>
      )}
    </Pressable>
  );
}
