import { mergedNames } from './mergedNames';

test.each([
  ['Lamp, Beacon', 'Lamp, Light , Beacon ', 'Lamp, Beacon, Tower', 'Lamp, Light, Beacon, Tower'],
  ['灯、塔', '灯台、塔', '灯、塔、光', '灯台、塔、光'],
  ['Lamp', 'Lamps ', 'Lamp, Beacon', 'Lamps, Beacon'],
  ['', 'Lamp', 'Beacon', 'Beacon, Lamp'],
  ['Lamp', '', 'Lamp, Beacon', 'Beacon'],
  ['Lamp; Light', 'Lamp; Light, ', 'Lamp; Light, Beacon', 'Lamp; Light, Beacon'],
])('other names: %s made %s, on %s', (opened, now, newest, both) => {
  expect(mergedNames(opened, now, newest)).toBe(both);
});
