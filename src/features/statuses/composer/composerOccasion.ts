import type { StatusView } from '@/contract/status';
import { isPictureUrl } from '@/richtext/isPictureUrl';
import type { ComposerMode } from '../statusPaths';
import { mentionText } from './composerText';
import { redraftOf } from './statusDraft';

/** Why somebody writes, as links to the composer tell it. */
export interface ComposerOccasion {
  mode: ComposerMode;
  /** The post that all modes but "new" are about. */
  statusId?: string;
  /** What a new post starts with. */
  draft?: string;
  /** Addresses of pictures for a new post. */
  media: string[];
}

/** What the composer is given for an occasion, once its post has been read. */
export function composerInputs({ mode, draft, media }: ComposerOccasion, status: StatusView | null) {
  if (!status) return draft || media.length ? { draft: { text: draft ?? '', media: toPictures(media) } } : {};
  switch (mode) {
    case 'reply':
      return { replyTo: status };
    case 'quote':
      return { quote: status };
    case 'edit':
      return { editing: status };
    case 'redraft':
      return { draft: redraftOf(status), quote: status.quote?.status ?? undefined, replacedId: status.id };
    default:
      return { draft: { text: status.account ? mentionText(status.account) : '' } };
  }
}

const toPictures = (urls: string[]) =>
  urls.filter(isPictureUrl).map((url) => ({ type: 'Image' as const, url, name: '' }));
