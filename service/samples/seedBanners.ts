import type { ConfigBannerItem } from '@/contract/config';
import type { Sample } from '../data/sample';

/** What the home tab opens with, in the order in which it shows. */
export function seedBanners(sample: Sample, lighthouseId: string): ConfigBannerItem[] {
  const banner = (name: string) => sample.picture('banner', name);
  return [
    { priority: 10, imageUrl: banner('lighthouse-1'), action: 'link', link: `/scenario/${lighthouseId}` },
    { priority: 30, imageUrl: banner('gift'), action: 'gift', code: 'FIRST-WINTER' },
    { priority: 20, imageUrl: banner('systems'), action: 'jump', link: '/systems' },
    {
      priority: 5,
      imageUrl: banner('elsewhere'),
      action: 'link',
      link: 'https://events.example/winter-tables',
    },
    // Nothing to open: just a greeting.
    { priority: 1, imageUrl: banner('greeting') },
  ];
}
