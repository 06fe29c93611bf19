import type { AppealInput, ReportInput } from '@/contract/report';

/** A member's complaint about something, until a moderator has decided. */
export type Report = ReportInput & { id: string; userId: string; createdAt: Date };

/** The objection of somebody whose work was taken down. */
export type Appeal = AppealInput & { id: string; userId: string; createdAt: Date };

/** What waits for a moderator; what is decided is gone. */
export interface ReportQueue {
  reports: Report[];
  appeals: Appeal[];
}
