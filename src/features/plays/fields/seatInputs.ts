import type { CharacterInput, CharacterRef, CreatePlayInput } from '@/contract/play';
import type { ModHandout } from '@/contract/mod';

/** What somebody played: one of the scenario's handouts, or a position of their own wording. */
export interface HandoutValue {
  /** As the seat shows it. */
  position: string | null;
  handoutKey: string | null;
}

export const NO_HANDOUT: HandoutValue = { position: null, handoutKey: null };

/** "HO2 Reporter". */
export const handoutPosition = ({ key, name }: ModHandout) => `${key.toUpperCase()} ${name}`;

export type NewCharacter = { kind: 'new'; name: string; avatarUrl: string };

export type CharacterChoice = { kind: 'none' } | { kind: 'existing'; character: CharacterRef } | NewCharacter;

export const newCharacterInput = ({ name, avatarUrl }: Omit<NewCharacter, 'kind'>): CharacterInput => ({
  name: name.trim(),
  avatarUrl: avatarUrl.trim() || null,
});

/** A character without a name is none, whatever its portrait. */
export function characterInputOf(choice: CharacterChoice): Pick<CreatePlayInput, 'characterId' | 'character'> {
  if (choice.kind === 'existing') return { characterId: choice.character.id };
  return choice.kind === 'new' && choice.name.trim() ? { character: newCharacterInput(choice) } : {};
}
