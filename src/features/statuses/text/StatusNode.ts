/** A piece of a post's text. */
export type StatusNode = { kind: 'text'; text: string } | StatusLink;

export interface StatusLink {
  kind: 'link';
  text: string;
  /** A hashtag and a mention lead by their text, whatever address comes with them. */
  role: 'hashtag' | 'mention' | 'url';
  /** Empty where the text is all there is. */
  href: string;
}
