import type { HelpWantedKind } from '@/contract/contribution';

/** In the order of the hub. */
export const HELP_WANTED_KINDS: readonly HelpWantedKind[] = ['noDescription', 'noCover', 'noTags', 'noReview'];
