import i18n, { type BackendModule, type ResourceKey } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { thinAccents } from '@/platform/thinAccents';
import { bundles } from './bundles';
import { APP_LANGUAGES, type AppLanguage, getStartLanguage } from './languages';
import { markPageLanguage } from './markPageLanguage';

/** The namespaces beside the default one. */
export const AREA_NAMESPACES = ['account', 'scenario', 'social', 'forum', 'people', 'discover'] as const;

i18n.on('languageChanged', markPageLanguage);
i18n.use(initReactI18next).use(textsFromBundle()).init({
  lng: getStartLanguage(),
  // Every language has every text, and reading a second one takes its time at each start.
  fallbackLng: false,
  load: 'currentOnly',
  supportedLngs: [...APP_LANGUAGES],
  ns: ['translation', ...AREA_NAMESPACES],
  defaultNS: 'translation',
  // Values show as typed, whatever they contain: no text refers to another, so nothing may look like a reference.
  // But a name that turns the direction would turn the app's own words after it, too.
  interpolation: { escapeValue: true, escape: thinAccents, nestingPrefix: '\u0000' },
  returnEmptyString: true,
  missingInterpolationHandler: () => '',
  react: { useSuspense: false },
  initAsync: false,
});

// The phone's engine may lack Intl.PluralRules, and i18next then picks wrong forms without a word. Of our
// languages only English tells one from many.
i18n.services.pluralResolver.getSuffix = (language: string, count: number) =>
  language === 'en' && count === 1 ? '_one' : '_other';

/** Hands over what somebody speaks at once, so that no screen ever shows without its texts. */
function textsFromBundle(): BackendModule {
  return {
    type: 'backend',
    init: () => undefined,
    read(language, namespace, onRead) {
      const texts: Record<string, ResourceKey> = bundles[language as AppLanguage]();
      onRead(null, texts[namespace]);
    },
  };
}

export default i18n;
