import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import '@/i18n/i18n';
import { Picture } from './Picture';

jest.mock('expo-image', () => ({ Image: require('react-native').View }));

const picture = (name: string) => <Picture url={`https://files.example.com/${name}.jpg`} label="A map" />;

test('the box takes its shape from a picture once, however Android shrinks it to the box after that', async () => {
  const load = (width: number, height: number) =>
    fireEvent(screen.getByLabelText('A map'), 'load', { source: { width, height } });
  const shape = () => StyleSheet.flatten(screen.getByLabelText('A map').parent!.props.style).aspectRatio;

  await render(picture('map'));
  await load(1200, 800);
  expect(shape()).toBe(1.5);
  await load(1169, 780);
  expect(shape()).toBe(1.5);

  await screen.rerender(picture('other'));
  await load(1200, 1200);
  expect(shape()).toBe(1);
});

test('where one picture didn’t come, the next one gets its own try', async () => {
  await render(picture('map'));
  await fireEvent(screen.getByLabelText('A map'), 'error');
  await screen.rerender(picture('other'));
  expect(screen.queryByText('Retry')).toBeNull();
  await screen.rerender(picture('map'));
  await fireEvent.press(screen.getByText('Retry'));
  expect(screen.getByLabelText('A map')).toBeTruthy();
});
