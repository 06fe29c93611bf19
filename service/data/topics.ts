export interface Topic {
  _id: string;
  authorId: string;
  title: string;
  /** Markdown. */
  content: string;
  contentType: string;
  isSpoiler: boolean;
  isNSFW: boolean;
  isHighlight: boolean;
  readCount: number;
  createdAt: Date;
  /** The scenarios it is about. */
  modIds: string[];
}

export type Topics = Map<string, Topic>;
