/*
 * Turns a fixed table of shortcodes and categories into enabled emojis, numbered in table order,
 * so a row put in the middle shifts the numbers after it.
 */
import type { CustomEmoji } from '@/contract/emoji';
import type { Sample } from '../data/sample';

const SHORTCODES: Record<string, string | null> = {
  d20: 'dice',
  natural_one: 'dice',
  critical: 'dice',
  keeper: 'table',
  san_loss: 'table',
  lantern: null,
  tea: null,
};

export function seedEmojis(sample: Sample): CustomEmoji[] {
  return Object.entries(SHORTCODES).map(([shortcode, category], index) => ({
    id: sample.id(index + 1),
    shortcode,
    url: sample.picture('avatar', shortcode),
    category,
    disabled: false,
  }));
}
