const LANGUAGE_SEGMENT = /^\/(en|zh|zh-Hant|zh-hant|ja|ko)(?=\/|$)/;

const SETTINGS_PAGES: Record<string, string> = {
  account: '/settings/username',
  avatar: '/settings/avatar',
  block: '/settings/blocks',
  delete: '/settings/delete',
  notification: '/settings/notifications',
  password: '/user/change-password',
  profile: '/user/edit-profile',
};
const PROFILE_TABS = ['play', 'status', 'topic', 'collection', 'contribution'];
const SEARCH_TABS = ['scenario', 'tag', 'topic', 'user'];

type Rule = [pattern: RegExp, route: (segments: string[], query: URLSearchParams) => string];

// The first that matches wins. A rule that takes `query` keeps the parameters, the others drop them.
const RULES: Rule[] = [
  [/^\/account\/signin$/, (_, query) => withQuery('/sign-in', query)],
  [/^\/account\/signup$/, (_, query) => withQuery('/sign-up', query)],
  [/^\/account\/reset-password$/, (_, query) => withQuery('/reset-password', query)],
  [/^\/account\/notification$/, (_, query) => withQuery('/notification', query)],
  [/^\/account\/complete$/, () => '/'],
  [/^\/account\/setting(?:\/([^/]+))?$/, ([page]) => settingsPage(page)],
  [/^\/setting$/, () => '/user/settings'],
  [/^\/account$/, () => '/profile'],
  [/^\/account\/([^/]+)\/followers$/, ([user]) => `/user/${user}/followers`],
  [/^\/account\/([^/]+)\/followings$/, ([user]) => `/user/${user}/following`],
  [/^\/account\/([^/]+)\/([^/]+)$/, ([user, tab], query) => withTab(`/user/${user}`, query, tab, PROFILE_TABS)],
  [/^\/account\/([^/]+)$/, ([user], query) => withQuery(`/user/${user}`, query)],
  [/^\/forum\/topic\/([^/]+)$/, ([id]) => `/topic/${id}`],
  [/^\/community\/feedback$/, (_, query) => withQuery('/feedback', query)],
  [/^\/community\/feedback\/([^/]+)$/, ([number], query) => withQuery(`/feedback/${number}`, query)],
  [/^\/scenario\/([^/]+)\/rate$/, ([id = ''], query) => withQuery('/rate/create', query, 'modId', id)],
  [/^\/scenario\/([^/]+)\/topic$/, ([id]) => `/scenario/${id}/topics`],
  [/^\/scenario\/([^/]+)\/status$/, ([id]) => `/scenario/${id}/statuses`],
  [/^\/scenario\/([^/]+)\/recruit(?:\/beta)?$/, ([id]) => `/scenario/${id}/recruit`],
  [/^\/search(?:\/([^/]+))?$/, ([kind], query) => withTab('/search', query, kind, SEARCH_TABS)],
];

/** The app's route for a path of the web site. Most pages have the same path in both. */
export function webPathToRoute(link: string) {
  const [address = ''] = link.split('#');
  const mark = address.includes('?') ? address.indexOf('?') : address.length;
  const path = normalise(address.slice(0, mark));
  const query = new URLSearchParams(address.slice(mark + 1));
  for (const [pattern, route] of RULES) {
    const match = pattern.exec(path);
    if (match) return route(match.slice(1), query);
  }
  return withQuery(path, query);
}

function normalise(path: string) {
  // Browsers take a backslash for a slash, and overlook tabs and line breaks.
  const plain = path.replace(/[\t\r\n]/g, '').replace(/\\/g, '/');
  const rooted = plain.replace(/^\/*/, '/').replace(LANGUAGE_SEGMENT, '');
  // Two slashes at the start would lead to another host, and out of the app.
  return rooted.replace(/^\/+/, '/').replace(/\/+$/, '') || '/';
}

function withQuery(path: string, query: URLSearchParams, name?: string, value = '') {
  if (name) query.set(name, value);
  const text = query.toString();
  return text ? `${path}?${text}` : path;
}

function withTab(path: string, query: URLSearchParams, tab: string | undefined, tabs: string[]) {
  return tab && tabs.includes(tab) ? withQuery(path, query, 'tab', tab) : withQuery(path, query);
}

function settingsPage(page = '') {
  return Object.hasOwn(SETTINGS_PAGES, page) ? SETTINGS_PAGES[page]! : '/user/settings';
}
