import type { StyleProp, ViewStyle } from 'react-native';
import type { ModListItem } from '@/contract/mod';

export interface ScenarioCardProps {
  scenario: ModListItem;
  /** Laid over the card's outside. */
  style?: StyleProp<ViewStyle>;
}
