import { useTranslation } from 'react-i18next';
import { MarkdownContent } from '@/richtext/MarkdownContent';
import type { NoticeSlug } from '../notices';
import { MARKDOWN_NOTICES, pickNoticeContent } from '../texts/markdownNotices';
import { rateRulesMarkdown } from './rateRulesMarkdown';

export function NoticeBody({ slug }: { slug: NoticeSlug }) {
  const { t, i18n } = useTranslation('forum');
  const markdown =
    slug === 'rate' ? rateRulesMarkdown(t) : pickNoticeContent(MARKDOWN_NOTICES[slug], i18n.language);
  return <MarkdownContent markdown={markdown} />;
}
