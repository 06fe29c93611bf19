import { z } from 'zod';
import { webUrlSchema } from './webUrlSchema';

// Dates and times of statuses are ISO 8601 texts.

/**
 * "unlisted" is public but left out of search and discovery; "followers" is for followers and mentioned
 * people; "direct" for mentioned people only.
 */
export const statusVisibilitySchema = z.enum(['public', 'unlisted', 'followers', 'direct']);
export type StatusVisibility = z.infer<typeof statusVisibilitySchema>;

/** Who may quote the status. */
export const quotePolicySchema = z.enum(['public', 'followers', 'nobody']);
export type QuotePolicy = z.infer<typeof quotePolicySchema>;

export const statusAttachmentSchema = z.object({
  type: z.enum(['Document', 'Image', 'Video', 'Audio']),
  url: webUrlSchema,
  mediaType: z.string().optional(),
  name: z.string().optional(),
  width: z.int().min(0).optional(),
  height: z.int().min(0).optional(),
});
export type StatusAttachment = z.infer<typeof statusAttachmentSchema>;

/** The preview of a link in the text. */
export const statusCardSchema = z.object({
  url: z.string(),
  title: z.string(),
  description: z.string().optional(),
  image: z.string().optional(),
  providerName: z.string().optional(),
});
export type StatusCardData = z.infer<typeof statusCardSchema>;

export const statusPollSchema = z.object({
  multiple: z.boolean(),
  expiresAt: z.string().nullable(),
  expired: z.boolean(),
  votersCount: z.number(),
  options: z.array(z.object({ title: z.string(), votes: z.number() })),
  /** Indexes of the viewer's choices; empty before the vote. */
  ownVotes: z.array(z.number()),
});
export type StatusPollData = z.infer<typeof statusPollSchema>;

/** A status as it is stored. */
export const statusOutputSchema = z.object({
  id: z.string(),
  /** A local author has a `userId`, a remote one a `remoteActorId`. */
  userId: z.string().nullable(),
  remoteActorId: z.string().nullable(),
  userHost: z.string().nullable(),
  /** Names the status among servers; `url` is its web page. */
  uri: z.string(),
  url: z.string().nullable(),
  content: z.string().nullable(),
  contentType: z.string(),
  cw: z.string().nullable(),
  sensitive: z.boolean(),
  language: z.string().nullable(),
  editedAt: z.string().nullable(),
  attachments: z.array(statusAttachmentSchema),
  card: statusCardSchema.nullable(),
  visibility: z.string(),
  replyId: z.string().nullable(),
  replyUri: z.string().nullable(),
  threadId: z.string().nullable(),
  /** The boosted status, when this one is a boost. */
  renoteId: z.string().nullable(),
  renoteUri: z.string().nullable(),
  /** To its author's profile. */
  pinned: z.boolean(),
  likeCount: z.number(),
  replyCount: z.number(),
  renoteCount: z.number(),
  publishedAt: z.string().nullable(),
  createdAt: z.string(),
});
export type StatusOutput = z.infer<typeof statusOutputSchema>;

export const statusAccountSchema = z.object({
  id: z.string(),
  username: z.string(),
  displayName: z.string().nullable(),
  avatarUrl: z.string().nullable(),
  pendantUrl: z.string().nullable(),
  /** The remote server; null for an account of this service. */
  domain: z.string().nullable(),
  uri: z.string().nullable(),
});
export type StatusAccount = z.infer<typeof statusAccountSchema>;

/** A custom emoji that the text uses. */
export const statusEmojiSchema = z.object({ shortcode: z.string(), url: z.string() });
export type StatusEmoji = z.infer<typeof statusEmojiSchema>;

// A view is built in three layers, so that a quote holds a status without a quote, and a boost a status
// without a boost: nesting always ends.

const quotedStatus = statusOutputSchema.extend({
  account: statusAccountSchema.nullable(),
  emojis: z.array(statusEmojiSchema),
  poll: statusPollSchema.nullable(),
  liked: z.boolean(),
  boosted: z.boolean(),
  /** May the viewer quote it? */
  quotable: z.boolean(),
});

export const statusQuoteSchema = z.object({
  state: z.enum(['pending', 'accepted', 'rejected', 'revoked']),
  uri: z.string(),
  /** Null while the quoted status is not available. */
  status: quotedStatus.nullable(),
});
export type StatusQuoteData = z.infer<typeof statusQuoteSchema>;

const boostedStatus = quotedStatus.extend({
  quote: statusQuoteSchema.nullable(),
  /** The author of the status replied to. */
  replyAccount: statusAccountSchema.nullable(),
});

/** A status as the viewer sees it. */
export const statusViewSchema = boostedStatus.extend({
  /** The boosted status, when this one is a boost. */
  reblog: boostedStatus.nullable(),
});
export type StatusView = z.infer<typeof statusViewSchema>;

/** Null when there is no translation. */
export const statusTranslationSchema = z
  .object({ content: z.string(), cw: z.string().nullable() })
  .nullable();
export type StatusTranslation = z.infer<typeof statusTranslationSchema>;

export const boostStatusOutputSchema = z.object({
  /** The boost itself. */
  status: statusOutputSchema,
  /** False when the viewer had boosted the status before. */
  created: z.boolean(),
});
export type BoostStatusOutput = z.infer<typeof boostStatusOutputSchema>;

export const unboostStatusOutputSchema = z.object({ removed: z.boolean() });
export type UnboostStatusOutput = z.infer<typeof unboostStatusOutputSchema>;

export const pinStatusOutputSchema = z.object({ pinned: z.boolean() });
export type PinStatusOutput = z.infer<typeof pinStatusOutputSchema>;
