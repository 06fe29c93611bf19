import i18n from '@/i18n/i18n';

// A phone's line may stall without a word, and by itself a request would wait for ever.
const PATIENCE = 20_000;

/**
 * Every request of ours. One that gets no answer fails in words for people: screens show them as they stand.
 * The patience is in milliseconds.
 */
export async function fetchAnswer(input: RequestInfo | URL, init?: RequestInit, patience = PATIENCE) {
  const controller = new AbortController();
  const giveUp = () => controller.abort();
  const timer = setTimeout(giveUp, patience);
  init?.signal?.addEventListener('abort', giveUp);
  try {
    return await fetch(input, { ...init, signal: controller.signal });
  } catch (cause) {
    throw new Error(i18n.t('emptyState.error.description'), { cause });
  } finally {
    clearTimeout(timer);
  }
}
