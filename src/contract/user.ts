/*
 * Describes users and the inputs that search, show and edit them. Profile, update and search all
 * answer with the same record, so a field added as required has to be present in each of these
 * answers, search rows included. Fields that may be missing are optional there, and readers must
 * allow for that.
 */
import { z } from 'zod';
import { paginatedOutput, paginationInput } from './common';

/** One record for the signed-in user, public profiles and search rows. */
export const userDtoSchema = z.object({
  _id: z.string(),
  username: z.string().nullable(),
  nickName: z.string(),
  note: z.string(),
  notice: z.string(),
  avatarUrl: z.string(),
  pendantUrl: z.string(),
  backgroundUrl: z.string(),
  // Only on one's own record.
  email: z.string().optional(),
  roles: z.array(z.string()).optional(),
  likedCount: z.number(),
  rateCount: z.number(),
  markCount: z.number().optional(),
  playedCount: z.number().optional(),
  contributionCount: z.number(),
  followerCount: z.number(),
  followingCount: z.number(),
  isFollowed: z.boolean(),
});
export type UserDto = z.infer<typeof userDtoSchema>;

/**
 * A missing keyword is parsed to the empty text, so the code behind it gets a string in either
 * case.
 */
export const userSearchInput = paginationInput.extend({ keyword: z.string().default('') });
export type UserSearchInput = z.input<typeof userSearchInput>;

export const publicProfileInput = z.object({ userId: z.string().min(1) });
export type PublicProfileInput = z.input<typeof publicProfileInput>;

/**
 * Without defaults, a field left out stays absent. An empty text is a value of its own and passes,
 * so send it just for a field that is meant to become empty.
 */
export const updateProfileInput = z.object({
  nickName: z.string().optional(),
  avatarUrl: z.string().optional(),
  backgroundUrl: z.string().optional(),
  note: z.string().optional(),
  notice: z.string().optional(),
});
export type UpdateProfileInput = z.input<typeof updateProfileInput>;

/** The scenarios that still stand in the user's name and must go before the account can. */
export const accountDeletionCheckOutput = z.object({
  submissions: z.array(z.object({ _id: z.string(), title: z.string(), coverUrl: z.string() })),
});
export type AccountDeletionCheckOutput = z.infer<typeof accountDeletionCheckOutput>;

export const userProfileOutput = userDtoSchema;
export type UserProfileOutput = z.infer<typeof userProfileOutput>;

export const updateProfileOutput = userDtoSchema;
export type UpdateProfileOutput = z.infer<typeof updateProfileOutput>;

/**
 * Wraps full user records, not a shortened row as the lists of tags and topics do.
 */
export const userSearchOutput = paginatedOutput(userDtoSchema);
export type UserSearchOutput = z.infer<typeof userSearchOutput>;
