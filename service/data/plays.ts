import type {
  PlayAccessLevel,
  PlayDatePrecision,
  PlayLogFile,
  PlaySeatRole,
  PlaySeatStatus,
  PlayStatus,
} from '@/contract/play';
import type { User } from './users';

export interface Play {
  id: string;
  creatorId: string;
  title: string;
  status: PlayStatus;
  accessLevel: PlayAccessLevel;
  createdAt: Date;
  modId: string | null;
  /** Names a scenario outside the catalogue. */
  scenarioName: string | null;
  systemName: string | null;
  imageUrls: string[];
  logFiles: PlayLogFile[];
  seats: Seat[];
  sessions: Session[];
}

export interface Seat {
  id: string;
  role: PlaySeatRole;
  position: string | null;
  handoutKey: string | null;
  /** Names a seat without an account. */
  displayName: string | null;
  userId: string | null;
  status: PlaySeatStatus;
  /** Who offered it to the user. */
  invitedBy: string | null;
  characterId: string | null;
  result: string | null;
  canEdit: boolean;
  invite: { code: string; expiresAt: Date } | null;
}

interface Session {
  id: string;
  playedAt: Date;
  datePrecision: PlayDatePrecision;
  durationMinutes: number | null;
  note: string | null;
  /** With a character only where the seat played another one than usual. */
  attendees: { seatId: string; characterId: string | null }[];
}

/** Characters outlive the plays in which they appear. */
export interface Character {
  id: string;
  name: string;
  avatarUrl: string | null;
  ownerId: string | null;
}

type GivenSeat = Pick<Seat, 'id' | 'role'> & Partial<Seat>;

export const createSeat = (given: GivenSeat): Seat => ({
  position: null,
  handoutKey: null,
  displayName: null,
  userId: null,
  status: given.userId ? 'pending' : 'open',
  invitedBy: null,
  characterId: null,
  result: null,
  canEdit: false,
  invite: null,
  ...given,
});

export const hasAttended = ({ attendees }: Session, { id, characterId }: Seat, character: string) =>
  attendees.some((attendee) => attendee.seatId === id && (attendee.characterId ?? characterId) === character);

/** The link by which somebody can still take the seat. */
export const liveInvite = ({ status, invite }: Seat) =>
  status === 'open' && invite && invite.expiresAt.getTime() > Date.now() ? invite : null;

export const sortSessions = (sessions: Session[]) =>
  sessions.sort((a, b) => a.playedAt.getTime() - b.playedAt.getTime());

/** Their seat, be it taken or only offered. */
export const seatOf = (play: Play, userId: string | undefined) =>
  userId === undefined ? undefined : play.seats.find((seat) => seat.userId === userId);

export const isAtTable = (play: Play, userId: string) => seatOf(play, userId)?.status === 'confirmed';

export const canEditPlay = (play: Play, viewer: User | null) =>
  viewer !== null &&
  (play.creatorId === viewer._id || (isAtTable(play, viewer._id) && seatOf(play, viewer._id)!.canEdit));

/** A private play is its table's business; who was offered a seat may look before answering. */
export const canSeePlay = (play: Play, viewer: User | null) =>
  play.accessLevel === 'public' ||
  (viewer !== null && (play.creatorId === viewer._id || seatOf(play, viewer._id) !== undefined));
