import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import '@/i18n/i18n';
import { PLAY_LIMITS } from '@/contract/limitRules';
import { CoPlayerField } from './CoPlayerField';
import { addName, type CoPlayerEntry } from './quickLogValues';

const mockSam = { _id: 'u1', nickName: 'Sam', avatarUrl: '', username: null };
jest.mock('../queries', () => ({ useRecentCoPlayers: () => [mockSam], usePersonSearch: () => [] }));

const allButOne = Array.from({ length: PLAY_LIMITS.coPlayers - 1 }).reduce<CoPlayerEntry[]>(
  (listed, _, index) => addName(listed, `Player ${index}`),
  [],
);

function Form() {
  const [coPlayers, setCoPlayers] = useState(allButOne);
  const [typed, setTyped] = useState('');
  return <CoPlayerField coPlayers={coPlayers} onChange={setCoPlayers} typed={typed} onType={setTyped} />;
}

test('the last place at a table is kept for the name that is being typed', async () => {
  await render(<Form />);
  const search = screen.getByPlaceholderText(/^Search users/);
  await fireEvent.changeText(search, 'Kim');
  expect(screen.queryByText('Sam')).toBeNull();
  await fireEvent.changeText(search, '');
  await fireEvent.press(screen.getByText('Sam'));
  expect(screen.queryByPlaceholderText(/^Search users/)).toBeNull();
});
