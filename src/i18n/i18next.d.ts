import type { bundles } from './bundles';
import type editor from './en/editor.json';

/**
 * Makes the keys of all texts types, so that a slip in one doesn't compile. How to write a key that is …
 * - another area's: `useTranslation(['scenario', 'people'])`, and then `t('people:play.role')`;
 * - put together: `` t(`play.status_${status}`) ``, where `status` is a union of words, not any string;
 * - kept in a table: the table `as const`, or `labelKey: ParseKeys<'people'>`;
 * - known only at run time, such as a code from the service: with what shows if there is no such text,
 *   `` t(`language_codes.${code}`, { defaultValue: code }) ``.
 */
declare module 'i18next' {
  interface CustomTypeOptions {
    defaultNS: 'translation';
    resources: ReturnType<(typeof bundles)['en']> & { editor: typeof editor };
  }
}
