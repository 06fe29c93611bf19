import { useTranslation } from 'react-i18next';
import { formatDate } from '@/ui/format/formatDate';
import { formatNumber } from '@/ui/format/formatNumber';
import { formatRelativeTime } from '@/ui/format/formatRelativeTime';
import { getInitials, truncateText } from '@/ui/format/textHelpers';
import { Heading, Text } from '@/ui/Text';
import { Page, Sample } from '../Page';

const MINUTE = 60_000;
const OPENED = Date.now();
const AGES = [0, 5, 90, 60 * 24 * 3, 60 * 24 * 20, 60 * 24 * 200, 60 * 24 * 800];

export default function TextPage() {
  const { t } = useTranslation();
  return (
    <Page>
      <Sample title="Variants">
        <Heading>Heading 标题</Heading>
        <Text variant="title">Title 标题</Text>
        <Text variant="subtitle">Subtitle 副标题</Text>
        <Text>The lighthouse keeper has not answered for three nights. 守塔人已经三夜没有回音。</Text>
        <Text variant="muted">Muted</Text>
        <Text variant="caption">Caption</Text>
      </Sample>
      <Sample title="Sizes and weights" row>
        {(['xs', 'sm', 'md', 'lg', 'xl', '2xl'] as const).map((size) => (
          <Text key={size} size={size}>
            {size}
          </Text>
        ))}
        {(['normal', 'medium', 'semibold', 'bold'] as const).map((weight) => (
          <Text key={weight} weight={weight}>
            {weight}
          </Text>
        ))}
      </Sample>
      <Sample title="Ages" row>
        {AGES.map((minutes) => (
          <Text key={minutes} size="sm">
            {formatRelativeTime(new Date(OPENED - minutes * MINUTE), OPENED, t)}
          </Text>
        ))}
      </Sample>
      <Sample title="Counts and dates" row>
        {[0, 999, 1250, 2_000_000].map((count) => (
          <Text key={count} size="sm">
            {formatNumber(count)}
          </Text>
        ))}
        {['en', 'zh-CN', 'ja', 'ko'].map((locale) => (
          <Text key={locale} size="sm">
            {formatDate('2024-01-05T12:00:00', locale)}
          </Text>
        ))}
      </Sample>
      <Sample title="Cut to 12 characters, initials" row>
        <Text size="sm">{truncateText('The Lighthouse', 12)}</Text>
        <Text size="sm">{getInitials('mira okafor')}</Text>
      </Sample>
    </Page>
  );
}
