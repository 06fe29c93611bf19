import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { ActionSheet } from '@/ui/overlay/ActionSheet';
import { Text } from '@/ui/Text';
import { ScenarioActionRows } from './quickActions/ScenarioActionRows';
import { useScenarioActionsStore } from './showScenarioActions';

/** Draws the sheet that `showScenarioActions` opens. Stands once, in the root layout. */
export function ScenarioActionsHost() {
  const { colors } = useTheme();
  const { scenario, visible } = useScenarioActionsStore();
  if (!scenario) return null;
  return (
    <ActionSheet
      key={scenario._id}
      visible={visible}
      onClose={() => useScenarioActionsStore.setState({ visible: false })}
      label={scenario.title}
      head={
        <View className="border-b px-5 py-3.5" style={{ borderColor: colors.line }}>
          <Text numberOfLines={1} color={colors.ink400} className="text-center text-[13px]">
            {scenario.title}
          </Text>
        </View>
      }
    >
      {(choose) => <ScenarioActionRows scenario={scenario} choose={choose} />}
    </ActionSheet>
  );
}
