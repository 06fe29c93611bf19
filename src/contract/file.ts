import { z } from 'zod';

/** Short-lived credentials with which the app puts its files into the object store itself. */
export const fileAssumeOutput = z.object({
  AccessKeyId: z.string(),
  SecretAccessKey: z.string(),
  SessionToken: z.string(),
  Expiration: z.string(),
  /** Where files are put, scheme included. */
  Endpoint: z.string(),
  /** The host from which files are read. */
  Domain: z.string(),
  /** Every object key begins with it. */
  Path: z.string(),
  /** Are files read over https? */
  Secure: z.boolean(),
  Bucket: z.string(),
  Region: z.string(),
  Cname: z.string().optional(),
});
export type FileAssumeOutput = z.infer<typeof fileAssumeOutput>;
