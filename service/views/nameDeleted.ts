import { patchRecords } from '@/frame/api/patchRecords';
import type { Language } from '../api/language';

const NAMES: Record<Language, string> = {
  en: '[deleted]',
  zh: '[已注销]',
  'zh-Hant': '[已刪除]',
  ja: '[退会済み]',
  ko: '[탈퇴한 사용자]',
};

/** What the views say, which don't all know who reads. */
export const DELETED_NAME = NAMES.en;

const NAME_FIELDS = ['nickName', 'displayName', 'author'];

/** Gives the deleted members in an answer their name in the reader's language. */
export function nameDeleted<Answer>(answer: Answer, language: Language): Answer {
  if (language === 'en') return answer;
  const isDeleted = (record: object): record is Record<string, unknown> =>
    NAME_FIELDS.some((field) => (record as Record<string, unknown>)[field] === DELETED_NAME);
  return patchRecords(answer, isDeleted, (record) =>
    Object.fromEntries(
      Object.entries(record).map(([field, value]) => [field, value === DELETED_NAME ? NAMES[language] : value]),
    ),
  );
}
