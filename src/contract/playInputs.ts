/*
 * Checks the requests about plays and about their seats, sessions and characters. Small builders
 * at the top hold the common rules for names, optional texts, pictures and times, and the inputs
 * are composed from them, so one change there reaches many requests. Parsing also normalizes:
 * texts are trimmed, and many optional ones turn into null when nothing is left. In the update
 * inputs an absent field stays undefined, which keeps it distinct from null.
 */
import { z } from 'zod';
import { idSchema, paginationInput } from './common';
import { PLAY_LIMITS } from './limitRules';
import { playLogFileSchema } from './playLogFile';
import {
  playAccessLevelSchema,
  playDatePrecisionSchema,
  playSeatRoleSchema,
  playStatusSchema,
} from './playRecords';
import { webUrlSchema } from './webUrlSchema';

/**
 * Trimming comes before the length checks, so a name of three spaces becomes '' and fails
 * `min(1)`, and surrounding spaces do not count towards `max`.
 */
const name = (max: number) => z.string().trim().min(1).max(max);
/**
 * Blank text becomes null: "  " is trimmed to '' and then turned into null, while " GM " gives
 * "GM". With `nullish` added by the callers, undefined still passes through as undefined, so
 * leaving a field out and emptying it remain different.
 */
const textOrNull = (max: number) =>
  z
    .string()
    .trim()
    .max(max)
    .transform((text) => text || null);
const pictureUrl = webUrlSchema.max(2000);
const album = z.array(pictureUrl).max(PLAY_LIMITS.pictures);
/**
 * By default Zod accepts only the UTC form: a time ending in Z passes, one ending in +02:00 fails.
 * Clients have to convert local times before sending.
 */
const utcDateTime = z.iso.datetime();
/**
 * Whole minutes from 1 up. Zero is refused, so an unknown duration has to be sent as null or left
 * out.
 */
const minutes = z.int().min(1).max(PLAY_LIMITS.minutes);

/**
 * A plain object rather than a schema, so that it can be spread into several inputs and its fields
 * can be picked singly. The 32 characters of `handoutKey` match the longest key that a scenario's
 * handout may have; change both together.
 */
const seatFields = {
  role: playSeatRoleSchema,
  position: textOrNull(PLAY_LIMITS.position).nullish(),
  handoutKey: textOrNull(32).nullish(),
};

export const characterInput = z.object({
  name: name(PLAY_LIMITS.name),
  avatarUrl: pictureUrl.nullish(),
});
export type CharacterInput = z.input<typeof characterInput>;

/**
 * Exactly one of the two must be given. With both absent the comparison is true !== true, with
 * both present false !== false, and either way the seat is refused.
 */
export const playCoPlayerInput = z
  .object({
    userId: idSchema.optional(),
    displayName: name(PLAY_LIMITS.name).optional(),
    ...seatFields,
  })
  .refine((seat) => (seat.userId === undefined) !== (seat.displayName === undefined), {
    error: 'Give a user or a name',
  });
export type PlayCoPlayerInput = z.input<typeof playCoPlayerInput>;

/**
 * A play can start only as ongoing or finished, though an update accepts the other statuses as
 * well. `extract` fails to compile if one of these names leaves the status enum.
 */
export const createPlayInput = z.object({
  modId: idSchema.optional(),
  /** A scenario outside the catalogue. */
  scenarioName: name(PLAY_LIMITS.scenario).optional(),
  systemName: z.string().trim().max(PLAY_LIMITS.system).optional(),
  title: z.string().trim().max(200).optional(),
  status: playStatusSchema.extract(['ongoing', 'finished']),
  // The creator's own seat.
  ...seatFields,
  playedAt: utcDateTime,
  datePrecision: playDatePrecisionSchema.default('day'),
  durationMinutes: minutes.nullish(),
  characterId: idSchema.nullish(),
  character: characterInput.nullish(),
  coPlayers: z.array(playCoPlayerInput).max(PLAY_LIMITS.coPlayers).default([]),
  accessLevel: playAccessLevelSchema.default('public'),
  imageUrls: album.default([]),
});
export type CreatePlayInput = z.input<typeof createPlayInput>;

export const playIdInput = z.object({ id: idSchema });
export type PlayIdInput = z.input<typeof playIdInput>;

/**
 * Here a blank `systemName` becomes null, while creation keeps it as ''. The lists carry no
 * defaults, so an absent `imageUrls` stays undefined and is not mistaken for an emptied album.
 */
