import { failureKind } from '../api/apiError';

/**
 * For what the service takes once, such as a seat or a gift. After a lost answer it refuses another try, although what
 * was wanted is so: then it is looked up.
 */
export async function doOnce<Done>(
  request: Promise<Done>,
  findDone: (refusal: 'refused' | 'notFound') => Promise<Done | undefined>,
): Promise<Done> {
  try {
    return await request;
  } catch (error) {
    const kind = failureKind(error);
    const done = kind === 'refused' || kind === 'notFound' ? await findDone(kind).catch(() => undefined) : undefined;
    if (done === undefined) throw error;
    return done;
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
