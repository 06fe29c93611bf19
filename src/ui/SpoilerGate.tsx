import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from './Button';
import { Text } from './Text';

interface SpoilerGateProps {
  warning: string;
  actionLabel: string;
  onReveal: () => void;
}

/** Stands in place of a text that may give a plot away. */
export function SpoilerGate({ warning, actionLabel, onReveal }: SpoilerGateProps) {
  const { colors } = useTheme();
  return (
    // A press anywhere will do. Screen readers and the Tab key have the button.
    <Pressable
      accessible={false}
      tabIndex={-1}
      onPress={onReveal}
      className="items-center gap-3 rounded-2xl bg-muted px-4 py-8"
    >
      <EyeOff size={32} color={colors.mutedForeground} />
      <Text className="text-center text-muted-foreground">{warning}</Text>
      <Button variant="outline" size="sm" onPress={onReveal}>
        <View className="flex-row items-center gap-1.5">
          <Eye size={16} color={colors.foreground} />
          <Text>{actionLabel}</Text>
        </View>
      </Button>
    </Pressable>
  );
}
