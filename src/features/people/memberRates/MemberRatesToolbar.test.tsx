import { fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import '@/i18n/i18n';
import { OverlayRoot } from '@/ui/overlay/OverlayRoot';
import { memberRatesInput, useMemberRatesState } from './memberRatesState';
import { MemberRatesToolbar } from './MemberRatesToolbar';

const ask = jest.fn();

function Profile() {
  const [state, change] = useMemberRatesState();
  useEffect(() => ask(memberRatesInput('mira', state)), [state]);
  return <MemberRatesToolbar rateCount={3} state={state} onChange={change} />;
}

const draw = () =>
  render(
    <GestureHandlerRootView>
      <OverlayRoot>
        <Profile />
      </OverlayRoot>
    </GestureHandlerRootView>,
  );

test('what people choose over the reviews of a member is what the service is asked for', async () => {
  const { unmount } = await draw();
  const always = { userId: 'mira', pageSize: 20 };
  expect(ask).toHaveBeenLastCalledWith({
    ...always,
    sort: { rateAt: -1 },
    filter: { type: 0, remarkLength: { $gt: 1 } },
  });

  await fireEvent.press(screen.getByText('Most Fun'));
  await fireEvent.press(screen.getByLabelText('Filter'));
  await fireEvent.press(screen.getAllByText('Any')[0]!);
  await fireEvent.press(screen.getByText('Negative'));
  await fireEvent.press(screen.getByText('as Player'));
  const chosen = {
    ...always,
    sort: { 'declareCounts.happy': -1 },
    filter: { type: 0, rate: { $gte: 1, $lt: 4 }, view: 0 },
  };
  expect(ask).toHaveBeenLastCalledWith(chosen);

  const field = screen.getByPlaceholderText('Search by scenario', { includeHiddenElements: true });
  await fireEvent.changeText(field, ' lamp ');
  expect(ask).toHaveBeenLastCalledWith(chosen);
  await fireEvent(field, 'submitEditing');
  expect(ask).toHaveBeenLastCalledWith({ ...chosen, modKeyword: 'lamp' });

  // Another order takes the word along that still stands in the field with the keyboard.
  await fireEvent.changeText(field, 'fog');
  await fireEvent.press(screen.getByText('Longest', { includeHiddenElements: true }));
  expect(ask).toHaveBeenLastCalledWith({ ...chosen, sort: { remarkLength: -1 }, modKeyword: 'fog' });
  await fireEvent.press(screen.getByText('Most Fun', { includeHiddenElements: true }));

  // The next profile is sorted and filtered alike, but nobody looks for the same scenario there.
  await unmount();
  await draw();
  expect(ask).toHaveBeenLastCalledWith(chosen);
});
