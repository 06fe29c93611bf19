import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { DeviceEventEmitter, Text, TextInput } from 'react-native';
import { GestureHandlerRootView, GestureStateManager } from 'react-native-gesture-handler';
import '@/i18n/i18n';
import { ContentSheet } from './ContentSheet';
import { OptionSheet } from './OptionSheet';
import { OverlayRoot } from './OverlayRoot';
import { confirm, type Question } from './confirm';
import { closesSheet } from './useSwipeToClose';

const pressBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));
const isShown = (text: string) => screen.queryByText(text, { includeHiddenElements: true }) !== null;
const isReachable = (text: string) => screen.queryByText(text) !== null;
const gone = (text: string) => waitFor(() => expect(isShown(text)).toBe(false));

async function ask(question: Question) {
  let answer: Promise<boolean> | undefined;
  await act(() => {
    answer = confirm(question);
  });
  return { answer };
}

const draw = (content: React.ReactNode) =>
  render(
    <GestureHandlerRootView>
      <OverlayRoot>{content}</OverlayRoot>
    </GestureHandlerRootView>,
  );

test('a chosen option runs once its sheet has gone, and closing without a choice runs nothing', async () => {
  const onDelete = jest.fn(() => expect(isShown('Share')).toBe(false));
  function Menu() {
    const [isOpen, setOpen] = useState(false);
    return (
      <>
        <Text onPress={() => setOpen(true)}>Open</Text>
        <OptionSheet
          visible={isOpen}
          onClose={() => setOpen(false)}
          options={[
            { key: 'share', label: 'Share', disabled: true, onPress: onDelete },
            { key: 'delete', label: 'Delete', onPress: onDelete },
          ]}
        />
      </>
    );
  }
  await draw(<Menu />);
  await fireEvent.press(screen.getByText('Open'));
  await fireEvent.press(screen.getByText('Share'));
  await fireEvent.press(screen.getByText('Cancel'));
  await gone('Share');
  expect(onDelete).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByText('Open'));
  await fireEvent.press(screen.getByText('Delete'));
  await gone('Share');
  expect(onDelete).toHaveBeenCalledTimes(1);
});

test('the back button closes the topmost sheet only, whichever was drawn first', async () => {
  function Sheets() {
    const [open, setOpen] = useState(['lower', 'upper']);
    const sheet = (name: string) => (
      <ContentSheet
        visible={open.includes(name)}
        onClose={() => setOpen(open.filter((other) => other !== name))}
        title={name}
      >
        {name === 'lower' && sheet('upper')}
      </ContentSheet>
    );
    return sheet('lower');
  }
  await draw(<Sheets />);
  const { answer } = await ask({ title: 'Sure?' });
  expect(['Sure?', 'upper', 'lower'].map(isReachable)).toEqual([true, false, false]);

  await pressBack();
  await gone('Sure?');
  await expect(answer).resolves.toBe(false);
  expect(['upper', 'lower'].map(isShown)).toEqual([true, true]);
  await pressBack();
  await gone('upper');
  expect(isReachable('lower')).toBe(true);
  await pressBack();
  await gone('lower');
});

test('questions wait for each other, and a double tap asks once', async () => {
  await draw(null);
  const first = await ask({ title: 'First?' });
  await expect((await ask({ title: 'First?' })).answer).resolves.toBe(false);
  const second = await ask({ title: 'Second?', confirmLabel: 'Go' });
  expect(['First?', 'Second?'].map(isShown)).toEqual([true, false]);
  await fireEvent.press(screen.getByText('Cancel'));
  await gone('First?');
  await fireEvent.press(await screen.findByText('Go'));
  await gone('Second?');
  await expect(Promise.all([first.answer, second.answer])).resolves.toEqual([false, true]);
});

test.each([
  ['a quick flick', { translationX: 15, translationY: 0, velocityX: 900 }, true],
  ['a slow, long swipe', { translationX: 61, translationY: 119, velocityX: 0 }, true],
  ['a slow, short one', { translationX: 50, translationY: 0, velocityX: 300 }, false],
  ['one that drifts away', { translationX: 70, translationY: -130, velocityX: 900 }, false],
  ['one that went back to the left', { translationX: -80, translationY: 0, velocityX: -900 }, false],
])('%s to the right: closes %#', (_name, swipe, closes) => {
  expect(closesSheet(swipe)).toBe(closes);
});

test('a finger that moves the caret does not swipe the sheet away with what was typed', async () => {
  const fail = jest.spyOn(GestureStateManager, 'fail').mockImplementation(() => undefined);
  await draw(
    <ContentSheet visible onClose={jest.fn()} title="Report">
      <TextInput aria-label="Details" />
    </ContentSheet>,
  );
  const touch = (target: unknown) => fireEvent(screen.getByLabelText('Details'), 'touchStart', { target });
  const field = {};
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(field as never);
  await touch({});
  expect(fail).not.toHaveBeenCalled();
  await touch(field);
  expect(fail).toHaveBeenCalledTimes(1);
});
