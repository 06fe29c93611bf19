import * as contract from './index';

test('the unit holds every domain once, by flat names and by namespace', () => {
  const { schemas, ...exports } = contract;
  const byName: Record<string, unknown> = exports;

  expect(Object.keys(schemas)).toHaveLength(26);
  for (const [name, namespace] of Object.entries(schemas)) {
    expect(byName[name]).toBe(namespace);
    expect(Object.entries(namespace).filter(([key, value]) => byName[key] !== value)).toEqual([]);
  }
});
