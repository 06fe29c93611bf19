import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState, type RefObject } from 'react';
import type { TextInputProps } from 'react-native';
import '@/i18n/i18n';
import type { CharacterRef } from '@/contract/play';
import { CharacterField } from './CharacterField';
import type { CharacterChoice } from './seatInputs';

const mockOpened: (string | undefined)[] = [];
jest.mock('@/platform/openKeyboard', () => ({
  openKeyboard: ({ current }: RefObject<{ props: TextInputProps }>) => mockOpened.push(current.props.placeholder),
}));
jest.mock('@/ui/useImagePick', () => ({ useImagePick: () => ({ isUploading: false }) }));

function Form({ characters }: { characters: CharacterRef[] }) {
  const [value, setValue] = useState<CharacterChoice>({ kind: 'none' });
  return <CharacterField characters={characters} value={value} onChange={setValue} />;
}

test('what is typed after asking for a new character is its name', async () => {
  const { rerender } = await render(<Form key="first" characters={[]} />);
  expect(screen.getByPlaceholderText('Character name')).toBeOnTheScreen();
  expect(mockOpened).toEqual([]);

  await rerender(<Form key="known" characters={[{ id: '1', name: 'Old Tom', avatarUrl: null, ownerId: null }]} />);
  await fireEvent.press(screen.getByText('+ New character'));
  expect(mockOpened).toEqual(['Character name']);
});
