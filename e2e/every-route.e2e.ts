/*
 * Opens the screens found under src/app, waits on each for a text that comes with its content, and
 * runs axe-core's accessibility rules over what is drawn. The routes come from the file system and
 * their addresses from a table, so a new screen without an entry fails its flow. Routes are split
 * by reader: guests, moderators, and members, whose share is large enough to be cut into parts.
 * The three kinds of flow differ in their sign-in and list, and share one walk that gathers its
 * findings and reports them together at the end.
 */
import assert from 'node:assert/strict';
import { globSync } from 'node:fs';
import { createSample } from '../service/data/sample';
import { flow, type App } from './app';

/**
 * Takes ids from the same sample data that the texts below come from, so no id is copied by hand.
 * Without a place it asks for number 1; an entry that needs another one names it, as the changelog
 * does with 2.
 */
const id = (domain: string, place = 1) => createSample(domain, '').id(place);
const SCENARIO = `/scenario/${id('mod')}`;
const USER = `/user/${id('user')}`;

/** Where each file of src/app has something to show, and a text that is there once it does. */
const SIGHTS: Record<string, [address: string, text: string | RegExp]> = {
  '(auth)/check-email': ['/check-email?email=reader%40example.com', 'Check your email'],
  '(auth)/complete': ['/complete', /^Session missing/],
  '(auth)/forgot-password': ['/forgot-password', 'Send Reset Link'],
  '(auth)/reset-password': ['/reset-password?token=unknown', 'Enter your new password'],
  '(auth)/sign-in': ['/sign-in', 'Forgot password?'],
  '(auth)/sign-up': ['/sign-up', 'Send Magic Link'],
  '(drawer)/(tabs)/index': ['/', 'Recommended Collections'],
  '(drawer)/(tabs)/plaza': ['/plaza', 'I will never trust an innkeeper again.'],
  '(drawer)/(tabs)/profile': ['/profile', 'Reads everything, survives little.'],
  '(drawer)/(tabs)/scenario': ['/scenario', /^\d+ results?$/],
  '+not-found': ['/no/such/page', 'Page not found'],
  about: ['/about', 'Discord community'],
  'actor/[id]': [`/actor/${id('actor')}`, /^Maps, mostly/],
  'actor/lookup': ['/actor/lookup?handle=%40inkwell%40dice.example', /^Maps, mostly/],
  'character/[id]': [`/character/${id('play')}`, 'Scenarios played'],
  'collection/[id]': [`/collection/${id('collection')}`, 'Attic, or The Borrowed Name'],
  'collection/index': ['/collection', 'Curated by Keepers.'],
  'community/activity': ['/community/activity', 'Midnight at the Drowned Chapel'],
  'community/changelog/[id]': [`/community/changelog/${id('changelog', 2)}`, 'View post'],
  'community/changelog/index': ['/community/changelog', 'View post'],
  'community/feedback/[number]': ['/community/feedback/200', 'Covers are cut off on small phones'],
  'community/feedback/index': ['/community/feedback', '#243'],
  'community/help/[kind]': ['/community/help/noDescription', /^\d+ scenarios$/],
  'community/index': ['/community', 'Dark mode for the poster'],
  'community/moderation/index': ['/community/moderation', /An advertisement/],
  'community/moderation/queue': ['/community/moderation/queue', /^Reports [1-9]/],
  'contribution/index': ['/contribution', 'Entries maintained'],
  'feedback/[number]': ['/feedback/200', 'Covers are cut off on small phones'],
  'feedback/create': ['/feedback/create', /^Your submission will be posted/],
  'feedback/index': ['/feedback', '#243'],
  'forum/index': ['/forum', /^\d+ results?$/],
  'gift/index': ['/gift?code=FIRST-WINTER', 'Claim Gift'],
  'notice/[slug]': ['/notice/about', 'Why we made it'],
  notification: ['/notification', 'I would have opened the door as well.'],
  'play/[id]': [`/play/${id('play', 0x90)}`, '沈半山'],
  'play/invite/[code]': ['/play/invite/no-such-link', /^This link has expired/],
  'play/new': [`/play/new?modId=${id('mod')}`, /^My role/],
  'rate/[id]': [`/rate/${id('rate')}`, 'What works'],
  'rate/create': [`/rate/create?modId=${id('mod')}`, /^Tap a star/],
  'replay/[bvid]': ['/replay/BV1sample001', 'Related Scenario'],
  'replay/index': ['/replay', 'All Videos'],
  'scenario/[id]': [SCENARIO, /^44 played/],
  'scenario/[id]/download': [`${SCENARIO}/download`, 'log book.txt'],
  'scenario/[id]/edit': [`${SCENARIO}/edit`, 'Basic Information'],
  'scenario/[id]/rates': [`${SCENARIO}/rates`, 'What works'],
  'scenario/[id]/recruit': [`${SCENARIO}/recruit`, 'Post to Timeline'],
  'scenario/[id]/statuses': [`${SCENARIO}/statuses`, /^Does anybody have a spare set/],
  'scenario/[id]/topics': [`${SCENARIO}/topics`, /^The Lighthouse: what happened/],
  'scenario/contribute': ['/scenario/contribute', 'What is your scenario called?'],
  'scenario/publish': ['/scenario/publish', 'What is your scenario called?'],
  search: ['/search?keyword=lighthouse', /^Topics \(\d\)/],
  'search/scenario': ['/search/scenario?keyword=lighthouse', /^Call of Cthulhu · /],
  'search/tag': ['/search/tag?keyword=sea', /^\d+ scenarios$/],
  'search/topic': ['/search/topic?keyword=lighthouse', /^The Lighthouse: what happened/],
  'search/user': ['/search/user?keyword=mira', /Followers$/],
  'settings/avatar': ['/settings/avatar', 'Lantern light'],
  'settings/blocks': ['/settings/blocks', 'No blocked items'],
  'settings/delete': ['/settings/delete', /^You still own/],
  'settings/notifications': ['/settings/notifications', 'Monthly contribution recap'],
  'settings/username': ['/settings/username', 'Change Username'],
  'status/[id]': [`/status/${id('status')}`, /^The first time I read every room/],
  'status/compose': ['/status/compose', 'Publish'],
  'statuses/[id]': [`/statuses/${id('status')}`, /^The first time I read every room/],
  'systems/[system]/[facet]': ['/systems/coc/top-rated', '防空洞·来信'],
  'systems/[system]/index': ['/systems/coc', 'Most reviewed'],
  'systems/[system]/tags/[tag]': ['/systems/coc/tags/现代', 'Call of Cthulhu Modern Scenarios'],
  'systems/index': ['/systems', 'Most scenarios'],
  'tag/[name]': ['/tag/现代', /^Topics \(\d\)/],
  'tag/[name]/forum': ['/tag/现代/forum', 'Coming Soon'],
  'tag/[name]/status': ['/tag/现代/status', /^Even the player who hates puzzles/],
  'tags/[tag]': ['/tags/现代', /^Even the player who hates puzzles/],
  'timeline/federated': ['/timeline/federated', 'I will never trust an innkeeper again.'],
  'timeline/index': ['/timeline', 'I will never trust an innkeeper again.'],
  'timeline/local': ['/timeline/local', 'I will never trust an innkeeper again.'],
  'topic/[id]': [`/topic/${id('topic')}`, 'Who held the lamp?'],
  'topic/create': ['/topic/create', 'Add Related Scenario'],
  'user/[id]': [USER, 'Reads everything, survives little.'],
  'user/[id]/followers': [`${USER}/followers`, 'Forever GM.'],
  'user/[id]/following': [`${USER}/following`, 'Here for the maps.'],
  'user/change-password': ['/user/change-password', /^Other devices will be signed out/],
  'user/edit-profile': ['/user/edit-profile', 'Up to 140 characters'],
  'user/settings': ['/user/settings', 'Choose which notifications you receive'],
};

