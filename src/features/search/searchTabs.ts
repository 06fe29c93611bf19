export const SEARCH_TABS = ['all', 'scenario', 'tag', 'topic', 'user'] as const;
export type SearchTab = (typeof SEARCH_TABS)[number];
/** What the service searches, each with a tab of its own. */
export type SearchKind = Exclude<SearchTab, 'all'>;

export const toSearchTab = (value: string | undefined): SearchTab => SEARCH_TABS.find((tab) => tab === value) ?? 'all';

export const TAB_LABELS = {
  all: 'search.tabAll',
  scenario: 'search.tabScenario',
  tag: 'search.tabTag',
  topic: 'search.tabTopic',
  user: 'search.tabUser',
} as const satisfies Record<SearchTab, string>;

/** Whether somebody on another server can be meant: `mira@example.social`, perhaps with an "@" before it. */
export const isRemoteHandle = (text: string) => /^@?[^@\s]+@[^@\s]+\.[^@\s]+$/.test(text.trim());
