import i18n from 'i18next';
import { initReactI18next } from 'react-i18next';
import { bundles } from './bundles';
import { getStartLanguage, SUPPORTED_LANGUAGES } from './languages';
import { markPageLanguage } from './markPageLanguage';

/** The namespaces beside the default one. */
export const AREA_NAMESPACES = ['account', 'scenario', 'social', 'forum', 'people', 'discover'] as const;

i18n.on('languageChanged', markPageLanguage);
i18n.use(initReactI18next).init({
  resources: bundles,
  lng: getStartLanguage(),
  fallbackLng: 'zh',
  supportedLngs: [...SUPPORTED_LANGUAGES],
  defaultNS: 'translation',
  // Values show as typed, whatever they contain: no text refers to another, so nothing may look like a reference.
  interpolation: { escapeValue: false, nestingPrefix: '\u0000' },
  returnEmptyString: true,
  missingInterpolationHandler: () => '',
  react: { useSuspense: false },
  initAsync: false,
});

// The phone's engine may lack Intl.PluralRules, and i18next then picks wrong forms without a word. Of our
// languages only English tells one from many.
i18n.services.pluralResolver.getSuffix = (language: string, count: number) =>
  language === 'en' && count === 1 ? '_one' : '_other';

export default i18n;
