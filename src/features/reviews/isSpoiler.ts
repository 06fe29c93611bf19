import type { Rate } from '@/contract/rate';

/** One report may be a mistake; two readers are believed. */
export const isSpoiler = (rate: Pick<Rate, 'spoilerCount'>) => rate.spoilerCount > 1;
