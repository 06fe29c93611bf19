/*
 * Builds three gifts, keyed by the code that redeems them. The order of the pendants matters: the
 * first three are left out, the fourth goes into two of the gifts, and the rest go into
 * FIRST-WINTER, the code that a banner from seedBanners hands out.
 */
import type { GiftItem } from '@/contract/gift';
import type { Pendant } from '@/contract/pendant';
import type { Gift } from '../data/gifts';
import type { Sample } from '../data/sample';

export function seedGifts(sample: Sample, pendants: Map<string, Pendant>): Map<string, Gift> {
  // Those that nobody begins with.
  const items = [...pendants.keys()].slice(3).map((itemId): GiftItem => ({ type: 'pendant', itemId }));
  const gifts: Gift[] = [
    {
      code: 'FIRST-WINTER',
      coverUrl: sample.picture('wide', 'winter'),
      message: 'Thank you for spending the long nights with us.',
      items: [...items.slice(1), { type: 'badge', itemId: null }],
      left: 500,
      receivedBy: new Set(),
    },
    { code: 'IVY', coverUrl: '', message: '', items: items.slice(0, 1), left: 500, receivedBy: new Set() },
    {
      code: 'TOO-LATE',
      coverUrl: '',
      message: 'All gone.',
      items: items.slice(0, 1),
      left: 0,
      receivedBy: new Set(),
    },
  ];
  return new Map(gifts.map((gift) => [gift.code, gift]));
}
