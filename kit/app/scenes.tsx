import { useState } from 'react';
import { ScrollView, Switch, Text, View } from 'react-native';

import { MASCOT_SCENE_NAMES, MascotScene, type MascotSceneName } from '@/mascot/MascotScene';
import { ThemeContext } from '@/theme/ThemeContext';
import { colors, type ColorScheme } from '@/theme/tokens';

/** All scenes at once, all of them playing. */
export default function ScenesPage() {
  const [dark, setDark] = useState<Partial<Record<MascotSceneName, boolean>>>({});
  const allDark = MASCOT_SCENE_NAMES.every((name) => dark[name]);
  const setAll = (value: boolean) =>
    setDark(Object.fromEntries(MASCOT_SCENE_NAMES.map((name) => [name, value])));

  return (
    <ScrollView contentContainerClassName="gap-4 p-4">
      <DarkSwitch label="All dark" value={allDark} onChange={setAll} color={colors.light.foreground} />
      <View className="flex-row flex-wrap gap-4">
        {MASCOT_SCENE_NAMES.map((name) => (
          <SceneCard
            key={name}
            name={name}
            colorScheme={dark[name] ? 'dark' : 'light'}
            onChange={(value) => setDark((current) => ({ ...current, [name]: value }))}
          />
        ))}
      </View>
    </ScrollView>
  );
}

type CardProps = { name: MascotSceneName; colorScheme: ColorScheme; onChange: (dark: boolean) => void };

function SceneCard({ name, colorScheme, onChange }: CardProps) {
  const theme = { colors: colors[colorScheme], colorScheme, isDark: colorScheme === 'dark' };
  return (
    <ThemeContext.Provider value={theme}>
      <View
        testID={`scene-${name}`}
        className="w-full max-w-md rounded-xl p-3"
        style={{ backgroundColor: theme.colors.background }}
      >
        <DarkSwitch label={name} value={theme.isDark} onChange={onChange} color={theme.colors.foreground} />
        {name === 'cover' ? <Covers /> : <MascotScene name={name} />}
      </View>
    </ThemeContext.Provider>
  );
}

/** In its own shape, and in the box of a scenario's row, which cuts it off above and below. */
function Covers() {
  return (
    <View className="flex-row items-end gap-4">
      <MascotScene name="cover" style={{ width: 180, height: 240 }} />
      <View className="overflow-hidden rounded-xl">
        <MascotScene name="cover" style={{ width: 80, height: 96 }} />
      </View>
    </View>
  );
}

type SwitchProps = { label: string; value: boolean; onChange: (value: boolean) => void; color: string };

function DarkSwitch({ label, value, onChange, color }: SwitchProps) {
  return (
    <View className="flex-row items-center justify-between">
      <Text style={{ color }}>{label}</Text>
      <Switch accessibilityLabel={`${label}, dark`} value={value} onValueChange={onChange} />
    </View>
  );
}
