import type { CollectionAccessLevel, CollectionItem } from '@/contract/collection';
import { isGone, type Mod } from './mods';
import { newId } from './newId';
import type { User } from './users';

export interface Collection {
  _id: string;
  userId: string;
  name: string;
  description: string;
  /** Empty without an own cover. */
  coverUrl: string;
  isDefault: boolean;
  accessLevel: CollectionAccessLevel;
  /** Shown on the home page. */
  isRecommended: boolean;
  items: CollectionItem[];
  createdAt: Date;
}

export type Collections = Map<string, Collection>;

export function createCollection(
  given: Pick<Collection, 'userId' | 'name'> & Partial<Collection>,
): Collection {
  return {
    _id: newId(),
    description: '',
    coverUrl: '',
    isDefault: false,
    accessLevel: 'public',
    isRecommended: false,
    items: [],
    createdAt: new Date(),
    ...given,
  };
}

/** Everybody has one collection from the start; it is made when it is first asked for. */
export function collectionsOf(collections: Collections, user: User): Collection[] {
  const own = [...collections.values()].filter(({ userId }) => userId === user._id);
  if (own.some(({ isDefault }) => isDefault)) return own;
  const first = createCollection({ userId: user._id, name: '★', isDefault: true, accessLevel: 'private' });
  collections.set(first._id, first);
  return [first, ...own];
}

export const holds = ({ items }: Collection, { targetName, targetId }: CollectionItem) =>
  items.some((item) => item.targetName === targetName && item.targetId === targetId);

/** Whether it is a scenario that has gone. It stays in the collection unseen: a moderator may bring it back. */
export const isItemGone = (mods: Map<string, Mod>, { targetName, targetId }: CollectionItem) => {
  const mod = mods.get(targetId);
  return targetName === 'Mod' && (!mod || isGone(mod));
};

export const canSeeCollection = ({ accessLevel, userId }: Collection, viewer: User | null) =>
  accessLevel === 'public' || userId === viewer?._id;
