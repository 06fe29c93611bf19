import type { CollectionDto, CollectionModItem } from '@/contract/collection';
import type { Collection } from '../data/collections';
import { commentCount } from '../data/comments';
import type { Db } from '../data/db';
import { gameSystemOf } from '../data/gameSystems';
import { isGone, type Mod } from '../data/mods';
import type { Reader } from './mod';
import { modSummary } from './modSummary';
import { personView } from './person';

const PREVIEW_COVERS = 4;

export function collectionView({ db, viewer }: Reader, collection: Collection): CollectionDto {
  const mods = modsIn(db, collection);
  return {
    ...collection,
    user: personView(db.users.get(collection.userId)),
    isFavorited: viewer !== null && db.favorites.has(viewer._id, collection._id),
    favoriteCount: db.favorites.to(collection._id).size,
    itemCount: mods.length + collection.items.filter(({ targetName }) => targetName !== 'Mod').length,
    commentCount: commentCount(db.comments, collection._id),
    previewCovers: mods.flatMap(({ coverUrl }) => coverUrl || []).slice(0, PREVIEW_COVERS),
    canEdit: collection.userId === viewer?._id,
  };
}

/** The scenarios that it holds, in its order. */
export function collectionModItems(reader: Reader, collection: Collection): CollectionModItem[] {
  return modsIn(reader.db, collection).map((mod) => {
    const gameSystem = gameSystemOf(mod.gameSystemId);
    const [least, most] = mod.playerNumber;
    return {
      ...modSummary(reader, mod),
      gameSystem,
      moduleRule: gameSystem.names.zh,
      playerNumber: [least ?? 0, most ?? 0],
    };
  });
}

function modsIn({ mods }: Db, { items }: Collection): Mod[] {
  const held = items.flatMap(
    ({ targetName, targetId }) => (targetName === 'Mod' && mods.get(targetId)) || [],
  );
  return held.filter((mod) => !isGone(mod));
}
