import { Switch } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

interface SettingSwitchProps {
  /** What a screen reader calls it: the label of its row. */
  label: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
}

// Left to itself each platform has a colour of its own for the knob, and the browser a name of its own for it.
const KNOB = { thumbColor: '#ffffff', activeThumbColor: '#ffffff' };

/** The control at the end of a `SettingsRow`. */
export function SettingSwitch({ label, value, onValueChange, disabled }: SettingSwitchProps) {
  const { colors } = useTheme();
  return (
    <Switch
      aria-label={label}
      accessibilityLabel={label} // phones overlook the other one here
      value={value}
      onValueChange={onValueChange}
      disabled={disabled}
      trackColor={{ true: colors.primary, false: colors.border }}
      {...KNOB}
    />
  );
}
