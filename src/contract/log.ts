import { z } from 'zod';
import { coercedDate, paginatedOutput, paginationInput } from './common';

export const operatorSchema = z.object({ id: z.string(), nickName: z.string(), avatarUrl: z.string() });
export type Operator = z.infer<typeof operatorSchema>;

/** One change of a record. `before` and `after` hold the changed fields by name. */
export const operationLogSchema = z.object({
  id: z.string(),
  targetName: z.string(),
  targetId: z.string(),
  action: z.string().nullable(),
  changedKeys: z.array(z.string()).nullable(),
  before: z.unknown(),
  after: z.unknown(),
  operator: operatorSchema.nullable(),
  createdAt: coercedDate,
});
export type OperationLog = z.infer<typeof operationLogSchema>;

/** One act of the moderators. For "hide-rate" the `snapshot` is the review: `nickname`, `rate`, `remark`. */
export const adminLogSchema = z.object({
  id: z.string(),
  type: z.string().nullable(),
  log: z.string().nullable(),
  message: z.string().nullable(),
  snapshot: z.unknown(),
  operator: operatorSchema.nullable(),
  createdAt: coercedDate,
});
export type AdminLog = z.infer<typeof adminLogSchema>;

/** Anyone may read the logs of these. */
export const publicLogTargets = ['Mod', 'Tag'] as const;

export const targetLogInput = paginationInput.extend({
  targetName: z.enum(publicLogTargets),
  targetId: z.string(),
});
export type TargetLogInput = z.input<typeof targetLogInput>;

export const logListInput = paginationInput.extend({
  targetName: z.string().optional(),
  targetId: z.string().optional(),
  action: z.string().optional(),
  changedKey: z.string().optional(),
});
export type LogListInput = z.input<typeof logListInput>;

export const adminLogListInput = paginationInput.extend({ type: z.string().optional() });
export type AdminLogListInput = z.input<typeof adminLogListInput>;

export const createOperationLogInput = z.object({
  targetName: z.string(),
  targetId: z.string(),
  changedKeys: z.array(z.string()),
  before: z.unknown().optional(),
  after: z.unknown().optional(),
  action: z.string().optional(),
});
export type CreateOperationLogInput = z.input<typeof createOperationLogInput>;

export const createAdminLogInput = z.object({
  type: z.string(),
  log: z.string(),
  message: z.string().optional(),
  snapshot: z.unknown().optional(),
});
export type CreateAdminLogInput = z.input<typeof createAdminLogInput>;

export const targetLogOutput = paginatedOutput(operationLogSchema);
export type TargetLogOutput = z.infer<typeof targetLogOutput>;

export const logListOutput = targetLogOutput;
export type LogListOutput = z.infer<typeof logListOutput>;

export const adminLogListOutput = paginatedOutput(adminLogSchema);
export type AdminLogListOutput = z.infer<typeof adminLogListOutput>;
