import Check from 'lucide-react-native/icons/check';
import { Pressable, ScrollView, useWindowDimensions, View } from 'react-native';
import { pressed } from '@/platform/pressed';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '../Text';
import { Overlay } from './Overlay';

interface SheetChoice {
  key: string;
  label: string;
  disabled?: boolean;
}

interface ChoiceSheetProps {
  visible: boolean;
  title: string;
  choices: readonly SheetChoice[];
  selected: string;
  onSelect: (key: string) => void;
  onClose: () => void;
}

/** A list at the bottom of the screen; a choice counts at once. */
export function ChoiceSheet({ visible, title, choices, selected, onSelect, onClose }: ChoiceSheetProps) {
  const window = useWindowDimensions();
  return (
    <Overlay
      visible={visible}
      onClose={onClose}
      placement="bottom"
      label={title}
      style={{ maxHeight: window.height * 0.6 }}
    >
      <View className="shrink overflow-hidden rounded-t-2xl bg-card pb-safe">
        <View className="border-b border-border p-4">
          <Text role="heading" size="sm" weight="semibold" className="text-center">
            {title}
          </Text>
        </View>
        <ScrollView className="grow-0">
          {choices.map((choice) => (
            <ChoiceRow
              key={choice.key}
              choice={choice}
              isSelected={choice.key === selected}
              onPress={() => {
                onSelect(choice.key);
                onClose();
              }}
            />
          ))}
        </ScrollView>
      </View>
    </Overlay>
  );
}

function ChoiceRow({ choice, isSelected, onPress }: { choice: SheetChoice; isSelected: boolean; onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      {...pressed(isSelected)}
      aria-disabled={choice.disabled}
      disabled={choice.disabled}
      onPress={onPress}
      className={cn(
        'min-h-12 flex-row items-center justify-between px-4 active:bg-accent',
        choice.disabled && 'opacity-40',
      )}
    >
      <Text className={cn(isSelected && 'text-primary')}>{choice.label}</Text>
      {isSelected && <Check size={20} color={colors.primary} />}
    </Pressable>
  );
}
