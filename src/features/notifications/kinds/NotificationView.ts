import type { Href } from 'expo-router';

/** What a notification says, and where its parts lead. */
export interface NotificationView {
  /** After the sender's name. */
  verb: string;
  suffix?: string;
  /** The second line. */
  segments: NotificationSegment[];
  chip?: { title: string; href: Href };
  /** Where a tap on the whole leads. */
  href?: Href;
  /** The comment whose conversation can be opened. */
  commentId?: string;
  status?: NotificationStatusRef;
}

export interface NotificationSegment {
  text: string;
  /** Opens the conversation of a comment. */
  commentId?: string;
  href?: Href;
}

export interface NotificationStatusRef {
  statusId: string;
  /** Looked for first: the post that answers or quotes, in place of the own one. */
  uri?: string;
}
