/*
 * Checks a new password by its length alone, 5 to 1024 characters.
 */
import { z } from 'zod';

export const setPasswordInput = z.object({ newPassword: z.string().min(5).max(1024) });
export type SetPasswordInput = z.input<typeof setPasswordInput>;

export const setPasswordOutput = z.object({ success: z.boolean() });
export type SetPasswordOutput = z.infer<typeof setPasswordOutput>;
