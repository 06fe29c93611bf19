import translation from './translation.json';
import account from './account.json';
import scenario from './scenario.json';
import social from './social.json';
import forum from './forum.json';
import people from './people.json';
import discover from './discover.json';

export const ko = { translation, account, scenario, social, forum, people, discover };
