import { replaceEqualDeep, type InfiniteData } from '@tanstack/react-query';

const isPaged = (data: unknown): data is InfiniteData<unknown> => typeof data === 'object' && data !== null && 'pageParams' in data;

/**
 * A further page arrives with the earlier ones as they were when it was asked for. What has changed in them since stays:
 * a like, or new posts on top.
 */
export function keepLoadedPages(loaded: unknown, answer: unknown): unknown {
  const isFurther = isPaged(loaded) && isPaged(answer) && answer.pages.length === loaded.pages.length + 1;
  return isFurther ? { ...answer, pages: [...loaded.pages, answer.pages.at(-1)] } : replaceEqualDeep(loaded, answer);
}
