import { useTranslation } from 'react-i18next';
import { MarkdownContent } from '@/richtext/MarkdownContent';
import { SectionCard } from '@/ui/SectionCard';
import { Text } from '@/ui/Text';

export function AboutBlock({ notice }: { notice: string }) {
  const { t } = useTranslation('people');
  return (
    <SectionCard title={t('profile.about')}>
      {notice ? (
        <MarkdownContent markdown={notice} size="sm" />
      ) : (
        <Text size="sm" variant="muted">
          {t('profile.noticeEmpty')}
        </Text>
      )}
    </SectionCard>
  );
}
