type TitledRef = { _id: string; title: string };

/** `targetName` is a kind of record ("Rate", "Mod", "Topic", "Collection", "Comment"). */
type Target = { targetName: string; targetId: string };

/** The content may be gone by the time its author or reporter hears of the outcome. */
type ModeratedTarget = Target & { modId?: string | null; title?: string; reply?: string };

/** What the free `data` of a notification holds, by its type. */
export type NotificationPayloads = {
  /** Without a `targetName` the like is on the status `statusId`. */
  like: Partial<Target> & { statusId?: string; attitude?: string; content?: string; mod?: TitledRef };
  comment: Target & {
    _id: string;
    content: string;
    mod?: TitledRef;
    topic?: { title: string };
    collection?: { title: string };
  };
  /** Without a `targetName` the reply is to the status `statusId`, else `_id` is the replying comment. */
  reply: Partial<Target> & {
    statusId?: string;
    replyUri?: string;
    _id?: string;
    content?: string;
    mod?: TitledRef;
  };
  mention: {
    target: { kind: string; id: string; modId?: string; title?: string };
    /** Of the kind "comment" with a `commentId`; any other kind is a mention in the body. */
    context: { kind: string; commentId?: string; content?: string };
  };
  follow: Record<string, never>;
  boost: { statusId: string };
  quote: { statusId: string; quoteUri: string };
  contribution_thanks: { count: number; mod: TitledRef };
  contribution_digest: {
    month: string;
    newReviews: number;
    newMarks: number;
    thanks: number;
    likes: number;
    modCount: number;
  };
  contribution_thank_you: { modCount: number; longReviews: number; firstYear: number };
  /** `text` is keyed by two-letter language codes; "en" is always there. */
  changelog: { changelogId: string; text: Record<string, string> };
  play_invite: { play: TitledRef; mod?: { title: string }; role: string; seatId: string };
  /** `role` is a built-in key beginning with "$", or a name that somebody typed. */
  mod_author: { mod: TitledRef; role: string };
  report_result: ModeratedTarget & { outcome: string };
  appeal_result: ModeratedTarget & { accepted: boolean };
  moderation_notice: ModeratedTarget & { action: string };
};
