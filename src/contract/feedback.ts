import { z } from 'zod';

// The tracker's records pass through as GitHub sends them: its names, and whatever else it adds.

export const githubUserSchema = z.looseObject({
  id: z.number(),
  login: z.string(),
  avatar_url: z.string(),
  html_url: z.string(),
});
export type GithubUser = z.infer<typeof githubUserSchema>;

export const githubLabelObjectSchema = z.looseObject({
  id: z.number().optional(),
  name: z.string().optional(),
  /** Six hexadecimal digits without "#". */
  color: z.string().nullable().optional(),
  description: z.string().nullable().optional(),
});
export type GithubLabelObject = z.infer<typeof githubLabelObjectSchema>;

export const githubLabelSchema = z.union([z.string(), githubLabelObjectSchema]);
export type GithubLabel = z.infer<typeof githubLabelSchema>;

export const githubReactionsSchema = z.looseObject({
  '+1': z.number(),
  '-1': z.number(),
  laugh: z.number(),
  hooray: z.number(),
  confused: z.number(),
  heart: z.number(),
  rocket: z.number(),
  eyes: z.number(),
  total_count: z.number(),
});
export type GithubReactions = z.infer<typeof githubReactionsSchema>;

export const githubCommentSchema = z.looseObject({
  id: z.number(),
  body: z.string().optional(),
  html_url: z.string(),
  created_at: z.string(),
  user: githubUserSchema.nullable(),
  reactions: githubReactionsSchema.optional(),
});
export type GithubComment = z.infer<typeof githubCommentSchema>;

export const githubIssueSchema = z.looseObject({
  id: z.number(),
  number: z.number(),
  title: z.string(),
  body: z.string().nullable().optional(),
  state: z.string(),
  html_url: z.string(),
  created_at: z.string(),
  updated_at: z.string(),
  user: githubUserSchema.nullable(),
  comments: z.number(),
  labels: z.array(githubLabelSchema),
  reactions: githubReactionsSchema.optional(),
});
export type GithubIssue = z.infer<typeof githubIssueSchema>;

export const feedbackLabelsOutput = z.array(githubLabelObjectSchema);
export type FeedbackLabelsOutput = z.infer<typeof feedbackLabelsOutput>;

export const feedbackListOutput = z.looseObject({
  issues: z.array(githubIssueSchema),
  nextCursor: z.number(),
  perPage: z.number(),
  hasNext: z.boolean(),
});
export type FeedbackListOutput = z.infer<typeof feedbackListOutput>;

export const feedbackDetailOutput = z.looseObject({
  issue: githubIssueSchema,
  comments: z.array(githubCommentSchema),
});
export type FeedbackDetailOutput = z.infer<typeof feedbackDetailOutput>;

export const feedbackCreateOutput = z.looseObject({ number: z.number(), htmlUrl: z.string() });
export type FeedbackCreateOutput = z.infer<typeof feedbackCreateOutput>;

export const feedbackCreateCommentOutput = z.looseObject({ id: z.number(), htmlUrl: z.string() });
export type FeedbackCreateCommentOutput = z.infer<typeof feedbackCreateCommentOutput>;
