import i18n from '@/i18n/i18n';
import { recruitCardModel } from './recruitCardModel';
import { recruitCopy } from './recruitCopy';
import { initialRecruitFields, scenarioPictures } from './recruitFacts';
import type { RecruitFields } from './recruitFields';
import { recruitText, scenarioHashtag } from './recruitText';
import { xWeightedLength } from './xWeightedLength';

const t = i18n.getFixedT('en', 'scenario');
const copy = recruitCopy(t);
const facts = { id: 'a1b2c3d4e5f6', title: 'Night Train', systemId: 'coc', systemName: 'CoC 7th', pictures: ['cover', 'map'] };
const scenario = {
  playerNumber: [3, 4] as [number | null, number | null],
  tags: ['海', '恐怖', '短团', '英国'],
  tagNames: { 海: { en: 'Sea' }, 恐怖: { en: '' } },
};
const start = initialRecruitFields(scenario, 'en', t);

test('the post names what is known, line by line', () => {
  const fields = { ...start, dates: ['Sat 12/13, 9 PM', ''], duration: 'about 4 hours' };
  expect(recruitText(fields, facts, copy)).toBe(
    [
      '【CoC 7th Players wanted】',
      '「Night Train」',
      '',
      'When: Sat 12/13, 9 PM',
      'Format: Voice · about 4 hours',
      'Players: 3–4 players',
      'Tools: Discord',
      'Reply or DM to join',
      '',
      '#TRPG #LFG #CallofCthulhu #NightTrain #orvanel',
    ].join('\n'),
  );
  const bare: RecruitFields = { ...start, role: 'kp', players: '', tools: '', contact: '' };
  expect(recruitText(bare, { ...facts, systemId: 'dnd', title: '1984!' }, copy)).toBe(
    '【CoC 7th GM wanted】\n「1984!」\n\nFormat: Voice\n\n#TRPG #LFG #LFGM #orvanel',
  );
});

test.each([
  [[null, null], ''],
  [[0, 0], ''],
  [[4, 4], '4 players'],
  [[null, 6], '6 players'],
  [[2, null], '2 players'],
] as const)('%j players wanted read "%s"', ([least, most], players) => {
  expect(initialRecruitFields({ ...scenario, playerNumber: [least, most] }, 'en', t).players).toBe(players);
});

test('a new poster has the first three tags, by name where they have one', () => {
  expect(start.tags).toEqual(['Sea', '恐怖', '短团']);
});

test('the card shows the chosen picture, else the first, else none', () => {
  const shown = (fields: Partial<RecruitFields>, pictures = facts.pictures) =>
    recruitCardModel({ ...start, ...fields }, { ...facts, pictures }, copy).coverUrl;
  expect([shown({ picture: 1 }), shown({ picture: 7 }), shown({ useCover: false }), shown({}, [])]).toEqual([
    'map',
    'cover',
    null,
    null,
  ]);
  expect(scenarioPictures({ coverUrl: 'cover', imageUrls: ['map', '', 'cover'] })).toEqual(facts.pictures);
});

test('who looks for a keeper tells who is there already', () => {
  const { recruit, labels, serial } = recruitCardModel({ ...start, role: 'kp' }, facts, copy);
  expect([recruit, labels.players, serial]).toEqual(['Keeper wanted', 'Party', 'No.B2C3D4E5F6']);
});

test.each([
  ['Night Train: Part 2', '#NightTrainPart2'],
  ['青灯夜话！', '#青灯夜话'],
  ['snake_case 🐍', '#snake_case'],
  ['1984', ''],
])('the hashtag of "%s" is "%s"', (title, hashtag) => {
  expect(scenarioHashtag(title)).toBe(hashtag);
});

test.each([
  ['', 0],
  ['abc', 3],
  ['灯塔', 4],
  ['🎲', 2],
  ['—…', 3],
  ['https://www.orvanel.example/a/very/long/path?with=more a', 25],
  ['HTTPS://a.example', 17],
  ['http:// a', 9],
])('X counts "%s" as %i', (text, length) => {
  expect(xWeightedLength(text)).toBe(length);
});
