import type { ModHandout } from '@/contract/mod';
import { nextHandoutKey } from '../model/scenarioMerges';
import { moveTo, removeAt } from './listEdits';

const named = (...keys: string[]): ModHandout[] => keys.map((key) => ({ key, name: '' }));

test('handouts keep their keys on the move, and a new one takes none that was there before', () => {
  const list = named('ho1', 'ho2', 'ho3');
  expect(moveTo(2, 0)(list)).toEqual(named('ho3', 'ho1', 'ho2'));
  expect(moveTo(0, 1)(list)).toEqual(named('ho2', 'ho1', 'ho3'));
  expect(nextHandoutKey(removeAt(1)(list))).toBe('ho4');
  expect(nextHandoutKey(named('a', 'b'))).toBe('ho3');
  expect(nextHandoutKey([])).toBe('ho1');
});
