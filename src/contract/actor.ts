import { z } from 'zod';

/** An account as others find it by its handle: a member, or somebody on another server. */
export const actorProfileSchema = z.object({
  kind: z.enum(['local', 'remote']),
  id: z.string(),
  username: z.string(),
  /** Members have none. */
  domain: z.string().nullish(),
  // The rest only of remote accounts; members have pages of their own.
  displayName: z.string().nullish(),
  avatarUrl: z.string().nullish(),
  headerUrl: z.string().nullish(),
  /** HTML, like the values of the fields. */
  summary: z.string().nullish(),
  fields: z.array(z.object({ name: z.string(), value: z.string() })).optional(),
  /** Lets followers in one by one. */
  locked: z.boolean().optional(),
  statusesCount: z.number().optional(),
  followingCount: z.number().optional(),
  followerCount: z.number().optional(),
  uri: z.string().optional(),
});
export type ActorProfile = z.infer<typeof actorProfileSchema>;

export const actorProfileInput = z.object({ actorId: z.string().min(1) });
export type ActorProfileInput = z.input<typeof actorProfileInput>;

/** With or without a leading "@", with or without a server. */
export const actorLookupInput = z.object({ handle: z.string().min(1).max(300) });
export type ActorLookupInput = z.input<typeof actorLookupInput>;

export const usernameInput = z.object({
  username: z.string().regex(/^\w{3,30}$/, 'Usernames need 3–30 characters: letters, numbers and underscores only'),
});
export type UsernameInput = z.input<typeof usernameInput>;

export const usernameCheckOutput = z.object({
  available: z.boolean(),
  reason: z.enum(['taken', 'reserved', 'cooldown']).optional(),
  /** With "cooldown". */
  daysRemaining: z.number().optional(),
});
export type UsernameCheckOutput = z.infer<typeof usernameCheckOutput>;

export const usernameUpdateOutput = z.object({ newUsername: z.string() });
export type UsernameUpdateOutput = z.infer<typeof usernameUpdateOutput>;
