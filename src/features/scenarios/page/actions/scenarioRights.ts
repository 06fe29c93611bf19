import type { ModDetail } from '@/contract/mod';
import type { UserDto } from '@/contract/user';

/** A scenario with this many reviews can't be deleted. */
const REVIEWS_THAT_KEEP = 5;

/** What the viewer may do to a scenario beyond reading it. The service has the last word. */
export function scenarioRights(scenario: ModDetail, viewer: UserDto | null) {
  const { canEdit, isForeign, merge, rateCount, authors } = scenario;
  const isCredited = authors.some((author) => !author.isForeign && author._id === viewer?._id);
  return {
    canDelete: canEdit && !isForeign,
    isKept: rateCount >= REVIEWS_THAT_KEEP,
    // Entries for works published elsewhere are looked after by whoever wants to.
    canApply: isForeign && !canEdit,
    canMerge: isForeign && canEdit && !merge,
    canLeave: isCredited && authors.length > 1,
    canInvalidate: !!viewer?.roles?.includes('superuser'),
  };
}
