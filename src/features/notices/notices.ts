import type { ParseKeys } from 'i18next';

/** In the order of every menu that lists them. */
export const NOTICE_SLUGS = ['about', 'rule', 'terms', 'privacy', 'rate', 'copyright'] as const;

export type NoticeSlug = (typeof NOTICE_SLUGS)[number];

export const NOTICE_LABEL_KEYS = {
  about: 'notice_about',
  rule: 'notice_rule',
  terms: 'notice_terms',
  privacy: 'notice_privacy',
  rate: 'notice_rate_rule',
  copyright: 'notice_copyright',
} as const satisfies Record<NoticeSlug, ParseKeys<'forum'>>;

export const isNoticeSlug = (value: unknown): value is NoticeSlug => NOTICE_SLUGS.some((slug) => slug === value);
