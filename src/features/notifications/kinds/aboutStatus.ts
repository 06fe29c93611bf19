import type { NotificationView } from './NotificationView';
import { placeOf } from './placeOf';

/** The post itself stands under the words, and is looked up for that. */
export const aboutStatus = (verb: string, statusId?: string | null, uri?: string | null): NotificationView => ({
  verb,
  segments: [],
  status: statusId ? { statusId, uri: uri || undefined } : undefined,
  href: placeOf('Status', statusId),
});
