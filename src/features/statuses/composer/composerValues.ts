import type { PublishStatus, QuotePolicy } from '@/contract/status';
import { isBoostable } from '../statusFacts';
import { textToMarkdown } from './composerText';
import { toAttachments } from './mediaDrafts';
import { isPollValid } from './pollDraft';
import type { StatusDraft } from './statusDraft';

/** What the composer holds while people write. A warning keeps its text while it is off. */
export interface ComposerValues extends Omit<StatusDraft, 'cw' | 'language' | 'replyId'> {
  hasWarning: boolean;
  warning: string;
  language: string;
  quotePolicy: QuotePolicy;
}

export function valuesOf({ text, cw, visibility, sensitive, language, media, poll }: StatusDraft): ComposerValues {
  return {
    text,
    hasWarning: !!cw,
    warning: cw ?? '',
    visibility,
    quotePolicy: 'public',
    sensitive,
    language: language ?? 'zh',
    media,
    poll,
  };
}

/** Whether there is something to send, and nothing left half done. */
export function isPostComplete({ text, media, poll, hasWarning, warning }: ComposerValues): boolean {
  const saysSomething = text.trim() !== '' || (media.length > 0 && !poll);
  return saysSomething && (!hasWarning || warning.trim() !== '') && (!poll || isPollValid(poll));
}

/** What can also be changed later. */
export function contentInput({ text, media, hasWarning, warning, sensitive, language }: ComposerValues) {
  return {
    content: textToMarkdown(text),
    cw: hasWarning ? warning.trim() : null,
    // A warning covers the media anyway.
    sensitive: !hasWarning && media.length > 0 && sensitive,
    language,
    attachments: toAttachments(media),
  };
}

interface Relations {
  replyId?: string;
  quoteId?: string;
}

export function publishInput(values: ComposerValues, { replyId, quoteId }: Relations): PublishStatus {
  const { visibility, quotePolicy, poll } = values;
  return {
    ...contentInput(values),
    contentType: 'markdown',
    visibility,
    replyId,
    quoteId,
    quotePolicy: isBoostable(values) ? quotePolicy : 'nobody',
    poll: poll ? { ...poll, options: poll.options.map((option) => option.trim()) } : undefined,
  };
}
