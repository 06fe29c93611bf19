import type { z } from 'zod';
import type { characterInput } from '@/contract/play';
import type { Db } from './db';
import { newId } from './newId';
import type { Character } from './plays';

interface Choice {
  characterId?: string | null;
  character?: z.output<typeof characterInput> | null;
}

/**
 * The character that a form chose or describes: a new one gets a record, owned by whoever sits on the seat.
 * Undefined when the form says nothing about it, null when it takes the character away.
 */
export function chosenCharacter(
  db: Db,
  { characterId, character }: Choice,
  ownerId: string | null,
): string | null | undefined {
  if (!character) return characterId;
  const created: Character = {
    id: newId(),
    name: character.name,
    avatarUrl: character.avatarUrl ?? null,
    ownerId,
  };
  db.characters.set(created.id, created);
  return created.id;
}
