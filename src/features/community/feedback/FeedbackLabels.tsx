import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { GithubLabel } from '@/contract/feedback';
import { Text } from '@/ui/Text';
import { textColorOn, visibleLabels, type NamedLabel } from './labels';

/** One badge a label, in the tracker's colours. Stands in a wrapping row. */
export const FeedbackLabels = ({ labels }: { labels: readonly GithubLabel[] }) =>
  visibleLabels(labels).map((label) => <FeedbackLabelBadge key={label.name} label={label} />);

const TRANSLATED = ['bug', 'feature', 'question'] as const;

function FeedbackLabelBadge({ label: { name, color } }: { label: NamedLabel }) {
  const { t } = useTranslation('forum');
  const ground = color ?? '94a3b8';
  const known = TRANSLATED.find((translated) => translated === name);
  return (
    <View className="rounded-md px-1.5 py-px" style={{ backgroundColor: `#${ground}` }}>
      <Text weight="medium" color={textColorOn(ground)} className="text-[11px]">
        {known ? t(`feedback_label_${known}`) : name}
      </Text>
    </View>
  );
}
