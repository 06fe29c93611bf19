import type { GiftItem } from '@/contract/gift';

export interface Gift {
  code: string;
  coverUrl: string;
  message: string;
  items: GiftItem[];
  /** How many more members can have it. */
  left: number;
  receivedBy: Set<string>;
}
