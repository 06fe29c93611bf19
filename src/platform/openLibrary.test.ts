import { launchImageLibraryAsync } from 'expo-image-picker';
import { AppState } from 'react-native';
import { openLibrary } from './openLibrary';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
const launch = jest.mocked(launchImageLibraryAsync);

test('of quick taps the first opens the pictures, and one without an answer keeps nobody from the next', async () => {
  const chosen = { canceled: false as const, assets: [{ uri: 'file:///map.png', width: 1, height: 1 }] };
  launch.mockResolvedValueOnce(chosen);
  const taps = [openLibrary({}), openLibrary({}), openLibrary({})];
  expect(launch).toHaveBeenCalledTimes(1);
  await expect(Promise.all(taps)).resolves.toEqual([chosen, { assets: null }, { assets: null }]);

  launch.mockReturnValue(new Promise(() => {}));
  void openLibrary({});
  const [, tellAppState] = jest.mocked(AppState.addEventListener).mock.lastCall!;
  tellAppState('background');
  void openLibrary({});
  expect(launch).toHaveBeenCalledTimes(3);
});
