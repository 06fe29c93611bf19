import { z } from 'zod';

/** For writes that have nothing to tell but that they were done. */
export const okOutput = z.object({ ok: z.literal(true) });
