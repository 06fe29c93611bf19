/*
 * Checks the theme store against real storage calls and a faked device colour scheme. The tests
 * share one store and run in order: the second expects the light theme left by the first, and the
 * third expects the "system" mode left by the second. Device changes are played back to the
 * listeners that the spy recorded.
 */
import { Appearance } from 'react-native';
import { storage } from '@/platform/storage';
import { useThemeStore } from './themeStore';

const device = jest.spyOn(Appearance, 'getColorScheme').mockReturnValue('light');
const events = jest.spyOn(Appearance, 'addChangeListener');
const state = () => useThemeStore.getState();

function turnDevice(colorScheme: 'light' | 'dark') {
  device.mockReturnValue(colorScheme);
  // Listeners exist only once `initialize` has run, so the first test must come before any call
  // here.
  events.mock.calls.forEach(([listener]) => listener({ colorScheme }));
}

test('a choice made while the stored one is still being read stays', async () => {
  await storage.setTheme('dark');
  state().initialize();
  await state().setMode('light');
  expect(state()).toMatchObject({ mode: 'light', resolvedTheme: 'light', isInitialized: true });
  await expect(storage.getTheme()).resolves.toBe('light');
});

test('only "system" follows the device', async () => {
  turnDevice('dark');
  expect(state().resolvedTheme).toBe('light');
  await state().setMode('system');
  expect(state().resolvedTheme).toBe('dark');
  turnDevice('light');
  expect(state().resolvedTheme).toBe('light');
});

test('a choice that could not be stored is not shown', async () => {
  jest.spyOn(storage, 'setTheme').mockRejectedValueOnce(new Error('full'));
  await expect(state().setMode('dark')).rejects.toThrow('full');
  expect(state()).toMatchObject({ mode: 'system', resolvedTheme: 'light' });
});
