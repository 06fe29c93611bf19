import * as SecureStore from 'expo-secure-store';
import { keyValueStorage } from './keyValueStorage';

test('a phone whose key has broken still keeps the session, and forgets it when asked', async () => {
  const { setItemAsync } = SecureStore;
  const write = jest.spyOn(SecureStore, 'setItemAsync');
  await keyValueStorage.setItem('session', 'old');
  write.mockImplementation(async (key, value, options) => {
    if (!options?.keychainService) throw new Error('Invalid key blob');
    return setItemAsync(key, value, options);
  });
  await keyValueStorage.setItem('session', 'new');
  expect([keyValueStorage.getNow('session'), await keyValueStorage.getItem('session')]).toEqual(['new', 'new']);

  write.mockRestore(); // with the next update
  await keyValueStorage.setItem('session', 'newest');
  expect(await keyValueStorage.getItem('session')).toBe('newest');
  await keyValueStorage.removeItem('session');
  expect(await keyValueStorage.getItem('session')).toBeNull();
});
