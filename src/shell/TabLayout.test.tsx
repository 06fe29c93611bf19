import { fireEvent, screen } from '@testing-library/react-native';
import { renderRouter } from 'expo-router/testing-library';
import { Text } from 'react-native';
import i18n from '@/i18n/i18n';
import { useTabScrollToTop } from '@/ui/lists/useTabScrollToTop';
import { TabLayout } from './TabLayout';

test('a press of its tab takes a screen back to the top, also when it comes from another tab', async () => {
  await i18n.changeLanguage('en');
  const scrollTo = jest.fn();
  const ref = { current: { scrollTo } };
  function Plaza() {
    useTabScrollToTop(ref);
    return <Text>Plaza screen</Text>;
  }
  await renderRouter({ _layout: TabLayout, index: () => null, scenario: () => null, plaza: Plaza, profile: () => null });
  const press = (tab: string) => fireEvent.press(screen.getByRole('button', { name: tab }));

  await press('Plaza');
  expect(screen).toHavePathname('/plaza');
  expect(scrollTo).not.toHaveBeenCalled(); // it has only just been mounted
  await press('Plaza');
  expect(scrollTo).toHaveBeenLastCalledWith({ y: 0, animated: true });
  await press('Explore');
  expect(scrollTo).toHaveBeenCalledTimes(1);
  await press('Plaza');
  expect(scrollTo).toHaveBeenCalledTimes(2);
});
