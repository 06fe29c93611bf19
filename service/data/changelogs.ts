import type { ChangelogItemInput } from '@/contract/changelog';

export interface ChangelogRecord {
  id: string;
  items: ChangelogItemInput[];
  publishedAt: Date | null;
  /** The post that announced it. */
  statusId: string | null;
  createdAt: Date;
}