export const updatePlayInput = z.object({
  id: idSchema,
  title: z.string().trim().max(200).optional(),
  scenarioName: name(PLAY_LIMITS.scenario).optional(),
  systemName: textOrNull(PLAY_LIMITS.system).nullish(),
  imageUrls: album.optional(),
  logFiles: z.array(playLogFileSchema).max(PLAY_LIMITS.logFiles).optional(),
  status: playStatusSchema.optional(),
  accessLevel: playAccessLevelSchema.optional(),
});
export type UpdatePlayInput = z.input<typeof updatePlayInput>;

export const addSeatInput = z.object({
  playId: idSchema,
  userId: idSchema.optional(),
  displayName: name(PLAY_LIMITS.name).optional(),
  ...seatFields,
});
export type AddSeatInput = z.input<typeof addSeatInput>;

/**
 * `role` is declared anew because `seatFields` requires it, and a change to another field should
 * not have to repeat it. In `characterPatch` both fields are optional: { avatarUrl: null } passes,
 * but a null name fails.
 */
export const updateSeatInput = z.object({
  seatId: idSchema,
  role: playSeatRoleSchema.optional(),
  position: seatFields.position,
  handoutKey: seatFields.handoutKey,
  result: textOrNull(PLAY_LIMITS.result).nullish(),
  displayName: name(PLAY_LIMITS.name).optional(),
  /** Null detaches the character. */
  characterId: idSchema.nullish(),
  character: characterInput.optional(),
  /** Changes the character that the seat has already. */
  characterPatch: characterInput.partial().optional(),
});
export type UpdateSeatInput = z.input<typeof updateSeatInput>;

export const playSeatIdInput = z.object({ seatId: idSchema });
export type PlaySeatIdInput = z.input<typeof playSeatIdInput>;

export const setSeatEditorInput = z.object({ seatId: idSchema, canEdit: z.boolean() });
export type SetSeatEditorInput = z.input<typeof setSeatEditorInput>;

export const respondSeatInput = z.object({ seatId: idSchema, accept: z.boolean() });
export type RespondSeatInput = z.input<typeof respondSeatInput>;

export const inviteCodeInput = z.object({ code: z.string().min(8).max(32) });
export type InviteCodeInput = z.input<typeof inviteCodeInput>;

/**
 * `attendees` has to be sent, though it may be empty, and holds at most 30 entries. Each names a
 * seat and may name a character by id or describe one.
 */
export const addSessionInput = z.object({
  playId: idSchema,
  playedAt: utcDateTime,
  datePrecision: playDatePrecisionSchema.default('day'),
  durationMinutes: minutes.nullish(),
  note: textOrNull(PLAY_LIMITS.note).nullish(),
  attendees: z
    .array(
      z.object({
        seatId: idSchema,
        characterId: idSchema.nullish(),
        character: characterInput.optional(),
      }),
    )
    .max(30),
});
export type AddSessionInput = z.input<typeof addSessionInput>;

export const playSessionIdInput = z.object({ sessionId: idSchema });
export type PlaySessionIdInput = z.input<typeof playSessionIdInput>;

/**
 * `datePrecision` has no default, unlike when a session is added. With one, a change to the note
 * alone would arrive with 'day' filled in and could not be told from a wish to change the
 * precision.
 */
export const updateSessionInput = z.object({
  sessionId: idSchema,
  playedAt: utcDateTime.optional(),
  datePrecision: playDatePrecisionSchema.optional(),
  durationMinutes: minutes.nullish(),
  note: textOrNull(PLAY_LIMITS.note).nullish(),
});
export type UpdateSessionInput = z.input<typeof updateSessionInput>;

export const userPlaysInput = paginationInput.extend({
  userId: idSchema,
  status: playStatusSchema.optional(),
  role: playSeatRoleSchema.optional(),
});
export type UserPlaysInput = z.input<typeof userPlaysInput>;

export const playUserIdInput = z.object({ userId: idSchema });
export type PlayUserIdInput = z.input<typeof playUserIdInput>;

export const playCharacterIdInput = z.object({ id: idSchema });
export type PlayCharacterIdInput = z.input<typeof playCharacterIdInput>;

/**
 * `id` is added after `partial`, so it stays required while the character's own fields become
 * optional.
 */
export const updateCharacterInput = characterInput.partial().extend({ id: idSchema });
export type UpdateCharacterInput = z.input<typeof updateCharacterInput>;

export const playModIdInput = z.object({ modId: idSchema });
export type PlayModIdInput = z.input<typeof playModIdInput>;
