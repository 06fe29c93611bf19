import { z } from 'zod';
import { booleanString, coercedDate, paginatedOutput, paginationInput } from './common';

export const notificationTypeSchema = z.enum([
  'like',
  'comment',
  'reply',
  'follow',
  'mention',
  'mod_author',
  'boost',
  'quote',
  'contribution_thanks',
  'contribution_digest',
  'contribution_thank_you',
  'changelog',
  'report_result',
  'appeal_result',
  'moderation_notice',
  'play_invite',
]);
export type NotificationType = z.infer<typeof notificationTypeSchema>;

export const notificationSenderSchema = z.object({
  id: z.string(),
  nickName: z.string(),
  avatarUrl: z.string(),
  username: z.string(),
  /** The remote server; null for an account of this service. */
  domain: z.string().nullable(),
  uri: z.string().nullable(),
});
export type NotificationSender = z.infer<typeof notificationSenderSchema>;

export const notificationSchema = z.object({
  id: z.string(),
  // Any text: a type that is newer than the app must not break the whole list.
  type: z.string(),
  /** Its keys by type: `NotificationPayloads`. */
  data: z.record(z.string(), z.unknown()),
  isUnread: z.boolean(),
  sender: notificationSenderSchema.nullable(),
  createdAt: coercedDate,
});
export type Notification = z.infer<typeof notificationSchema>;

export const notificationListInput = paginationInput.extend({
  type: notificationTypeSchema.optional(),
  isUnread: booleanString.optional(),
});
export type NotificationListInput = z.input<typeof notificationListInput>;

export const notificationMarkInput = z.object({ id: z.string().min(1) });
export type NotificationMarkInput = z.input<typeof notificationMarkInput>;

export const notificationListOutput = paginatedOutput(notificationSchema).extend({
  /** Of all the user's notifications, whatever the list was filtered by. */
  unreadCount: z.number(),
});
export type NotificationListOutput = z.infer<typeof notificationListOutput>;

export const notificationMarkAllOutput = z.object({ success: z.boolean() });
export type NotificationMarkAllOutput = z.infer<typeof notificationMarkAllOutput>;
