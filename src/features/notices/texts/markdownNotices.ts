import type { NoticeSlug } from '../notices';
import { aboutContent } from './aboutContent';
import { copyrightContent } from './copyrightContent';
import { privacyContent } from './privacyContent';
import { ruleContent } from './ruleContent';
import { termsContent } from './termsContent';

/** One text in four languages, line for line: whoever changes a line changes it in all of them. */
type NoticeContent = Record<(typeof VERSIONS)[number], string>;

const VERSIONS = ['zh', 'en', 'ja', 'ko'] as const;

/** All but the rating rules, which are put together from the catalogue. */
export const MARKDOWN_NOTICES: Record<Exclude<NoticeSlug, 'rate'>, NoticeContent> = {
  about: aboutContent,
  rule: ruleContent,
  terms: termsContent,
  privacy: privacyContent,
  copyright: copyrightContent,
};

/** There is no version in Traditional Chinese: its readers get the simplified one. */
export function pickNoticeContent(text: NoticeContent, language: string) {
  const version = VERSIONS.find((name) => language.startsWith(name)) ?? 'zh';
  return text[version].replace(/\n(?=\d+\. )/g, CLAUSE_GAP);
}

/** Clauses are long: an empty line between them makes paragraphs of them. */
const CLAUSE_GAP = '\n\n';
