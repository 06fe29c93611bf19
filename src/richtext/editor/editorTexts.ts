import i18n from '@/i18n/i18n';
import en from '@/i18n/en/editor.json';
import ja from '@/i18n/ja/editor.json';
import ko from '@/i18n/ko/editor.json';
import zh from '@/i18n/zh/editor.json';
import zhHant from '@/i18n/zh-Hant/editor.json';

/** Whoever takes the name from here has the texts as well: they load with the first editor, not with the app. */
export const EDITOR_NAMESPACE = 'editor';

for (const [language, texts] of Object.entries({ en, ja, ko, zh, 'zh-Hant': zhHant })) {
  i18n.addResourceBundle(language, EDITOR_NAMESPACE, texts);
}
