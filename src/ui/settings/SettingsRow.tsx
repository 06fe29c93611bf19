import type { LucideIcon } from 'lucide-react-native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { named } from '@/platform/named';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '../Text';

interface SettingsRowProps {
  label: string;
  icon?: LucideIcon;
  description?: string;
  value?: string;
  /** A control at the end, such as a switch. */
  right?: ReactNode;
  onPress?: () => void;
  /** Leaves out the line above. */
  first?: boolean;
  destructive?: boolean;
}

const ROW = 'min-h-[54px] flex-row items-center gap-3.5 px-4 py-2';

export function SettingsRow({ label, onPress, first = false, ...content }: SettingsRowProps) {
  const inside = (
    <>
      {!first && <View className="absolute top-0 right-0 left-4 h-px bg-border" />}
      <RowContent label={label} isLink={!!onPress && !content.right} {...content} />
    </>
  );
  if (!onPress) return <View className={ROW}>{inside}</View>;
  return (
    <Pressable
      role="button"
      {...named(label, content.value ?? content.description)}
      onPress={onPress}
      className={`${ROW} active:bg-accent`}
    >
      {inside}
    </Pressable>
  );
}

type RowContentProps = Omit<SettingsRowProps, 'onPress' | 'first'> & { isLink: boolean };

function RowContent({ label, icon: Icon, description, value, right, destructive, isLink }: RowContentProps) {
  const { colors } = useTheme();
  return (
    <>
      {Icon && (
        <View className="h-8 w-8 items-center justify-center rounded-lg bg-primary">
          <Icon size={16} color={colors.primaryForeground} />
        </View>
      )}
      <View className="flex-1 gap-0.5">
        <Text
          weight="medium"
          numberOfLines={2}
          color={destructive ? colors.destructive : undefined}
          className="text-[15px] leading-5"
        >
          {label}
        </Text>
        {!!description && <Text className="text-[12.5px] leading-4 text-muted-foreground">{description}</Text>}
      </View>
      {right}
      {!!value && (
        <Text size="sm" className="text-muted-foreground">
          {value}
        </Text>
      )}
      {isLink && <ChevronRight size={16} color={colors.mutedForeground} />}
    </>
  );
}
