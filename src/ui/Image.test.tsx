import { onlineManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from './Image';

const mockAsked = jest.fn();
jest.mock('expo-image', () => {
  const { useEffect } = require('react');
  const { View } = require('react-native');
  return {
    Image(props: object) {
      useEffect(() => void mockAsked(), []);
      return <View {...props} />;
    },
  };
});

beforeEach(() => {
  jest.useFakeTimers();
  mockAsked.mockClear();
});
afterEach(() => {
  jest.useRealTimers();
  onlineManager.setOnline(true);
});

const picture = () => screen.getByLabelText('A cover');
const minutes = (count: number) => act(() => jest.advanceTimersByTimeAsync(count * 60_000));

test('a picture that failed to come is asked for until it is there, however long that takes', async () => {
  await render(<Image alt="A cover" source={{ uri: 'https://files.example.com/cover.jpg' }} />);
  for (let failure = 0; failure < 20; failure += 1) {
    await fireEvent(picture(), 'error', {});
    await minutes(1);
  }
  expect(mockAsked).toHaveBeenCalledTimes(21);

  await fireEvent(picture(), 'load', {});
  await minutes(10);
  expect(mockAsked).toHaveBeenCalledTimes(21);
});

test('it comes as soon as the line is back', async () => {
  onlineManager.setOnline(false);
  await render(<Image alt="A cover" source={{ uri: 'https://files.example.com/cover.jpg' }} />);
  for (let failure = 0; failure < 5; failure += 1) {
    await fireEvent(picture(), 'error', {});
    await minutes(1);
  }
  await fireEvent(picture(), 'error', {});
  mockAsked.mockClear();
  await act(() => onlineManager.setOnline(true));
  expect(mockAsked).toHaveBeenCalledTimes(1);
  await minutes(2);
  expect(mockAsked).toHaveBeenCalledTimes(1);
});

test('a row that shows another picture waits for it as if none had failed', async () => {
  const cover = (name: string) => (
    <Image alt="A cover" source={{ uri: `https://files.example.com/${name}.jpg` }} recyclingKey={name} />
  );
  await render(cover('one'));
  for (let failure = 0; failure < 3; failure += 1) {
    await fireEvent(picture(), 'error', {});
    await minutes(1);
  }
  await fireEvent(picture(), 'error', {});
  await screen.rerender(cover('two'));
  mockAsked.mockClear();
  await minutes(2);
  expect(mockAsked).not.toHaveBeenCalled();
  await fireEvent(picture(), 'error', {});
  await minutes(0.1);
  expect(mockAsked).toHaveBeenCalledTimes(1);
});
