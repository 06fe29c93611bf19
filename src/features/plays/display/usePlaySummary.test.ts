import { renderHook } from '@testing-library/react-native';
import type { PlayCard } from '@/contract/play';
import { seatName } from './playVocabulary';
import { othersAt, usePlaySummary } from './usePlaySummary';

const named = (role: 'kp' | 'pl', displayName: string) => ({ role, user: null, displayName });
const members = [named('pl', 'Mira'), named('kp', 'Sam'), named('kp', 'Kim')];
const play = {
  members,
  seat: { ...members[0]!, position: 'HO1 Doctor', character: { name: 'Ines' } },
  systemName: '',
  lastPlayedAt: '2026-03-15T12:00:00.000Z',
  lastDatePrecision: null,
  sessionCount: 1,
} as unknown as PlayCard;

test('a play in a list is told from the seat that the list is about', async () => {
  const { result } = await renderHook(usePlaySummary);
  expect(result.current(play)).toEqual(['PL · HO1 Doctor · Ines · KP Sam', 'Mar 2026 · 1 session']);
  const asKeeper = { ...play, seat: { ...members[1], position: null, character: null } } as unknown as PlayCard;
  expect(result.current({ ...asKeeper, lastPlayedAt: null, sessionCount: 0 })).toEqual(['KP', '0 sessions']);
  expect(othersAt(asKeeper).map(({ displayName }) => displayName)).toEqual(['Mira', 'Kim']);
  expect(othersAt({ members, seat: null })).toHaveLength(3);
});

test('a name in Hebrew letters turns no line around', () => {
  expect(seatName(named('pl', 'סם'))).toBe('\u200eסם\u200e');
});
