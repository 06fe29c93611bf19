import { TRPCError } from '@trpc/server';

type Code = 'BAD_REQUEST' | 'FORBIDDEN' | 'NOT_FOUND' | 'CONFLICT' | 'TOO_MANY_REQUESTS';

/** Ends a call. People read the message: a whole sentence. */
export function refuse(code: Code, message: string): never {
  throw new TRPCError({ code, message });
}

/** The record, or the end of the call when there is none. */
export function found<Value>(record: Value | null | undefined, message: string): Value {
  return record ?? refuse('NOT_FOUND', message);
}

/** Ends the call of whoever lacks the right. */
export function allow(isAllowed: boolean, message = 'You may not change this.') {
  if (!isAllowed) refuse('FORBIDDEN', message);
}
