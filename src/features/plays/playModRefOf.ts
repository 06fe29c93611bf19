import type { ModDetail } from '@/contract/mod';
import type { PlayModRef } from '@/contract/play';

/** A scenario as plays refer to it. */
export function playModRefOf({ _id, title, coverUrl, handouts }: ModDetail): PlayModRef {
  return { _id, title, coverUrl: coverUrl ?? '', handouts };
}
