import { z } from 'zod';
import { paginatedOutput } from './common';
import { modHandoutSchema } from './mod';

// Dates and times of play records are ISO 8601 texts.

export const playStatusSchema = z.enum(['planned', 'ongoing', 'finished', 'abandoned']);
export type PlayStatus = z.infer<typeof playStatusSchema>;

/** Game master, player, spectator. */
export const playSeatRoleSchema = z.enum(['kp', 'pl', 'ob']);
export type PlaySeatRole = z.infer<typeof playSeatRoleSchema>;

/** An open seat belongs to no account; a pending one waits for its user's answer. */
export const playSeatStatusSchema = z.enum(['open', 'pending', 'confirmed']);
export type PlaySeatStatus = z.infer<typeof playSeatStatusSchema>;

export const playAccessLevelSchema = z.enum(['public', 'private']);
export type PlayAccessLevel = z.infer<typeof playAccessLevelSchema>;

/** How much of a session's date is known. */
export const playDatePrecisionSchema = z.enum(['day', 'month', 'year']);
export type PlayDatePrecision = z.infer<typeof playDatePrecisionSchema>;

export const playUserSchema = z.object({
  _id: z.string(),
  nickName: z.string(),
  avatarUrl: z.string(),
  username: z.string().nullable(),
});
export type PlayUser = z.infer<typeof playUserSchema>;

/** Characters outlive the plays in which they appear. */
export const characterRefSchema = z.object({
  id: z.string(),
  name: z.string(),
  avatarUrl: z.string().nullable(),
  ownerId: z.string().nullable(),
});
export type CharacterRef = z.infer<typeof characterRefSchema>;

export const playModRefSchema = z.object({
  _id: z.string(),
  title: z.string(),
  coverUrl: z.string(),
  handouts: z.array(modHandoutSchema),
});
export type PlayModRef = z.infer<typeof playModRefSchema>;

export const playSeatSchema = z.object({
  id: z.string(),
  role: playSeatRoleSchema,
  /** A free label, such as "second investigator". */
  position: z.string().nullable(),
  /** The `key` of one of the scenario's handouts. */
  handoutKey: z.string().nullable(),
  /** Names a seat without an account. */
  displayName: z.string().nullable(),
  user: playUserSchema.nullable(),
  status: playSeatStatusSchema,
  character: characterRefSchema.nullable(),
  result: z.string().nullable(),
  /** May this seat's user edit the play? */
  canEdit: z.boolean(),
  isCreator: z.boolean(),
  inviteExpiresAt: z.string().nullable(),
});
export type PlaySeat = z.infer<typeof playSeatSchema>;

export const playSessionSchema = z.object({
  id: z.string(),
  seq: z.number(),
  playedAt: z.string(),
  datePrecision: playDatePrecisionSchema,
  durationMinutes: z.number().nullable(),
  note: z.string().nullable(),
  attendees: z.array(z.object({ seatId: z.string(), character: characterRefSchema.nullable() })),
});
export type PlaySession = z.infer<typeof playSessionSchema>;

export const playDetailSchema = z.object({
  id: z.string(),
  title: z.string(),
  status: playStatusSchema,
  accessLevel: playAccessLevelSchema,
  createdAt: z.string(),
  /** Null for a scenario outside the catalogue, which `scenarioName` and `systemName` describe. */
  mod: playModRefSchema.nullable(),
  scenarioName: z.string().nullable(),
  systemName: z.string().nullable(),
  imageUrls: z.array(z.string()),
  logFiles: z.array(z.object({ url: z.string(), name: z.string(), size: z.number() })),
  seats: z.array(playSeatSchema),
  sessions: z.array(playSessionSchema),
  viewer: z.object({ canEdit: z.boolean(), isCreator: z.boolean(), seatId: z.string().nullable() }),
});
export type PlayDetail = z.infer<typeof playDetailSchema>;

export const playCardSchema = z.object({
  id: z.string(),
  title: z.string(),
  status: playStatusSchema,
  accessLevel: playAccessLevelSchema,
  mod: playModRefSchema.nullable(),
  scenarioName: z.string().nullable(),
  systemName: z.string().nullable(),
  /** Of the user whom the list is about. */
  seat: playSeatSchema.nullable(),
  sessionCount: z.number(),
  totalMinutes: z.number(),
  firstPlayedAt: z.string().nullable(),
  lastPlayedAt: z.string().nullable(),
  lastDatePrecision: playDatePrecisionSchema.nullable(),
  members: z.array(
    z.object({
      role: playSeatRoleSchema,
      user: playUserSchema.nullable(),
      displayName: z.string().nullable(),
    }),
  ),
});
export type PlayCard = z.infer<typeof playCardSchema>;

export const playStatsSchema = z.object({
  playCount: z.number(),
  sessionCount: z.number(),
  totalMinutes: z.number(),
  kpCount: z.number(),
  plCount: z.number(),
  characterCount: z.number(),
  /** Activity levels, the current week last. */
  weeks: z.array(z.number()),
  weeksFrom: z.string(),
  coPlayers: z.array(z.object({ user: playUserSchema, playCount: z.number() })),
  characters: z.array(z.object({ character: characterRefSchema, playCount: z.number() })),
});
export type PlayStats = z.infer<typeof playStatsSchema>;

export const inviteInfoOutput = z.object({
  playId: z.string(),
  playTitle: z.string(),
  status: playStatusSchema,
  mod: playModRefSchema.nullable(),
  scenarioName: z.string().nullable(),
  seat: z.object({
    role: playSeatRoleSchema,
    position: z.string().nullable(),
    displayName: z.string().nullable(),
    character: characterRefSchema.nullable(),
  }),
  creator: playUserSchema,
  sessionCount: z.number(),
  /** Sessions in which the offered seat took part. */
  attendedCount: z.number(),
  expiresAt: z.string(),
});
export type InviteInfoOutput = z.infer<typeof inviteInfoOutput>;

export const characterDetailSchema = z.object({
  character: characterRefSchema,
  owner: playUserSchema.nullable(),
  plays: z.array(playCardSchema),
  sessionCount: z.number(),
  /** Characters met at the same tables. */
  companions: z.array(characterRefSchema),
  canEdit: z.boolean(),
});
export type CharacterDetail = z.infer<typeof characterDetailSchema>;

export const createInviteOutput = z.object({ code: z.string(), expiresAt: z.string() });
export type CreateInviteOutput = z.infer<typeof createInviteOutput>;

export const userPlaysOutput = paginatedOutput(playCardSchema);
export type UserPlaysOutput = z.infer<typeof userPlaysOutput>;

export const recentCoPlayersOutput = z.array(playUserSchema);
export type RecentCoPlayersOutput = z.infer<typeof recentCoPlayersOutput>;

export const pendingSeatsOutput = z.array(
  z.object({ seatId: z.string(), play: playCardSchema, invitedBy: playUserSchema }),
);
export type PendingSeatsOutput = z.infer<typeof pendingSeatsOutput>;

export const myCharactersOutput = z.array(characterRefSchema);
export type MyCharactersOutput = z.infer<typeof myCharactersOutput>;

/** How many times each handout of a scenario was played, by the handout's key. */
export const handoutCountsOutput = z.record(z.string(), z.number());
export type HandoutCountsOutput = z.infer<typeof handoutCountsOutput>;
