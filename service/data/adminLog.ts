import { newId } from './newId';
import type { User } from './users';

/** One act of the moderators, for everybody to read. */
export interface AdminLogEntry {
  id: string;
  type: string;
  log: string | null;
  message: string | null;
  /** Of a hidden review: `nickname`, `rate` and `remark`. */
  snapshot: unknown;
  operatorId: string | null;
  createdAt: Date;
}

type Act = Pick<AdminLogEntry, 'type' | 'log'> & Partial<Pick<AdminLogEntry, 'message' | 'snapshot'>>;

export function writeAdminLog(adminLogs: AdminLogEntry[], { _id: operatorId }: User, act: Act) {
  adminLogs.push({ id: newId(), message: null, snapshot: null, ...act, operatorId, createdAt: new Date() });
}
