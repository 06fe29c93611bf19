import { z } from 'zod';
import { paginatedOutput, paginationInput } from './common';
import { userDtoSchema } from './user';

export const followTargetInput = z.object({ targetUserId: z.string().min(1) });
export type FollowTargetInput = z.input<typeof followTargetInput>;

/** For accounts on other servers. */
export const followRemoteInput = z.object({ remoteActorId: z.string().min(1) });
export type FollowRemoteInput = z.input<typeof followRemoteInput>;

export const followStateOutput = z.object({
  following: z.boolean(),
  /** An account on another server that has yet to let the follower in. */
  requested: z.boolean(),
});
export type FollowStateOutput = z.infer<typeof followStateOutput>;

export const followListInput = paginationInput.extend({ userId: z.string().min(1) });
export type FollowListInput = z.input<typeof followListInput>;

export const followListOutput = paginatedOutput(userDtoSchema);
export type FollowListOutput = z.infer<typeof followListOutput>;

export const followSuggestionsInput = z.object({ limit: z.number().min(1).max(50).default(10) });
export type FollowSuggestionsInput = z.input<typeof followSuggestionsInput>;

export const followSuggestionSchema = z.object({
  user: userDtoSchema,
  /** Why they are suggested, the best reason first: "friends_of_friends", "global". */
  sources: z.array(z.string()),
});
export type FollowSuggestion = z.infer<typeof followSuggestionSchema>;

export const followSuggestionsOutput = z.array(followSuggestionSchema);
