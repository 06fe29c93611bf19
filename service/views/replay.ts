import type { Replay as ReplayRecord } from '@/contract/replay';
import { isGone } from '../data/mods';
import type { Replay } from '../data/replays';
import type { Reader } from './mod';
import { modSummary } from './modSummary';

export function replayView(reader: Reader, replay: Replay): ReplayRecord {
  const mod = reader.db.mods.get(replay.modId ?? '');
  return {
    ...replay,
    videos: replay.pages.length,
    duration: replay.pages.reduce((sum, { duration }) => sum + duration, 0),
    mod: mod && !isGone(mod) ? modSummary(reader, mod) : null,
  };
}
