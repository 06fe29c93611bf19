import type { CharacterRef, PlaySeat, PlaySeatRole, UpdateSeatInput } from '@/contract/play';
import { newCharacterInput, type CharacterChoice, type HandoutValue } from '../fields/seatInputs';

export interface SeatValues {
  role: PlaySeatRole;
  /** Of a seat without an account. */
  name: string;
  handout: HandoutValue;
  result: string;
  character: CharacterChoice;
  /** Of the character that the seat has, for those who may change it. */
  portrait: string;
}

export function seatValuesOf(seat: PlaySeat): SeatValues {
  const { role, displayName, position, handoutKey, result, character } = seat;
  return {
    role,
    name: displayName ?? '',
    handout: { position, handoutKey },
    result: result ?? '',
    character: character ? { kind: 'existing', character } : { kind: 'none' },
    portrait: character?.avatarUrl ?? '',
  };
}

export interface SeatEditor {
  userId: string | undefined;
  /** Edits the whole play, not just their own seat. */
  canEdit: boolean;
}

/** The seat's character while its portrait is open to change: a character's looks are up to whoever owns it. */
export function editablePortrait({ character }: PlaySeat, choice: CharacterChoice, editor: SeatEditor) {
  if (!character || choice.kind !== 'existing' || choice.character.id !== character.id) return null;
  return isLookEditable(character, editor) ? character : null;
}

export const isLookEditable = ({ ownerId }: CharacterRef, editor: SeatEditor) =>
  ownerId ? ownerId === editor.userId : editor.canEdit;

type ChosenCharacter = Pick<UpdateSeatInput, 'characterId' | 'character'>;

/** What goes together is one fact: the key of a handout and what the seat calls it, a character that exists or a new one. */
export type SeatFacts = Omit<UpdateSeatInput, 'seatId' | keyof HandoutValue | keyof ChosenCharacter> & {
  handout?: HandoutValue;
  chosen?: ChosenCharacter;
};

/** What a seat is sent as, as far as its editor may change it. */
export function seatFactsOf(seat: PlaySeat, values: SeatValues, editor: SeatEditor): SeatFacts {
  const name = values.name.trim();
  const painted = editablePortrait(seat, values.character, editor);
  return {
    ...(editor.canEdit && { role: values.role }),
    ...(editor.canEdit && !seat.user && name && { displayName: name }),
    handout: values.handout,
    result: values.result || null,
    chosen: chosenCharacter(values.character),
    ...(painted && portraitPart(painted, values.portrait)),
  };
}

function chosenCharacter(choice: CharacterChoice): ChosenCharacter {
  if (choice.kind === 'existing') return { characterId: choice.character.id };
  return choice.kind === 'new' && choice.name.trim() ? { character: newCharacterInput(choice) } : { characterId: null };
}

function portraitPart({ avatarUrl }: CharacterRef, text: string): Pick<UpdateSeatInput, 'characterPatch'> {
  const portrait = text.trim();
  return portrait === (avatarUrl ?? '') ? {} : { characterPatch: { avatarUrl: portrait || null } };
}
