import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Picture } from './Picture';

jest.mock('expo-image', () => ({ Image: require('react-native').View }));

test('the box takes its shape from a picture once, however Android shrinks it to the box after that', async () => {
  const picture = (name: string) => <Picture url={`https://files.example.com/${name}.jpg`} label="A map" />;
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