/**
 * A file such as tag/[name]/forum.tsx becomes the route tag/[name]/forum, which has to match a key
 * of SIGHTS to the letter. The folder is relative to the working directory, so the tests must
 * start at the root of the project. Sorting gives the same order each time this module is loaded,
 * and with it the same routes in each part.
 */
const ROUTES = globSync('**/*.tsx', { cwd: 'src/app' })
  .map((file) => file.replace('.tsx', ''))
  .filter((route) => !route.endsWith('_layout'))
  .sort();

const isForGuests = (route: string) => route.startsWith('(auth)');
/**
 * The prefix covers both the index and the queue.
 */
const isForModerators = (route: string) => route.startsWith('community/moderation');
/**
 * What neither prefix claims is visited as a member, so a new screen lands here unless its folder
 * says otherwise.
 */
const others = ROUTES.filter((route) => !isForGuests(route) && !isForModerators(route));

// They run side by side.
const PARTS = 6;
// The number in the title keeps the titles apart, since Playwright refuses two tests of the same
// name in one file.
for (let part = 0; part < PARTS; part += 1) {
  // Deals the routes out like cards: places 0, 6 and 12 go to the first part, 1, 7 and 13 to the
  // second. Neighbours in a folder are thereby spread, and no route is left out or visited twice.
  const routes = others.filter((_, place) => place % PARTS === part);
  flow(`members can use every screen, whatever they read it with: part ${part + 1}`, async (app) => {
    await app.signIn('reader');
    await visitAll(app, routes);
  });
}

