import type { Replay as ReplayRecord } from '@/contract/replay';

export type Replay = Omit<ReplayRecord, 'mod' | 'videos' | 'duration'> & { modId: string | null };
