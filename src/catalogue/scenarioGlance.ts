import type { ModListItem } from '@/contract/mod';

export type ScenarioGlance = Pick<ModListItem, '_id' | 'title'> & { coverUrl: string | null };

let last: ScenarioGlance | undefined;

/** Keeps what the pressed card showed of a scenario, so that its page can begin with it while the rest loads. */
export function rememberGlance({ _id, title, coverUrl }: ScenarioGlance) {
  last = { _id, title, coverUrl };
}

/** What people have just seen of this scenario, if they came by a card. */
export const glanceAt = (id: string) => (last?._id === id ? last : undefined);
