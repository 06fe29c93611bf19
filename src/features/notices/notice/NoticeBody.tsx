import { useTranslation } from 'react-i18next';
import { MarkdownContent } from '@/richtext/MarkdownContent';
import { TextClassContext } from '@/ui/Text';
import type { NoticeSlug } from '../notices';
import { MARKDOWN_NOTICES, pickNoticeContent } from '../texts/markdownNotices';
import { rateRulesMarkdown } from './rateRulesMarkdown';

export function NoticeBody({ slug }: { slug: NoticeSlug }) {
  const { t, i18n } = useTranslation('forum');
  const markdown =
    slug === 'rate' ? rateRulesMarkdown(t) : pickNoticeContent(MARKDOWN_NOTICES[slug], i18n.language);
  // Some addresses in them are plain text, to be copied.
  return (
    <TextClassContext value="select-text">
      <MarkdownContent markdown={markdown} />
    </TextClassContext>
  );
}
