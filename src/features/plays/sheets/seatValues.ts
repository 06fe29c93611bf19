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
  return (character.ownerId ? character.ownerId === editor.userId : editor.canEdit) ? character : null;
}

/** Players without the fields of the others send what stands there already. */
export function updateSeatInputOf(seat: PlaySeat, values: SeatValues, editor: SeatEditor): UpdateSeatInput {
  const name = values.name.trim();
  const painted = editablePortrait(seat, values.character, editor);
  return {
    seatId: seat.id,
    ...(editor.canEdit && { role: values.role }),
    ...(editor.canEdit && !seat.user && name && { displayName: name }),
    ...values.handout,
    result: values.result || null,
    ...characterPart(values.character),
    ...(painted && portraitPart(painted, values.portrait)),
  };
}

function characterPart(choice: CharacterChoice): Pick<UpdateSeatInput, 'characterId' | 'character'> {
  if (choice.kind === 'existing') return { characterId: choice.character.id };
  return choice.kind === 'new' && choice.name.trim() ? { character: newCharacterInput(choice) } : { characterId: null };
}

function portraitPart({ avatarUrl }: CharacterRef, text: string): Pick<UpdateSeatInput, 'characterPatch'> {
  const portrait = text.trim();
  return portrait === (avatarUrl ?? '') ? {} : { characterPatch: { avatarUrl: portrait || null } };
}
