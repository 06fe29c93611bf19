/*
 * Turns a short list of hand-written profiles into complete accounts from other servers, keyed by
 * id. Whatever a profile leaves out is filled with sample pictures, random counts or empty values.
 */
import type { RemoteActor } from '../data/remoteActors';
import type { Sample } from '../data/sample';

/**
 * The three names are required, while any other field may be given to replace a generated one.
 */
type Given = Pick<RemoteActor, 'username' | 'domain' | 'displayName'> & Partial<RemoteActor>;

/**
 * Ids follow the position in this list, and seedStatuses picks the first and third account by
 * position, so new profiles belong at the end.
 */
const ACTORS: readonly Given[] = [
  {
    username: 'inkwell',
    domain: 'dice.example',
    displayName: 'Inkwell :d20:',
    summary:
      '<p>Maps, mostly of places that should not exist.</p><p>Commissions <strong>open</strong>: <a href="https://inkwell.example/" rel="me">inkwell.example</a></p>',
    fields: [
      { name: 'Site', value: '<a href="https://inkwell.example/" rel="me">inkwell.example</a>' },
      { name: 'Pronouns', value: 'they/them' },
    ],
  },
  {
    username: 'hinoki',
    domain: 'taku.example',
    displayName: 'ひのき🌲',
    summary:
      '<p>週末KP。シナリオは<a href="https://taku.example/tags/クトゥルフ" class="mention hashtag" rel="tag">#<span>クトゥルフ</span></a>中心。</p>',
  },
  {
    username: 'quiet_keeper',
    domain: 'dice.example',
    displayName: 'The Quiet Keeper',
    locked: true,
    summary: '<p>I only let in people I have played with.</p>',
  },
  { username: 'lanterne', domain: 'jdr.example', displayName: 'Lanterne', avatarUrl: '', summary: '' },
  {
    username: 'saebyeok',
    domain: 'taku.example',
    displayName: '새벽별',
    summary: '<p>세션 후기와 낙서.</p>',
  },
  {
    username: 'bot',
    domain: 'almanac.example',
    displayName: 'Convention almanac',
    headerUrl: '',
    summary: '<p>Every convention, every week.</p>',
  },
];

export function seedRemoteActors(sample: Sample): Map<string, RemoteActor> {
  // The given fields are spread last, so an empty string counts as a value: lanterne ends up
  // without an avatar and bot without a header, although pictures were generated for both.
  const actors = ACTORS.map((given, index): RemoteActor => ({
    id: sample.id(index + 1),
    avatarUrl: sample.picture('avatar', given.username),
    headerUrl: sample.picture('banner', given.username),
    summary: '',
    fields: [],
    locked: false,
    statusesCount: sample.number(40, 9000),
    followingCount: sample.number(10, 600),
    followerCount: sample.number(10, 20_000),
    ...given,
  }));
  return new Map(actors.map((actor) => [actor.id, actor]));
}
