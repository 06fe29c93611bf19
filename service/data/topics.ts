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

export const createTopic = (given: Pick<Topic, '_id' | 'authorId' | 'title' | 'content'> & Partial<Topic>): Topic => ({
  contentType: 'markdown',
  isSpoiler: false,
  isNSFW: false,
  isHighlight: false,
  readCount: 0,
  createdAt: new Date(),
  modIds: [],
  ...given,
});

export type Topics = Map<string, Topic>;
