import type { QuotePolicy, StatusAttachment, StatusCardData, StatusVisibility } from '@/contract/status';
import { hashtagsIn } from './hashtags';

/** A post as it is stored. Counts, and what depends on the viewer, `views/status.ts` adds. */
export interface Status {
  id: string;
  /** A member, or an account on another server. */
  authorId: string;
  /** Names the post among servers. */
  uri: string;
  content: string;
  contentType: 'text' | 'markdown' | 'html';
  cw: string | null;
  sensitive: boolean;
  language: string | null;
  attachments: StatusAttachment[];
  card: StatusCardData | null;
  visibility: StatusVisibility;
  quotePolicy: QuotePolicy;
  /** Whom it mentions or is sent to: they may always read it. */
  recipientIds: string[];
  hashtags: Set<string>;
  replyId: string | null;
  /** The boosted post. A boost has no text of its own. */
  boostedId: string | null;
  quote: { statusId: string; state: 'pending' | 'accepted' | 'revoked' } | null;
  poll: Poll | null;
  isPinned: boolean;
  createdAt: Date;
  editedAt: Date | null;
}

export interface Poll {
  options: string[];
  multiple: boolean;
  expiresAt: Date;
  /** The options that each voter chose. */
  votes: Map<string, number[]>;
}

type Given = Pick<Status, 'id' | 'authorId' | 'uri' | 'createdAt'> & Partial<Status>;

export function createStatus(given: Given): Status {
  return {
    content: '',
    contentType: 'markdown',
    cw: null,
    sensitive: false,
    language: null,
    attachments: [],
    card: null,
    visibility: 'public',
    quotePolicy: 'public',
    recipientIds: [],
    hashtags: hashtagsIn(given.content ?? ''),
    replyId: null,
    boostedId: null,
    quote: null,
    poll: null,
    isPinned: false,
    editedAt: null,
    ...given,
  };
}

export const localStatusUri = (origin: string, id: string) => `${origin}/statuses/${id}`;

/** Only what was written for everybody turns up where people look for something new. */
export const isForAll = ({ visibility, boostedId }: Status) => visibility === 'public' && !boostedId;

/** With any of the hashtags. */
export const isTagged = (...tags: (string | null)[]) => (status: Status) =>
  isForAll(status) && tags.some((tag) => tag !== null && status.hashtags.has(tag));

/** When somebody last wrote under one of the hashtags. */
export function lastTaggedAt(statuses: Map<string, Status>, ...tags: (string | null)[]): Date | null {
  return [...statuses.values()].filter(isTagged(...tags)).sort(newestFirst)[0]?.createdAt ?? null;
}

export const newestFirst = (a: { createdAt: Date }, b: { createdAt: Date }) =>
  b.createdAt.getTime() - a.createdAt.getTime();