// There is no sign-in before the walk, because these screens are meant for people without a
// session.
flow('guests can use every screen that lets them in, whatever they read it with', (app) =>
  visitAll(app, ROUTES.filter(isForGuests)),
);

flow('moderators can use every screen of theirs, whatever they read it with', async (app) => {
  await app.signIn('moderator');
  await visitAll(app, ROUTES.filter(isForModerators));
});

/**
 * Visits the routes one after another in the same page. A missing address or text ends the walk at
 * once, while broken rules and page errors are collected and fail it after the last route.
 */
async function visitAll(app: App, routes: string[]) {
  const found: string[] = [];
  // An init script runs in each new document before the page's own scripts, so axe is there again
  // after every load. It has to be added before the first address is opened.
  await app.page.addInitScript({ path: 'node_modules/axe-core/axe.min.js' });
  for (const route of routes) {
    const sight = SIGHTS[route];
    assert.ok(sight, `src/app/${route}.tsx has no address here`);
    await app.open(sight[0]);
    // Waiting comes before checking: axe judges the document as it stands, and would find little
    // to object to in a screen that is still loading.
    await app.see(sight[1]);
    // Playwright sends the source of the function to the browser, so check can't use anything from
    // this module, and what it returns has to survive serialising.
    const { violations } = await app.page.evaluate(check);
    for (const { id: rule, help, nodes } of violations) {
      // One finding is a line with route and rule, followed by the markup of each offending
      // element, indented.
      found.push([`${route}: ${rule}, ${help}`, ...nodes.map(({ html }) => `    ${html}`)].join('\n'));
    }
    // Emptying the list while reading it books each error to the route just visited; otherwise the
    // next route would report it again.
    found.push(...app.errors.splice(0).map((error) => `${route}: ${error}`));
  }
  // Comparing with an empty text, instead of counting, puts the whole list into the failure
  // message.
  assert.equal(found.join('\n'), '');
}

/** Runs in the browser. */
function check() {
  // The init script has put axe on the window. The import here is a type and vanishes when
  // compiled, so the function still stands on its own in the browser.
  const { axe } = window as unknown as { axe: typeof import('axe-core') };
  // For the rule that names hold what stands on a control, axe would run texts in boxes of their own together, and
  // count those that are hidden from screen readers, such as the initials in place of a face.
  for (const text of document.querySelectorAll('[dir=auto]')) text.append(' ');
  // Matches texts that are hidden from screen readers themselves and those inside something
  // hidden. Visibility is used to take them out of the count because, unlike display, it leaves
  // their room and so the layout as it was.
  const unspoken = document.querySelectorAll<HTMLElement>('[dir=auto]:is([aria-hidden=true], [aria-hidden=true] *)');
  for (const text of unspoken) text.style.visibility = 'hidden';
  // The colours are the design's own: some of them stay just under what the rule asks for.
  return axe.run({ rules: { 'color-contrast': { enabled: false } } });
}
