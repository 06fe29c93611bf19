import { mentionMarkdown } from '@/richtext/mentionMarkdown';
import type { Rate } from '../data/rates';
import type { Sample } from '../data/sample';
import type { User } from '../data/users';

/**
 * The reviews that people find first, by the nickname of who wrote them: between them, all that a review can
 * hold.
 */
export function lighthouseReviews(sample: Sample, mentioned: User): Record<string, Partial<Rate>> {
  return {
    Fern: {
      rate: 10,
      view: 1,
      tags: ['great_atmosphere', 'strong_ending', 'easy_to_run', 'clear_layout', 'content_warning'],
      playDuration: '6to12h',
      playMode: 'voice',
      difficulty: 2,
      remark: `I have run **The Lighthouse** four times now, for four very different tables, and it has not once gone the same way.

## What works

- The storm is a clock that everybody can see.
- Each handout answers one question and asks *two*.
- There is [a soundtrack](https://example.com/soundtrack) that fits in one evening.

> "You may leave whenever you like," said the keeper. Nobody did.

![The island from the ferry](${sample.picture('wide', 'island')})

<details><summary>How our third table ended</summary>

They put the lamp out themselves, sat down on the stairs, and waited for the thing that had been following the light.

</details>

Thanks to ${mentionMarkdown(mentioned)}who lent me the bell. If you run it, let the players find the logbook **before** dinner.`,
    },
    山月: {
      rate: 9,
      view: 1,
      tags: ['solid_clues', 'great_npcs', 'needs_gm_work'],
      playDuration: '12to24h',
      playMode: 'text',
      difficulty: 3,
      isTranslated: true,
      remark:
        '每条线索都有去处，没有人卡关。\n\n客栈老板是我们今年遇到的最好的角色。请提前准备地图，一定用得上。\n\n<details><summary>关于守塔人</summary>\n\n守塔人从第一幕起就已经死了。\n\n</details>',
    },
    ほたる: {
      rate: 9,
      tags: ['moving', 'great_pc_bonds'],
      playDuration: '3to6h',
      playMode: 'voice',
      difficulty: 1,
      remark: '最後の一時間は、卓の全員が息をのんでいました。\n\n灯台守は、最初の場面からもう死んでいます。',
      isFolded: true,
    },
    달토끼: {
      rate: 8,
      tags: ['beginner_friendly'],
      playMode: 'offline',
      remark: '입문용으로 부드럽지만 송곳니는 살아 있다. 세 명이 가장 알맞다.',
    },
    燈火闌珊: {
      rate: 7,
      remarkType: 'richtext',
      remark: '點子很好，可惜還差一點火候。手札值得列印出來。',
      richTextState: [
        { type: 'h2', children: [{ text: '簡短的感想' }] },
        { type: 'p', children: [{ text: '點子很好，可惜還差一點火候。' }] },
        { type: 'p', children: [{ text: '手札值得列印出來。', bold: true }] },
      ],
    },
    Marlow: {
      rate: 3,
      tags: ['railroaded'],
      isAnonymous: true,
      remark: 'Whatever we did, the ending stayed the same.',
    },
    moth: { rate: 10, remark: '💡' },
    Rook: { rate: 8 },
    Wren: {
      rate: 0,
      view: 2,
      remark: 'I only watched, so no score from me. The goose deserves a scenario of its own.',
    },
  };
}
