import type { z } from 'zod';
import { canHostModFiles } from '@/contract/license';
import type { updateModData } from '@/contract/mod';
import type { Db } from '../data/db';
import { GAME_SYSTEMS } from '../data/gameSystems';
import { refuse } from './refuse';

type Fields = Pick<
  z.output<typeof updateModData>,
  'title' | 'gameSystemId' | 'playerNumber' | 'authors' | 'modFiles' | 'license' | 'releaseDate'
>;

/** What the contract's schemas can't tell about a scenario that is to be saved. */
export function checkModInput({ users }: Db, fields: Fields, isForeign: boolean, isNew = false) {
  const { title, gameSystemId, playerNumber, authors, modFiles = [], license, releaseDate } = fields;
  if (title?.trim() === '') refuse('BAD_REQUEST', 'A scenario needs a title.');
  if (gameSystemId !== undefined && !GAME_SYSTEMS.some(({ id }) => id === gameSystemId)) {
    refuse('BAD_REQUEST', 'This game system does not exist.');
  }
  const [least = 0, most = 0] = playerNumber ?? [];
  if (most > 0 && most < least) refuse('BAD_REQUEST', 'The most players cannot be fewer than the least.');
  // An own work without any is credited to whoever publishes it.
  if (isForeign && (authors?.length === 0 || (isNew && !authors))) {
    refuse('BAD_REQUEST', 'Name at least one author.');
  }
  if (authors?.some(({ userId }) => userId && !users.has(userId))) {
    refuse('BAD_REQUEST', 'One of the authors has no account here.');
  }
  if (releaseDate && Number.isNaN(Date.parse(releaseDate))) {
    refuse('BAD_REQUEST', 'The release date is no date.');
  }
  if (isForeign && license?.key && !license.sourceUrl) {
    refuse('BAD_REQUEST', 'Say where the author states this licence.');
  }
  if (modFiles.length > 0 && !canHostModFiles(isForeign, license ?? { key: null })) {
    refuse('BAD_REQUEST', 'Files of this work may be hosted only under a free licence, with proof.');
  }
}
