import { failureKind, isWithheld } from '../api/apiError';

/**
 * For what the service takes once, such as a seat or a gift. After a lost answer it refuses another try, although what
 * was wanted is so: then it is looked up.
 */
export async function doOnce<Done>(request: Promise<Done>, findDone: () => Promise<Done | undefined>): Promise<Done> {
  try {
    return await request;
  } catch (error) {
    const kind = failureKind(error);
    const done = kind === 'refused' || kind === 'notFound' ? await findDone().catch(() => undefined) : undefined;
    if (done === undefined) throw error;
    return done;
  }
}

/**
 * Deleting again after a lost answer is refused in one way or another, although what was wanted is so. Whether it has gone
 * shows when it is read.
 */
export async function deleteOnce(request: Promise<unknown>, read: () => Promise<unknown>) {
  try {
    await request;
  } catch (error) {
    // Without a session, what is private would seem gone.
    if (!isWithheld(error)) throw error;
    if (await isThere(read())) throw error;
  }
}

/** What is read and refused isn't there. When in doubt it is. */
export const isThere = (read: Promise<unknown>) => read.then(Boolean, (error: unknown) => !isWithheld(error));
