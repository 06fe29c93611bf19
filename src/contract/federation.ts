/*
 * Decides who is addressed by a status and defines the jobs that carry follows, statuses, likes,
 * boosts, pins and votes to other servers. `buildStatusAudience` turns a visibility, the
 * followers' address and the mentions into two address lists, and keeps no state. The job schema
 * is a union told apart by `type`; a job to delete a status may carry such lists along in
 * `audience`.
 */
import { z } from 'zod';

const PUBLIC = 'https://www.w3.org/ns/activitystreams#Public';

export type StatusAudience = { to: string[]; cc: string[] };

/** Whom a status is addressed to; null for a visibility that no status has. */
export function buildStatusAudience(
  visibility: string,
  followersUri: string,
  mentionUris: readonly string[],
): StatusAudience | null {
  // A Set keeps the first of equal entries and their order: ['a', 'b', 'a'] becomes ['a', 'b'], so
  // nobody is listed twice for being mentioned twice.
  const mentions = [...new Set(mentionUris)];
  switch (visibility) {
    case 'public':
      return { to: [PUBLIC], cc: [followersUri, ...mentions] };
    case 'unlisted':
      // The same people as for 'public', but the two collections swap places: the public one moves
      // to `cc`.
      return { to: [followersUri], cc: [PUBLIC, ...mentions] };
    case 'followers':
      // The public address must stay out of both lists here, or the status would no longer be for
      // followers and mentioned people alone.
      return { to: [followersUri, ...mentions], cc: [] };
    case 'direct':
      // Without mentions this gives two empty lists, which is not the null of an unknown
      // visibility.
      return { to: mentions, cc: [] };
    default:
      return null;
  }
}

const id = z.string().min(1);
/**
 * Needs a full URL with its scheme; a bare word such as 'followers' fails.
 */
const uri = z.url();

/** The jobs by which the service keeps in touch with other servers. */
export const federationQueueMessageSchema = z.discriminatedUnion('type', [
  z.object({ type: z.literal('follow'), localUserId: id, remoteActorId: id, followActivityUri: uri }),
  z.object({
    type: z.literal('unfollow'),
    localUserId: id,
    remoteActorId: id,
    /** The follow being undone, when known. */
    followActivityUri: uri.nullable(),
    undoActivityUri: uri,
  }),
  z.object({ type: z.literal('refresh-actor'), actorUri: uri, force: z.boolean().optional() }),
  z.object({ type: z.literal('sync-actor-media'), actorId: id }),
  z.object({ type: z.literal('update-actor'), localUserId: id, updateActivityUri: uri }),
  z.object({
    type: z.literal('deliver-status'),
    action: z.enum(['create', 'update']).optional(),
    localUserId: id,
    statusId: id,
    activityUri: uri,
  }),
  z.object({ type: z.literal('deliver-like'), localUserId: id, statusId: id, apActivityUri: uri }),
  z.object({
    type: z.literal('deliver-unlike'),
    localUserId: id,
    statusId: id,
    /** The like being undone. */
    apActivityUri: uri,
    undoActivityUri: uri,
  }),
  z.object({
    type: z.literal('deliver-delete'),
    audience: z.object({ to: z.array(uri), cc: z.array(uri) }).optional(),
    localUserId: id,
    statusUri: uri,
    deleteActivityUri: uri,
    visibility: z.enum(['public', 'unlisted', 'followers', 'direct']),
    remoteMentionUris: z.array(uri),
    replyParentActorUri: uri.optional(),
  }),
  z.object({ type: z.literal('deliver-announce'), localUserId: id, statusId: id, activityUri: uri }),
  z.object({
    type: z.literal('deliver-unannounce'),
    localUserId: id,
    announceUri: uri,
    objectUri: uri,
    undoActivityUri: uri,
    // Only what was public in some way can have been boosted.
    visibility: z.enum(['public', 'unlisted']),
    remoteAuthorUri: uri.optional(),
  }),
  z.object({ type: z.literal('fetch-thread'), statusId: id }),
  z.object({ type: z.literal('fetch-replies'), statusId: id }),
  z.object({ type: z.literal('fetch-card'), statusId: id }),
  z.object({
    type: z.literal('deliver-pin'),
    action: z.enum(['add', 'remove']),
    localUserId: id,
    statusId: id,
    activityUri: uri,
  }),
  z.object({
    type: z.literal('deliver-vote'),
    localUserId: id,
    statusId: id,
    votes: z.array(z.object({ uri, name: z.string() })).min(1),
  }),
  z.object({ type: z.literal('deliver-quote-request'), localUserId: id, statusId: id, requestUri: uri }),
]);
/**
 * A check of `type` narrows this to one job, so a handler sees just the fields of that job.
 */
export type FederationQueueMessage = z.infer<typeof federationQueueMessageSchema>;
