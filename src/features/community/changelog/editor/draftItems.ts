import type { ContentLocale } from '@/catalogue/contentLocale';
import type { Changelog, ChangelogItem, ChangelogItemInput } from '@/contract/changelog';
import { mergedList } from '@/frame/write/mergedList';
import { mergedRecord } from '@/frame/write/mergedRecord';
import { mergedText } from '@/frame/write/mergedText';

/** In the order of the fields. */
export const TEXT_LANGUAGES: readonly ContentLocale[] = ['zh', 'en', 'ja', 'ko'];

/** An item while it is being written. */
export interface DraftItem extends ChangelogItem {
  /** Stays with the item wherever it is moved. Never sent. */
  key: string;
  /** 0 until it is known. */
  prNumber: number;
}

const newKey = () => Math.random().toString(36);

export const blankItem = (): DraftItem => ({
  key: newKey(),
  kind: 'feat',
  prNumber: 0,
  text: { zh: '', en: '', ja: '', ko: '' },
  reporter: null,
});

export const itemsOf = (draft: Changelog | undefined): DraftItem[] =>
  draft ? draft.items.map((item) => ({ ...item, key: newKey() })) : [blankItem()];

export const toInput = ({ kind, text, prNumber, feedbackIssue, image }: ChangelogItemInput): ChangelogItemInput => ({
  kind,
  text,
  prNumber,
  ...(feedbackIssue && { feedbackIssue }),
  ...(image && { image }),
});

/** The service knows no keys: what has the number of an item in the editor is the same. */
export const withKeys = (stored: readonly ChangelogItem[], items: readonly DraftItem[]): DraftItem[] =>
  stored.map((item) => ({
    ...item,
    key: items.find(({ prNumber }) => prNumber === item.prNumber)?.key ?? String(item.prNumber),
  }));

/** What somebody did to the items since they opened them, done to what colleagues have made of them meanwhile. */
export function mergedItems(opened: DraftItem[], now: DraftItem[], newest: DraftItem[]): DraftItem[] {
  const isIn = (items: DraftItem[], { key }: DraftItem) => items.some((item) => item.key === key);
  // Two who add the same number have both filled in one blank item.
  const added = now.filter((item) => isIn(newest, item) && !isIn(opened, item));
  const blanks = added.map(({ key }) => ({ ...blankItem(), key }));
  return mergedList([...opened, ...blanks], now, newest, ({ key }) => key, mergedItem);
}

const mergedItem = (...versions: [DraftItem, DraftItem, DraftItem]) =>
  mergedRecord(...versions, {
    text: (...texts) => mergedRecord(...texts, { zh: mergedText, en: mergedText, ja: mergedText, ko: mergedText }),
  });

export function isValid(items: readonly DraftItem[]) {
  const isComplete = ({ prNumber, text }: DraftItem) =>
    prNumber > 0 && TEXT_LANGUAGES.every((language) => text[language].trim());
  return items.every(isComplete) && new Set(items.map(({ prNumber }) => prNumber)).size === items.length;
}

export function moved<Item>(items: readonly Item[], from: number, to: number): Item[] {
  const others = items.filter((_, index) => index !== from);
  return [...others.slice(0, to), items[from]!, ...others.slice(to)];
}

/** The number that a text begins with; 0 when that is none. */
export const readNumber = (text: string) => Math.max(0, Number.parseInt(text, 10) || 0);
