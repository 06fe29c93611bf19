import { customEmojiListOutputSchema } from '@/contract/emoji';
import { publicProcedure, router } from './trpc';

export const emojiRouter = router({
  list: publicProcedure
    .output(customEmojiListOutputSchema)
    .query(({ ctx }) => ({ data: ctx.db.emojis.filter(({ disabled }) => !disabled) })),
});
