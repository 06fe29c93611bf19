import { createPlayInput, type PlayUser } from '@/contract/play';
import { addName, createPlayInputOf, initialValues, isLogComplete, toggleUser, withScenario } from './quickLogValues';

const scenario = { _id: 'm1', title: 'The Lighthouse', coverUrl: '', handouts: [{ key: 'ho1', name: 'Doctor' }] };
const mira: PlayUser = { _id: 'u1', nickName: 'Mira', avatarUrl: '', username: null };

test('a player sends handout and character, a game master keeps them in the form', () => {
  const values = {
    ...initialValues(scenario),
    handout: { position: 'HO1 Doctor', handoutKey: 'ho1' },
    character: { kind: 'new' as const, name: ' Ada ', avatarUrl: ' ' },
    date: { date: '2025-11-20', precision: 'year' as const },
    hours: '1.5',
    coPlayers: addName(toggleUser([], mira), 'Jo'),
  };
  const common = {
    modId: 'm1',
    playedAt: '2025-07-01T12:00:00.000Z',
    datePrecision: 'year',
    durationMinutes: 90,
    coPlayers: [
      { userId: 'u1', role: 'pl' },
      { displayName: 'Jo', role: 'pl' },
    ],
  };
  const asPlayer = createPlayInputOf(values);
  expect(asPlayer).toMatchObject({
    ...common,
    handoutKey: 'ho1',
    position: 'HO1 Doctor',
    character: { name: 'Ada', avatarUrl: null },
  });
  const asKeeper = createPlayInputOf({ ...values, role: 'kp' });
  expect(asKeeper).toMatchObject(common);
  for (const field of ['handoutKey', 'position', 'character']) expect(asKeeper).not.toHaveProperty(field);
  expect(createPlayInput.safeParse(asPlayer).success && createPlayInput.safeParse(asKeeper).success).toBe(true);
});

test('a handout leaves with its scenario', () => {
  const typed = { ...initialValues(), handout: { position: 'the doctor', handoutKey: null } };
  const chosen = withScenario(typed, { kind: 'site', scenario });
  expect(chosen.handout.position).toBe('the doctor');
  expect(withScenario(chosen, null).handout.position).toBeNull();

  const named = { ...typed, scenario: { kind: 'name' as const, name: 'Hom', system: '' } };
  expect(withScenario(named, { kind: 'name', name: 'Home', system: '' }).handout.position).toBe('the doctor');
  expect(withScenario(named, { kind: 'site', scenario }).handout.position).toBeNull();
});

test('a log needs a scenario with a name, nothing else', () => {
  expect(isLogComplete(initialValues())).toBe(false);
  expect(isLogComplete(initialValues(scenario))).toBe(true);
  expect(isLogComplete({ ...initialValues(), scenario: { kind: 'name', name: '  ', system: 'CoC' } })).toBe(false);
});

test.each([
  [' Kim ', 1, ['Mira', 'Kim']],
  ['mira', 1, ['Mira']],
  ['  ', 1, ['Mira']],
  ['Kim', 20, Array(20).fill('Mira')],
])('“%s”, typed with %i on the list, is saved as one more unless that is nobody new', (typedName, count, expected) => {
  const coPlayers = Array(count).fill(toggleUser([], mira)[0]);
  const sent = createPlayInputOf({ ...initialValues(scenario), coPlayers, typedName }).coPlayers;
  expect(sent?.map(({ userId, displayName }) => (userId ? 'Mira' : displayName))).toEqual(expected);
});

test('a member is on the list once, a name as often as it was added', () => {
  const twoJos = addName(addName(toggleUser([], mira), 'Jo'), 'Jo');
  expect(new Set(twoJos.map(({ key }) => key)).size).toBe(3);
  expect(toggleUser(twoJos, mira).map(({ displayName }) => displayName)).toEqual(['Jo', 'Jo']);
});
