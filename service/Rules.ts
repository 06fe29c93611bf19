import { TRPCError } from '@trpc/server';
import { z } from 'zod';

const CODES = [
  'BAD_REQUEST',
  'UNAUTHORIZED',
  'FORBIDDEN',
  'NOT_FOUND',
  'CONFLICT',
  'TOO_MANY_REQUESTS',
  'INTERNAL_SERVER_ERROR',
] as const;

export const ruleInput = z.strictObject({
  /** "v2.module.list", "auth/sign-out", or "storage" for uploads. */
  procedure: z.string().min(1),
  /** How many of the next calls it holds for. The app asks a query three times before it gives up. */
  times: z.int().min(1).default(1),
  delayMs: z.int().min(0).default(0),
  error: z.strictObject({ code: z.enum(CODES), message: z.string() }).optional(),
});
type Rule = z.output<typeof ruleInput>;

/** What tests ask of the next calls: to wait, or to fail. */
export class Rules {
  private readonly rules: Rule[] = [];

  add(rule: Rule) {
    this.rules.push({ ...rule });
  }

  async obey(procedure: string) {
    const rule = this.rules.find((candidate) => candidate.procedure === procedure && candidate.times > 0);
    if (!rule) return;
    rule.times -= 1;
    if (rule.delayMs > 0) await new Promise((resolve) => setTimeout(resolve, rule.delayMs));
    if (rule.error) throw new TRPCError(rule.error);
  }
}
