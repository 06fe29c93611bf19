import {
  characterDetailSchema,
  myCharactersOutput,
  playCharacterIdInput,
  updateCharacterInput,
} from '@/contract/play';
import { characterDetailView } from '../views/play';
import { given } from './given';
import { allow, found } from './refuse';
import { publicProcedure, userProcedure } from './trpc';

export const characterProcedures = {
  myCharacters: userProcedure
    .output(myCharactersOutput)
    .query(({ ctx: { db, viewer } }) =>
      [...db.characters.values()].filter(({ ownerId }) => ownerId === viewer._id).reverse(),
    ),

  character: publicProcedure
    .input(playCharacterIdInput)
    .output(characterDetailSchema)
    .query(({ ctx, input }) => {
      const character = found(ctx.db.characters.get(input.id), 'This character does not exist.');
      return characterDetailView(ctx, character);
    }),

  updateCharacter: userProcedure
    .input(updateCharacterInput)
    .output(characterDetailSchema)
    .mutation(({ ctx, input }) => {
      const { db, viewer } = ctx;
      const character = found(db.characters.get(input.id), 'This character does not exist.');
      allow(character.ownerId === viewer._id, 'This character belongs to somebody else.');
      Object.assign(character, given({ name: input.name, avatarUrl: input.avatarUrl }));
      return characterDetailView(ctx, character);
    }),
};
