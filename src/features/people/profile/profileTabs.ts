import type { ParseKeys } from 'i18next';

/** In the order of the tab bar. Links name a tab by its key. */
export const PROFILE_TABS = [
  { key: 'home', labelKey: 'profile.tabHome' },
  { key: 'status', labelKey: 'profile.tabStatus' },
  { key: 'play', labelKey: 'profile.tabPlay' },
  { key: 'topic', labelKey: 'profile.tabTopics' },
  { key: 'collection', labelKey: 'profile.tabCollections' },
  { key: 'contribution', labelKey: 'profile.tabContribution' },
] as const satisfies readonly { key: string; labelKey: ParseKeys<'people'> }[];

export type ProfileTab = (typeof PROFILE_TABS)[number]['key'];

/** The tab that a link asks for; the first one if there is no such tab. */
export const profileTabOf = (text: string | undefined): ProfileTab =>
  PROFILE_TABS.find(({ key }) => key === text)?.key ?? 'home';
