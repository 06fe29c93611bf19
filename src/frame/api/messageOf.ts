import { TRPCClientError } from '@trpc/client';
import type { TFunction } from 'i18next';

/** Why something failed, in words for people. Every message of a failure goes through here. */
export function messageOf(error: unknown, t: TFunction, fallback = t('common.error')): string {
  const message = error instanceof Error ? error.message : typeof error === 'string' ? error : '';
  if (!message || isOfPhone(error)) return fallback;
  const isInputRefused = error instanceof TRPCClientError && error.data?.code === 'BAD_REQUEST';
  return isInputRefused ? refusalOf(firstComplaint(message), t) : message;
}

/** What the phone's own modules refuse has a code, and words for programmers. */
const isOfPhone = (error: unknown) =>
  error instanceof Error && 'code' in error && /^E(RR_|UNSPECIFIED$)/.test(String(error.code));

/** The service's own sentences stay. Those of its validator are English, and speak to programmers. */
function refusalOf(complaint: string, t: TFunction) {
  const [, kind, max] = complaint.match(/^Too big: expected (string|array) to have <=(\d+)/) ?? [];
  if (kind) return t(kind === 'string' ? 'validation.tooLong' : 'validation.tooMany', { max });
  if (/\bURL$/.test(complaint)) return t('edit.form.validation_invalid_url', { ns: 'scenario' });
  return /^(Invalid|Too big|Too small|Unrecognized)\b/.test(complaint) ? t('validation.input') : complaint;
}

/** The validator's complaints may come as a list, written as JSON. */
function firstComplaint(message: string): string {
  if (!message.startsWith('[')) return message;
  try {
    return JSON.parse(message)[0].message;
  } catch {
    return message;
  }
}
