import type { StatusView, StatusVisibility } from '@/contract/status';
import { useLanguageStore } from '@/i18n/languageStore';
import { htmlToPlainText } from '../text/parseStatusHtml';
import { markdownToText, mentionText } from './composerText';
import { toMediaDrafts, type MediaDraft } from './mediaDrafts';
import { EMPTY_POLL, type PollDraft } from './pollDraft';

/** From everybody to those who are named. */
export const VISIBILITIES: StatusVisibility[] = ['public', 'unlisted', 'followers', 'direct'];

/** All that a post can start with. */
export interface StatusDraft {
  text: string;
  /** The content warning. */
  cw: string | null;
  visibility: StatusVisibility;
  sensitive: boolean;
  language: string | null;
  media: MediaDraft[];
  poll: PollDraft | null;
  /** The post that this one answers. */
  replyId: string | null;
}

export interface ComposerSubject {
  replyTo?: StatusView;
  editing?: StatusView;
  draft?: Partial<StatusDraft>;
}

export function startingDraft({ editing, draft, replyTo }: ComposerSubject, viewerId?: string): StatusDraft {
  const blank = blankDraft();
  // People have voted already.
  if (editing) return { ...redraftOf(editing), poll: null };
  if (draft) return { ...blank, ...draft };
  if (!replyTo) return blank;
  const { account, cw } = replyTo;
  return {
    ...blank,
    text: account && account.id !== viewerId ? mentionText(account) : '',
    cw,
    // What was said among followers is answered among followers.
    visibility: visibilityOf(replyTo),
  };
}

const blankDraft = (): StatusDraft => ({
  text: '',
  cw: null,
  visibility: 'public',
  sensitive: false,
  language: useLanguageStore.getState().language,
  media: [],
  poll: null,
  replyId: null,
});

/** A post as it was before it went out. */
export function redraftOf(status: StatusView): StatusDraft {
  const { content, contentType, cw, sensitive, language, attachments, poll, replyId } = status;
  return {
    // Other apps write posts in HTML, whose tags would go out as text.
    text: contentType === 'html' ? htmlToPlainText(content ?? '') : markdownToText(content ?? ''),
    cw,
    visibility: visibilityOf(status),
    sensitive,
    language,
    media: toMediaDrafts(attachments),
    poll: poll && { ...EMPTY_POLL, options: poll.options.map(({ title }) => title), multiple: poll.multiple },
    replyId,
  };
}

const visibilityOf = (status: StatusView) =>
  VISIBILITIES.find((visibility) => visibility === status.visibility) ?? 'public';
