import AtSign from 'lucide-react-native/icons/at-sign';
import Bold from 'lucide-react-native/icons/bold';
import ChevronsDownUp from 'lucide-react-native/icons/chevrons-down-up';
import Heading2 from 'lucide-react-native/icons/heading-2';
import Italic from 'lucide-react-native/icons/italic';
import Link from 'lucide-react-native/icons/link';
import List from 'lucide-react-native/icons/list';
import ListOrdered from 'lucide-react-native/icons/list-ordered';
import Quote from 'lucide-react-native/icons/quote';
import Strikethrough from 'lucide-react-native/icons/strikethrough';
import Underline from 'lucide-react-native/icons/underline';
import type { TFunction } from 'i18next';
import { detailsBlock } from './blockEdits';
import type { EDITOR_NAMESPACE } from './editorTexts';
import { linkEdit, wrapSelection } from './inlineEdits';
import { startMention } from './mentionEdits';
import { prefixLines } from './prefixLines';

const decorated = (line: string) => wrapSelection(`<span style="text-decoration: ${line}">`, '</span>');

/** In the order of the toolbar. The key is that of the label too. */
export const editorTools = (t: TFunction<typeof EDITOR_NAMESPACE>) => [
  { key: 'heading', Icon: Heading2, edit: prefixLines(() => '## ', /^#{1,6} /) },
  { key: 'bold', Icon: Bold, edit: wrapSelection('**', '**') },
  { key: 'details', Icon: ChevronsDownUp, edit: detailsBlock(t('details_summary')) },
  { key: 'italic', Icon: Italic, edit: wrapSelection('*', '*') },
  { key: 'strikethrough', Icon: Strikethrough, edit: decorated('line-through') },
  { key: 'link', Icon: Link, edit: linkEdit(t('link_text')) },
  { key: 'mention', Icon: AtSign, edit: startMention },
  { key: 'underline', Icon: Underline, edit: decorated('underline') },
  { key: 'quote', Icon: Quote, edit: prefixLines(() => '> ', /^> ?/) },
  { key: 'bulleted', Icon: List, edit: prefixLines(() => '- ', /^[-*+] /) },
  { key: 'numbered', Icon: ListOrdered, edit: prefixLines((index) => `${index + 1}. `, /^\d+[.)] /) },
] as const;
