import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { type PillTone, PlayPill } from './PlayPill';
import { isResultPreset } from './playVocabulary';

interface ResultBadgeProps {
  result: string;
  style?: StyleProp<ViewStyle>;
}

/** How it ended for somebody. */
export function ResultBadge({ result, style }: ResultBadgeProps) {
  const labelOf = useResultLabel();
  return <PlayPill label={labelOf(result)} tone={resultTone(result)} style={style} />;
}

export function useResultLabel() {
  const { t } = useTranslation('people');
  return (result: string) => (isResultPreset(result) ? t(`play.result_${result}`) : result);
}

// Words that players of any language write for the two common ends; the good ones are looked for first.
const GOOD = /生還|生还|survived|생환/i;
const BAD = /ロスト|失踪|死亡|lost|로스트/i;

export function resultTone(result: string): PillTone {
  if (GOOD.test(result)) return 'good';
  return BAD.test(result) ? 'bad' : 'neutral';
}
