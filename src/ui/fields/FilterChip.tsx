import ChevronDown from 'lucide-react-native/icons/chevron-down';
import X from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';
import { pressed } from '@/platform/pressed';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '../Text';

interface FilterChipProps {
  label: string;
  /** The current choice. */
  active?: boolean;
  /** A count beside the label, as long as the chip isn't the current choice. */
  badge?: number;
  onPress?: () => void;
  /** Gives the current choice a cross. */
  onRemove?: () => void;
  /** Shows that a press offers other choices, and doesn't make one. */
  opensMenu?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One choice in a row of filters. */
export function FilterChip({ label, active = false, badge = 0, onPress, onRemove, opensMenu, style }: FilterChipProps) {
  const { colors } = useTheme();
  const isRemovable = active && !!onRemove;
  const chip = (
    <Pressable
      role="button"
      {...pressed(active)}
      hitSlop={6}
      onPress={onPress}
      className={cn(
        'flex-row items-center gap-1.5 rounded-full border',
        active ? 'px-3 py-1.5' : 'px-4 py-[7px]',
        isRemovable && 'pr-[30px]',
      )}
      style={[
        { borderCurve: 'continuous' },
        active
          ? { backgroundColor: colors.tint10, borderColor: colors.tintBorder }
          : { backgroundColor: colors.surface, borderColor: colors.border },
        style,
      ]}
    >
      <Text color={active ? colors.textAccent : colors.ink500} className={active ? 'text-[12px]' : 'text-[13px]'}>
        {label}
      </Text>
      {!active && badge > 0 && <Count value={badge} />}
      {opensMenu && <ChevronDown size={14} color={colors.ink500} />}
    </Pressable>
  );
  if (!isRemovable) return chip;
  return (
    <View>
      {chip}
      <RemoveCross onPress={onRemove} />
    </View>
  );
}

/** Higher than the label, but not the chip's business: the row keeps its height when a count arrives. */
function Count({ value }: { value: number }) {
  return (
    <View className="-my-0.5 h-[18px] min-w-[18px] items-center justify-center rounded-[9px] bg-primary px-[5px]">
      <Text weight="bold" className="text-[10px] text-primary-foreground">
        {value}
      </Text>
    </View>
  );
}

/** Lies over the chip's end, not in it: a button holds no other one. */
function RemoveCross({ onPress }: { onPress: () => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  return (
    <View className="absolute inset-y-0 right-1.5 justify-center" style={{ pointerEvents: 'box-none' }}>
      <Pressable role="button" aria-label={t('common.clear')} onPress={onPress} className="p-1.5">
        <X size={12} color={colors.textAccent} />
      </Pressable>
    </View>
  );
}
