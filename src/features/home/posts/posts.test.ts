import type { Rate } from '@/contract/rate';
import type { TopicListItem } from '@/contract/topic';
import { latestEntries } from './latestEntries';
import { reviewExcerpt } from './reviewExcerpt';

const markdown = (remark: string) =>
  reviewExcerpt({ remark, remarkType: 'markdown', richTextState: [], spoilerCount: 1 });

test.each([
  ['# Great\n\n**Read** [the log](https://a.example/x_y) _first_ > `now`', 'Great Read the log first now'],
  ['<p align="center">![map](https://a.example/map.png)</p>\n***', ''],
  ['Tense.<details><summary>The end</summary>The butler did it.</details>Play it.', 'Tense. Play it.'],
  ['2 &lt; 3 players', '2 < 3 players'],
])('the remark %j reads %j on one line', (remark, excerpt) => {
  expect(markdown(remark)).toBe(excerpt);
});

test('an old review keeps its folded parts to itself, and one reported as a spoiler says nothing', () => {
  const remark = {
    remark: '',
    remarkType: 'richtext' as const,
    richTextState: [
      { type: 'p', children: [{ text: 'Slow start,' }] },
      { type: 'details', summary: 'The end', children: [{ text: 'the butler' }] },
      { type: 'p', children: [{ text: 'strong end.' }] },
    ],
  };
  expect(reviewExcerpt({ ...remark, spoilerCount: 0 })).toBe('Slow start, strong end.');
  expect(reviewExcerpt({ ...remark, spoilerCount: 2 })).toBe('');
});

test('reviews and topics make one timeline of at most twelve, reviews first on a tie', () => {
  const written = <Kind>(name: string, minutes: number[]) =>
    minutes.map((minute) => ({ _id: `${name} ${minute}`, createdAt: new Date(minute * 60_000) }) as Kind);
  const entries = latestEntries(
    written<Rate>('rate', [9, 8, 7, 6, 5, 4, 3, 1]),
    written<TopicListItem>('topic', [10, 8, 7, 2, 1, 0]),
  );

  expect(entries.map(({ data }) => data._id).join(', ')).toBe(
    'topic 10, rate 9, rate 8, topic 8, rate 7, topic 7, rate 6, rate 5, rate 4, rate 3, topic 2, rate 1',
  );
});
