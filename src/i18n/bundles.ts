import { en } from './en/en';
import { ja } from './ja/ja';
import { ko } from './ko/ko';
import { zhHant } from './zh-Hant/zhHant';
import { zh } from './zh/zh';

/**
 * Every text ships with the app, so that no screen ever waits for one. Each language is a function, and is read from the
 * bundle only when somebody speaks it: a module that imports texts itself would read them all.
 */
export const bundles = {
  en: () => en,
  zh: () => zh,
  'zh-Hant': () => zhHant,
  ja: () => ja,
  ko: () => ko,
};
