/*
 * Defines comments on four kinds of record, from listing them to writing, answering and deleting.
 * A reply is the base shape, and a top-level comment is that shape plus `replies`. A page of
 * comments therefore arrives with replies attached, while the replies of one thread are paged by
 * the comment's id. Both paged inputs share their sorting and its defaults.
 */
import { z } from 'zod';
import { coercedDate, idSchema, paginatedOutput, paginationInput, sortDirection } from './common';

export const commentTargetNames = ['Mod', 'Rate', 'Topic', 'Collection'] as const;
export const commentTargetName = z.enum(commentTargetNames);
export type CommentTargetName = z.infer<typeof commentTargetName>;

export const commentSortKey = z.enum(['likeCount', 'createdAt']);
export type CommentSortKey = z.infer<typeof commentSortKey>;

export const commentUserSchema = z.object({
  id: z.string(),
  nickName: z.string(),
  avatarUrl: z.string(),
  pendantUrl: z.string(),
});
export type CommentUser = z.infer<typeof commentUserSchema>;

/**
 * A short form of the comment being answered. It has no `replyTo` of its own, so the chain ends
 * after one step.
 */
export const commentReplyToSchema = z.object({
  id: z.string(),
  content: z.string(),
  isDeleted: z.boolean(),
  user: commentUserSchema,
});
export type CommentReplyTo = z.infer<typeof commentReplyToSchema>;

/**
 * `parentId` and `replyTo` may be null but not missing; undefined fails the parse.
 */
export const commentReplySchema = z.object({
  id: z.string(),
  targetName: commentTargetName,
  targetId: z.string(),
  content: z.string(),
  parentId: z.string().nullable(),
  repliesCount: z.number(),
  likeCount: z.number(),
  isLiked: z.boolean(),
  isDeleted: z.boolean(),
  canEdit: z.boolean(),
  createdAt: coercedDate,
  user: commentUserSchema,
  replyTo: commentReplyToSchema.nullable(),
});
export type CommentReply = z.infer<typeof commentReplySchema>;

/** A top-level comment brings the first replies of its thread. */
export const commentSchema = commentReplySchema.extend({ replies: z.array(commentReplySchema) });
export type Comment = z.infer<typeof commentSchema>;

/**
 * An input that gives just a `commentId` parses to cursor 1, pageSize 20, sortKey 'createdAt' and
 * sortOrder -1. The defaults fill in for undefined; null is refused.
 */
const commentPageInput = paginationInput.extend({
  sortKey: commentSortKey.default('createdAt'),
  sortOrder: sortDirection.default(-1),
});

export const commentListInput = commentPageInput.extend({ targetName: commentTargetName, targetId: idSchema });
export type CommentListInput = z.input<typeof commentListInput>;

export const commentRepliesInput = commentPageInput.extend({ commentId: idSchema });
export type CommentRepliesInput = z.input<typeof commentRepliesInput>;

export const commentDialogInput = z.object({ commentId: idSchema });
export type CommentDialogInput = z.input<typeof commentDialogInput>;

export const commentCreateInput = z.object({
  targetName: commentTargetName,
  targetId: idSchema,
  content: z.string().min(1),
});
export type CommentCreateInput = z.input<typeof commentCreateInput>;

/**
 * Unlike a new comment, an answer sends no target: the commented record has to be found through
 * `commentId`.
 */
export const commentReplyInput = z.object({ commentId: idSchema, content: z.string().min(1) });
export type CommentReplyInput = z.input<typeof commentReplyInput>;

export const commentDeleteInput = z.object({ id: idSchema });
export type CommentDeleteInput = z.input<typeof commentDeleteInput>;

/**
 * The rows of this page have `replies`, but the replies inside them do not: zod strips the key one
 * level down.
 */
export const commentListOutput = paginatedOutput(commentSchema);
export type CommentListOutput = z.infer<typeof commentListOutput>;

export const commentRepliesOutput = paginatedOutput(commentReplySchema);
export type CommentRepliesOutput = z.infer<typeof commentRepliesOutput>;

/**
 * A bare array without paging fields, so the dialog comes in one piece.
 */
export const commentDialogOutput = z.array(commentReplySchema);
export type CommentDialogOutput = z.infer<typeof commentDialogOutput>;

export const commentDetailOutput = commentSchema;
export type CommentDetailOutput = z.infer<typeof commentDetailOutput>;

export const commentDeleteOutput = z.object({ ok: z.boolean() });
export type CommentDeleteOutput = z.infer<typeof commentDeleteOutput>;
