import enTranslation from './en/translation.json';
import enAccount from './en/account.json';
import enScenario from './en/scenario.json';
import enSocial from './en/social.json';
import enForum from './en/forum.json';
import enPeople from './en/people.json';
import enDiscover from './en/discover.json';
import zhTranslation from './zh/translation.json';
import zhAccount from './zh/account.json';
import zhScenario from './zh/scenario.json';
import zhSocial from './zh/social.json';
import zhForum from './zh/forum.json';
import zhPeople from './zh/people.json';
import zhDiscover from './zh/discover.json';
import zhHantTranslation from './zh-Hant/translation.json';
import zhHantAccount from './zh-Hant/account.json';
import zhHantScenario from './zh-Hant/scenario.json';
import zhHantSocial from './zh-Hant/social.json';
import zhHantForum from './zh-Hant/forum.json';
import zhHantPeople from './zh-Hant/people.json';
import zhHantDiscover from './zh-Hant/discover.json';
import jaTranslation from './ja/translation.json';
import jaAccount from './ja/account.json';
import jaScenario from './ja/scenario.json';
import jaSocial from './ja/social.json';
import jaForum from './ja/forum.json';
import jaPeople from './ja/people.json';
import jaDiscover from './ja/discover.json';
import koTranslation from './ko/translation.json';
import koAccount from './ko/account.json';
import koScenario from './ko/scenario.json';
import koSocial from './ko/social.json';
import koForum from './ko/forum.json';
import koPeople from './ko/people.json';
import koDiscover from './ko/discover.json';

/**
 * Every text ships with the app, so that no screen ever waits for one. Each language is a function, and is read from the
 * bundle only when somebody speaks it.
 */
export const bundles = {
  en: () => ({
    translation: enTranslation,
    account: enAccount,
    scenario: enScenario,
    social: enSocial,
    forum: enForum,
    people: enPeople,
    discover: enDiscover,
  }),
  zh: () => ({
    translation: zhTranslation,
    account: zhAccount,
    scenario: zhScenario,
    social: zhSocial,
    forum: zhForum,
    people: zhPeople,
    discover: zhDiscover,
  }),
  'zh-Hant': () => ({
    translation: zhHantTranslation,
    account: zhHantAccount,
    scenario: zhHantScenario,
    social: zhHantSocial,
    forum: zhHantForum,
    people: zhHantPeople,
    discover: zhHantDiscover,
  }),
  ja: () => ({
    translation: jaTranslation,
    account: jaAccount,
    scenario: jaScenario,
    social: jaSocial,
    forum: jaForum,
    people: jaPeople,
    discover: jaDiscover,
  }),
  ko: () => ({
    translation: koTranslation,
    account: koAccount,
    scenario: koScenario,
    social: koSocial,
    forum: koForum,
    people: koPeople,
    discover: koDiscover,
  }),
};
