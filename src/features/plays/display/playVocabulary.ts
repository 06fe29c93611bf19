import type { PlaySeat, PlaySeatRole, PlayStatus } from '@/contract/play';
import { nameInLine } from '@/ui/format/nameInLine';

/** Game master, player, spectator. Players of every language say these letters, so they are not translated. */
export const ROLE_LABEL: Record<PlaySeatRole, string> = { kp: 'KP', pl: 'PL', ob: 'OB' };
export const ROLES: readonly PlaySeatRole[] = ['kp', 'pl', 'ob'];
export const roleOptions = ROLES.map((value) => ({ value, label: ROLE_LABEL[value] }));

export const PLAY_STATUSES: readonly PlayStatus[] = ['planned', 'ongoing', 'finished', 'abandoned'];

/** Results that are stored as a key and shown translated. Any other is a text that somebody typed. */
export const RESULT_PRESETS = ['survived', 'lost'] as const;

export const isResultPreset = (result: string): result is (typeof RESULT_PRESETS)[number] =>
  RESULT_PRESETS.some((preset) => preset === result);

interface NamedPlay {
  title?: string | null;
  mod?: { title: string } | null;
  scenarioName?: string | null;
}

export const scenarioTitle = ({ mod, scenarioName, title }: NamedPlay) => mod?.title ?? scenarioName ?? title ?? '';

export const seatName = ({ user, displayName }: Pick<PlaySeat, 'user' | 'displayName'>) =>
  nameInLine(user?.nickName ?? displayName ?? '?');

/** "PL · HO2 Reporter". */
export const seatLabel = ({ role, position }: Pick<PlaySeat, 'role' | 'position'>) =>
  position ? `${ROLE_LABEL[role]} · ${position}` : ROLE_LABEL[role];
