import type { PlaySeat } from '@/contract/play';
import { changesOf } from '@/frame/write/changes';
import { seatFactsOf, seatValuesOf, type SeatFacts, type SeatValues } from './seatValues';

const ines = { id: 'c1', name: 'Ines', avatarUrl: 'https://files.example/ines.png', ownerId: 'owner' };
const seat: PlaySeat = {
  id: 's1',
  role: 'pl',
  position: 'HO1 Doctor',
  handoutKey: 'ho1',
  displayName: 'Sam',
  user: null,
  status: 'open',
  character: ines,
  result: 'survived',
  canEdit: false,
  isCreator: false,
  inviteExpiresAt: null,
};
const EDITOR = { userId: 'editor', canEdit: true };
const OWNER = { userId: 'owner', canEdit: false };

const inputOf = (changes: Partial<SeatValues>, editor = EDITOR, of = seat): SeatFacts => {
  const opened = seatValuesOf(of);
  return changesOf(seatFactsOf(of, opened, editor), seatFactsOf(of, { ...opened, ...changes }, editor));
};

test('only what was changed is sent, a handout with its key', () => {
  expect(inputOf({}, OWNER)).toEqual({});
  expect(inputOf({ name: ' ' })).toEqual({});
  expect(inputOf({ result: 'lost', role: 'ob' }, OWNER)).toEqual({ result: 'lost' });
  expect(inputOf({ result: '', role: 'ob', name: 'Samir' })).toEqual({ result: null, role: 'ob', displayName: 'Samir' });
  const typed = { position: 'the doctor', handoutKey: null };
  const without = { ...seat, position: null, handoutKey: null };
  expect(inputOf({ handout: typed }, OWNER, without)).toEqual({ handout: typed });
});

test.each<[string, Partial<SeatValues>, object]>([
  ['no character', { character: { kind: 'none' } }, { characterId: null }],
  ['a new one without a name', { character: { kind: 'new', name: ' ', avatarUrl: 'x' } }, { characterId: null }],
  [
    'a new one',
    { character: { kind: 'new', name: ' Ada ', avatarUrl: '' } },
    { character: { name: 'Ada', avatarUrl: null } },
  ],
])('%s takes the place of the old', (_, changes, expected) => {
  const { chosen, characterPatch } = inputOf({ portrait: '', ...changes }, OWNER);
  expect([chosen, characterPatch]).toEqual([expected, undefined]);
});

test('a portrait changes for its owner, or for an editor when nobody owns it', () => {
  const nobodys = { ...seat, character: { ...ines, ownerId: null } };
  expect(inputOf({ portrait: ' ' }, OWNER).characterPatch).toEqual({ avatarUrl: null });
  expect(inputOf({ portrait: '' }, EDITOR)).not.toHaveProperty('characterPatch');
  expect(inputOf({ portrait: '' }, EDITOR, nobodys).characterPatch).toEqual({ avatarUrl: null });
  expect(inputOf({ portrait: '' }, OWNER, nobodys)).not.toHaveProperty('characterPatch');
});
