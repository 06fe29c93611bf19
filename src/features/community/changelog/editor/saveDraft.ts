import type { Changelog, ChangelogItemInput } from '@/contract/changelog';
import { apiClient } from '@/frame/api/apiClient';
import { isEqual, isStored } from '@/frame/write/changes';
import { editOnce, type Edit } from '@/frame/write/editOnce';
import { makeOnce, triesOfForm } from '@/frame/write/makeOnce';
import i18n from '@/i18n/i18n';
import { isValid, mergedItems, toInput, withKeys, type DraftItem } from './draftItems';

const { changelog } = apiClient.v2;

export interface DraftEdit {
  /** None for a new draft. */
  id?: string;
  /** As the editor had them at first, or after the last save. */
  opened: DraftItem[];
  items: DraftItem[];
  show: Edit<{ items: DraftItem[] }>['show'];
}

/** For as long as the editor is open. */
export const triesOfEditor = () => ({ made: triesOfForm(), edited: triesOfForm() });

/**
 * Moderators write on the same drafts: each save adds to what the others have done. A draft that somebody has published or
 * deleted meanwhile is left alone, and the text becomes another one.
 */
export async function saveDraft(
  tries: ReturnType<typeof triesOfEditor>,
  { id, opened, items, show }: DraftEdit,
): Promise<Changelog> {
  const stored = id && (await readDrafts()).find((draft) => draft.id === id);
  if (stored) {
    const newest = { items: withKeys(stored.items, [...opened, ...items]) };
    const edit: Edit<{ items: DraftItem[] }> = {
      opened: { items: opened },
      now: { items },
      newest,
      merges: { items: mergedItems },
      check: (merged) => (isValid(merged.items) ? undefined : i18n.t('forum:changelog_form_invalid')),
      show,
    };
    return editOnce(tries.edited, edit, async (merged) =>
      isEqual(merged, newest) ? stored : changelog.saveDraft.mutate({ id, items: merged.items.map(toInput) }),
    );
  }
  return makeOnce<ChangelogItemInput[], Changelog>(tries.made, items.map(toInput), {
    create: (input) => changelog.saveDraft.mutate({ items: input }),
    find: async (sent, since) =>
      (await readDrafts()).filter((draft) => draft.createdAt >= since && isStored(sent, draft.items.map(toInput))),
    update: (made, input) => changelog.saveDraft.mutate({ id: made.id, items: input }),
    wordsOf: (input) => JSON.stringify(input.map(({ text }) => text)),
  });
}

const readDrafts = async () => (await changelog.drafts.query()).data;
