import type { LucideIcon } from 'lucide-react-native';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { Pressable } from 'react-native';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { StatusActionSheet, type StatusAction } from '../card/StatusActionSheet';

interface ChipProps<Value> {
  /** What is chosen here. */
  title: string;
  /** The choice, where it can be said in a word. */
  label?: string;
  icon?: LucideIcon;
  disabled?: boolean;
  value: Value;
  options: (Pick<StatusAction, 'label' | 'description' | 'icon'> & { value: Value })[];
  onChange: (value: Value) => void;
}

/** One of the choices above the text, with its sheet. */
export function Chip<Value extends string>({
  title,
  label,
  icon: Icon,
  disabled = false,
  value,
  options,
  onChange,
}: ChipProps<Value>) {
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable
        role="button"
        aria-label={label ? `${title}: ${label}` : title}
        aria-disabled={disabled}
        disabled={disabled}
        hitSlop={6}
        onPress={() => setIsOpen(true)}
        className={cn(
          'min-h-8 flex-row items-center gap-1.5 rounded-full bg-muted px-3 active:opacity-80',
          disabled && 'opacity-50',
        )}
      >
        {Icon && <Icon size={14} color={colors.ink700} />}
        {!!label && (
          <Text weight="medium" className="text-[13px] leading-[18px] text-ink-700">
            {label}
          </Text>
        )}
        <ChevronDown size={14} color={colors.mutedForeground} />
      </Pressable>
      <StatusActionSheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        title={title}
        actions={options.map(({ value: option, ...row }) => ({
          ...row,
          key: option,
          selected: option === value,
          onPress: () => onChange(option),
        }))}
      />
    </>
  );
}
