/*
 * Draws the theme's colours and the design tokens for spacing, corners and type as labelled
 * samples. Each group is built from the entries of its object, so a token added there appears here
 * without a change to this page.
 */
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { borderRadius, fontSize, fontWeight, spacing } from '@/theme/tokens';
import { Text } from '@/ui/Text';
import { Page, Sample } from '../Page';

export default function ColorsPage() {
  // Swatches come from the active theme, so they follow a switch between schemes; their border
  // uses colors.border, which outlines even a swatch that matches the background. The sizes below
  // must be plain numbers, because the line height is computed from them: a size of 20 gets 26.
  const { colors } = useTheme();
  return (
    <Page>
      <Sample title="Colours of the theme, as the preset leaves them" row>
        {Object.entries(colors).map(([name, color]) => (
          <View key={name} className="w-20 gap-1">
            <View className="h-10 rounded-lg border" style={{ backgroundColor: color, borderColor: colors.border }} />
            <Text numberOfLines={1} className="text-[10px]">
              {name}
            </Text>
          </View>
        ))}
      </Sample>
      <Sample title="Spacing" row>
        {Object.entries(spacing).map(([name, width]) => (
          <View key={name} className="items-center gap-1">
            <View className="h-4 bg-primary" style={{ width }} />
            <Text size="xs">{name}</Text>
          </View>
        ))}
      </Sample>
      <Sample title="Corners" row>
        {Object.entries(borderRadius).map(([name, radius]) => (
          <View
            key={name}
            className="h-14 w-16 items-center justify-center border border-primary"
            style={{ borderRadius: radius }}
          >
            <Text className="text-[10px]">{name}</Text>
          </View>
        ))}
      </Sample>
      <Sample title="Type" row>
        {Object.entries(fontSize).map(([name, size]) => (
          <Text key={name} style={{ fontSize: size, lineHeight: size * 1.3 }}>
            {name}
          </Text>
        ))}
        {Object.entries(fontWeight).map(([name, weight]) => (
          <Text key={name} style={{ fontWeight: weight }}>
            {name}
          </Text>
        ))}
      </Sample>
    </Page>
  );
}
