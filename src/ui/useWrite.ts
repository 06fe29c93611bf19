import { useMutation, type MutationKey } from '@tanstack/react-query';
import { useId } from 'react';
import { isWithheld } from '@/frame/api/apiError';
import { useAuthStore } from '@/frame/session/authStore';
import { hasSessionEnded } from '@/frame/session/session';
import { unlessSignedOut } from '@/frame/session/unlessSignedOut';
import { useOutdate, type Read } from '@/frame/write/outdate';
import { showError } from './overlay/showError';
import { showSuccess } from './overlay/showSuccess';

export interface WriteOptions<Input, Answer> {
  /** Sends what this person has changed, and nothing else. */
  send: (input: Input) => Promise<Answer>;
  /** The words of success. */
  said?: string | ((answer: Answer, input: Input) => string);
  /** What must change at once where it is in sight. Everything else is read again when it is next shown. */
  shows?: readonly Read[];
  /** Rests until that has been read, for buttons that would say the same as before. */
  waits?: boolean;
  /** Puts the answer into the cache or leads on, also when its caller has gone. */
  onWritten?: (answer: Answer, input: Input) => unknown;
  /** Tells of a failure in better words than the service's. */
  onFailed?: (error: unknown, input: Input) => void;
  /** Where several components write the same, they share its state by this. */
  mutationKey?: MutationKey;
}

/** What is on its way. A second press in the same instant comes before any button has been drawn anew. */
const underWay = new Map<string, Promise<unknown>>();

/**
 * The one way to write. Whatever comes of it, also of an answer that got lost, is read again; people hear of it; and
 * nothing is sent twice by two presses.
 */
export function useWrite<Input = void, Answer = unknown>({
  send,
  said,
  shows = [],
  waits = false,
  onWritten,
  onFailed = showError,
  mutationKey,
}: WriteOptions<Input, Answer>) {
  const id = useId();
  const outdate = useOutdate();
  const { mutateAsync: write, isPending, isSuccess, variables } = useMutation({
    mutationKey,
    mutationFn: (input: Input) => unlessSignedOut(send(input)),
    onMutate: () => useAuthStore.getState().personId,
    async onSuccess(answer, input, writerId) {
      const readAgain = outdate(...shows);
      // Another person may have signed in before the answer came: their screens, cache and drafts are none of its business.
      if (!writerId || writerId === useAuthStore.getState().personId) {
        if (said) showSuccess(typeof said === 'string' ? said : said(answer, input));
        await onWritten?.(answer, input);
      }
      const read = readAgain();
      if (waits) await read;
    },
    onError(error, input) {
      const tell = hasSessionEnded() ? showError : onFailed;
      tell(error, input);
      const readAgain = outdate(...shows);
      // What it was about may have gone, and then the page around the form has to say so.
      void readAgain({ isAll: isWithheld(error) });
    },
  });

  /** `onSuccess` runs only while its caller is still on screen. Fails with the write, of which people have been told. */
  function mutateAsync(input: Input, options?: { onSuccess?: (answer: Answer) => void }): Promise<Answer> {
    const press = JSON.stringify([mutationKey ?? id, input]);
    const first = underWay.get(press) as Promise<Answer> | undefined;
    if (first) return first;
    const writing = write(input, options).finally(() => underWay.delete(press));
    underWay.set(press, writing);
    return writing;
  }
  const mutate = (...press: Parameters<typeof mutateAsync>) => void mutateAsync(...press).catch(() => undefined);

  return { mutate, mutateAsync, isPending, isSuccess, variables };
}
