import { failureKind } from './apiError';

/** When each write was first sent that has not been answered yet. */
const unanswered = new Map<string, number>();

// The phone's clock and the service's are not quite the same.
const CLOCK_DIFFERENCE = 60_000;

const sinceSent = (sentAt: number) => new Date(sentAt - CLOCK_DIFFERENCE);

/** Since when a write may stand that was sent under this key and has not been answered. */
export function unansweredSince(key: string) {
  const sentAt = unanswered.get(key);
  return sentAt && sinceSent(sentAt);
}

/**
 * For writes that nobody wants twice. On a poor line one may arrive while its answer gets lost, and people are told to
 * try again: then what has come into being since the first try is looked for, before anything more is written. The key
 * says what counts as the same write. `triedAt` is for those who know of a try before the last start of the app.
 */
export async function writeOnce<Written>(
  key: string,
  write: () => Promise<Written>,
  findWritten: (since: Date) => Promise<Written | undefined>,
  triedAt?: number,
): Promise<Written> {
  const firstSent = unanswered.get(key) ?? triedAt;
  const found = firstSent && (await findWritten(sinceSent(firstSent)));
  const sentAt = firstSent ?? Date.now();
  try {
    const written = found || (await write());
    unanswered.delete(key);
    return written;
  } catch (error) {
    if (failureKind(error) === 'offline') unanswered.set(key, sentAt);
    throw error;
  }
}

/** Deleting again after a lost answer finds nothing any more, which is just what was wanted. */
export async function deleteOnce(request: Promise<unknown>) {
  try {
    await request;
  } catch (error) {
    if (failureKind(error) !== 'notFound') throw error;
  }
}
