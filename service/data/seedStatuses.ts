/*
 * Makes the sample timeline and, in a second step, its likes. Hand-made posts come first, because
 * later ones quote, boost or answer them by id; then 260 everyday posts pick their targets among
 * whatever is already in the map. Every post goes through the inner add, which numbers it by the
 * size of the map, so the map is in order of creation and not of date. seedStatusLikes expects the
 * finished map and gives its first post the most likes.
 */
import type { StatusAttachment } from '@/contract/status';
import { Relation } from './Relation';
import { actorUri, type RemoteActor } from './remoteActors';
import { languageIn } from './languageIn';
import type { Sample } from './sample';
import { languageOf, sampleText, speakersOf, writersOf } from './sampleTexts';
import type { TextLanguage } from './sentences';
import { createStatus, localStatusUri, type Status } from './statuses';
import { LIGHTHOUSE_TEXTS, LONG_POST, REMOTE_TEXTS, STATUS_TEXTS } from './statusTexts';
import { sampleAccount, settledMembers, type User } from './users';

/**
 * Ages are counted in days, so an hour is a fraction of one: 6 * HOUR is a quarter of a day.
 */
const HOUR = 1 / 24;

/** Four months of posts: a few made for what they show, the rest everyday talk. */
export function seedStatuses(sample: Sample, origin: string, users: Map<string, User>, actors: Map<string, RemoteActor>) {
  const members = settledMembers(users);
  const reader = sampleAccount(users, 'reader');
  const writer = sampleAccount(users, 'editor');
  const moderator = sampleAccount(users, 'moderator');
  const remote = [...actors.values()];
  const statuses = new Map<string, Status>();
  // The texts not yet used, by language; unsaid fills and empties these lists.
  const left = new Map<string, string[]>();

  // Takes members and remote accounts alike and tells them apart by the field 'id', which decides
  // both the author's id and the form of the uri. Fields in given replace the ones set here.
  const add = (author: User | RemoteActor, daysAgo: number, given: Partial<Status>) => {
    const id = sample.id(statuses.size + 1);
    const status = createStatus({
      id,
      authorId: 'id' in author ? author.id : author._id,
      uri: 'id' in author ? `${actorUri(author)}/statuses/${statuses.size + 1}` : localStatusUri(origin, id),
      createdAt: sample.daysAgo(daysAgo),
      ...given,
    });
    statuses.set(id, status);
    return status;
  };
  const image = (name: string, description = ''): StatusAttachment => ({
    type: 'Image',
    url: sample.picture('wide', name),
    mediaType: 'image/svg+xml',
    name: description,
    width: 1200,
    height: 600,
  });
  /** Somebody who writes that language. One member writes enough to fill pages. */
  const someone = (language: string) =>
    language === 'zh' && sample.chance(0.6) ? writer : sample.pick(writersOf(members, language));

  // Has to stay the first post added: seedStatusLikes favours index 0. Its id is also needed by
  // the quote and the boosts below.
  const long = add(someone('en'), 2 * HOUR, { content: LONG_POST, language: 'en', isPinned: true });
  const lamp = add(reader, 3 * HOUR, {
    content: 'Ran #The_Lighthouse again. This time the lamp stayed lit until the very end :lantern: #TRPG',
    language: 'en',
    attachments: [image('lighthouse', 'A hand-drawn map of the lighthouse and its stairs')],
    isPinned: true,
  });
  // A negative age is a date ahead, so this poll stays open for three more days. The next one was
  // posted 20 days ago and ended 17 days ago, which shows a closed poll.
  const poll = add(moderator, 5 * HOUR, {
    content: '次の企画卓、何曜日がいいですか？',
    language: 'ja',
    poll: seedPoll(sample, members, ['金曜の夜', '土曜の昼', '土曜の夜', '日曜'], false, sample.daysAgo(-3)),
  });
  add(someone('en'), 20, {
    content: 'Which of these would you bring to a haunted island? As many as fit in the boat.',
    language: 'en',
    poll: seedPoll(sample, members, ['Rope', 'A very good dog', 'The wrong map'], true, sample.daysAgo(17)),
  });
  add(writer, 7 * HOUR, {
    content: '灯塔看守人其实从第一天起就已经不在了。 #The_Lighthouse',
    cw: 'The Lighthouse 结局剧透',
    language: 'zh',
  });
  add(someone('ja'), 9 * HOUR, {
    content: '今日の立ち絵。',
    language: 'ja',
    sensitive: true,
    attachments: [image('portrait-1'), image('portrait-2')],
  });
  add(someone('zh'), 11 * HOUR, {
    content: '桌上拍的照片！手记是自己做旧的。',
    language: 'zh',
    attachments: ['table', 'letter', 'map', 'dice'].map((name) => image(name, name)),
  });
  add(someone('en'), 14 * HOUR, { content: '', attachments: [image('only-picture', 'Dice on a rainy window sill')] });
  // A direct post is readable only by its author and its recipients, so the reader has to be named
  // here to see it.
  add(moderator, 16 * HOUR, { content: 'Miraさん、来週の卓の件です。詳細はここで。', language: 'ja', visibility: 'direct', recipientIds: [reader._id] });
  add(reader, 18 * HOUR, { content: 'Only for friends: I am writing a scenario. Do not tell anyone.', language: 'en', visibility: 'followers', quotePolicy: 'nobody' });
  add(remote[0]!, 1, {
    ...remoteText(remote[0]!, 1),
    card: {
      url: 'https://inkwell.example/essays/three-clues-are-not-enough',
      title: 'Three clues are not enough',
      description: 'On mysteries that stall, and what a table does with silence.',
      image: sample.picture('wide', 'essay'),
      providerName: 'inkwell.example',
    },
  });
  add(someone('zh'), 1.1, {
    content: '刚录的雨声，拿去用。',
    language: 'zh',
    attachments: [{ type: 'Audio', url: sample.file('rain.wav'), mediaType: 'audio/wav', name: 'Rain on the lantern room' }],
  });
  add(someone('ja'), 1.15, { content: ':d20: :d20: :natural_one:', language: 'ja' });
  const quoted = { quote: { statusId: long.id, state: 'accepted' as const } };
  add(reader, 1.2, { content: 'Number three. Number three!', language: 'en', ...quoted });
  add(someone('en'), 1 * HOUR, { content: 'Look at that map!', language: 'en', quote: { statusId: lamp.id, state: 'accepted' } });
  // Unlike the other quotes this one is still pending, and its content is HTML. It needs at least
  // three remote accounts.
  add(remote[2]!, 1.5, { content: '<p>Seconded.</p>', contentType: 'html', language: 'en', quote: { statusId: poll.id, state: 'pending' } });
  // A boost carries no content of its own, only the id of the post it passes on.
  add(remote[0]!, 0.2, { boostedId: long.id });
  add(moderator, 0.3, { boostedId: long.id });
  add(moderator, 0.1, { boostedId: lamp.id });

  // One post every four days, from 2.5 to 82.5 days ago for the 21 texts. The language is read
  // from the text before the hashtag is added.
  for (const [index, content] of LIGHTHOUSE_TEXTS.entries()) {
    const language = languageIn(content);
    add(someone(language), 2.5 + index * 4, { content: `${content} #The_Lighthouse`, language });
  }

  const question = add(someone('en'), 2, { content: 'What was your first character called?', language: 'en' });
  let last = question;
  for (const [author, content] of [
    [reader, 'Bartholomew. He lasted eleven minutes.'],
    [writer, '阿七。现在还活着，不知道为什么。'],
    [reader, 'Eleven minutes is a long time in a burning house, to be fair.'],
    [someone('en'), 'I need the rest of this story.'],
  ] as const) {
    // Each reply answers the one before it, which makes a single chain and not four answers to the
    // question. As the map grows by one each time, every reply is 0.01 days, about 14 minutes,
    // later than the last: 41 posts give 1.59 days ago, 42 give 1.58.
    last = add(author, 2 - statuses.size * 0.01, { content, replyId: last.id });
  }

  for (let n = 0; n < 260; n += 1) addEveryday(n);

  function addEveryday(n: number) {
    // The age of remote and fresh posts, growing with n to roughly 118 days. Replies and boosts
    // work out their own from their target.
    const daysAgo = 0.4 + n / 2.2 + sample.number(0, 20) * HOUR;
    if (sample.chance(0.15)) {
      const actor = sample.pick(remote);
      add(actor, daysAgo, remoteText(actor, n));
      return;
    }
    // Collected anew each time, so everyday posts and replies can become targets too. Boosts are
    // left out, which keeps a boost from pointing at another boost.
    const earlier = [...statuses.values()].filter(({ visibility, boostedId }) => visibility === 'public' && !boostedId);
    const target = sample.pick(earlier);
    // The greatest age in days an answer may have and still come after its target. For a target 10
    // days old it is 9.9, and a draw of 80 then puts the reply 7.92 days back. For a target
    // younger than 0.1 days it is negative, and a fresh post is written instead.
    const after = (Date.now() - target.createdAt.getTime()) / 86_400_000 - 0.1;
    const friend = sample.pick(speakersOf(members, languageIn(target.content)));
    if (after > 0 && sample.chance(0.2)) {
      const language = languageOf(friend);
      add(friend, (after * sample.number(70, 99)) / 100, { content: sampleText(sample, friend, 'answer'), language, replyId: target.id });
    } else if (after > 0 && sample.chance(0.12)) add(friend, (after * sample.number(60, 99)) / 100, { boostedId: target.id });
    else {
      // Doubled entries weigh the draw: Chinese, English and Japanese come up twice as often as
      // Korean or Traditional Chinese.
      const language = sample.pick(['zh', 'zh', 'en', 'en', 'ja', 'ja', 'ko', 'zh-Hant'] as const);
      add(someone(language), daysAgo, {
        content: unsaid(language),
        language,
        attachments: sample.chance(0.2) ? [image(`everyday-${n}`)] : [],
        quotePolicy: sample.chance(0.2) ? 'followers' : 'public',
      });
    }
  }

  /** Everything else in that language comes before a text comes again. */
  function unsaid(language: TextLanguage): string {
    const rest = left.get(language) ?? [];
    // Refills with the whole list in drawn order, copied into an array of its own, so that pop
    // never shortens STATUS_TEXTS. Japanese has five texts, so the sixth call refills.
    if (rest.length === 0) rest.push(...sample.some(STATUS_TEXTS[language], STATUS_TEXTS[language].length));
    left.set(language, rest);
    return rest.pop()!;
  }
  return statuses;
}

function remoteText({ username }: RemoteActor, n: number): Partial<Status> {
  const { language, contents } = REMOTE_TEXTS[username]!;
  return { language, content: contents[n % contents.length], contentType: 'html' };
}

export function seedStatusLikes(sample: Sample, users: Map<string, User>, actors: Map<string, RemoteActor>, statuses: Map<string, Status>) {
  const likes = new Relation();
  const accounts = [...users.values()].filter(({ deletedAt }) => !deletedAt).map(({ _id }) => _id).concat([...actors.keys()]);
  // Boosts and direct posts get no likes.
  const posts = [...statuses.values()].filter(({ boostedId, visibility }) => !boostedId && visibility !== 'direct');
  posts.forEach((status, index) => {
    // The first post gets up to 55, about three in ten get none and the others up to 15. The
    // author's own like is skipped below, so the result can be one lower than the draw.
    const count = index === 0 ? 55 : sample.chance(0.3) ? 0 : sample.number(1, 15);
    for (const account of sample.some(accounts, count)) {
      if (account !== status.authorId) likes.add(account, status.id);
    }
  });
  return likes;
}

function seedPoll(sample: Sample, members: User[], options: string[], multiple: boolean, expiresAt: Date) {
  const indexes = options.map((_, index) => index);
  // Members whose email starts with 'reader' are kept out, so no poll holds a vote of theirs.
  const voters = sample.some(members.filter(({ email }) => !email.startsWith('reader')), 23);
  // Maps each voter's id to the chosen option indexes, two if several are allowed, in rising
  // order: a draw of 2 and 0 is kept as 0, 2. A plain sort compares as text, which suits indexes
  // only up to 9.
  const votes = new Map(voters.map(({ _id }) => [_id, sample.some(indexes, multiple ? 2 : 1).sort()]));
  return { options, multiple, expiresAt, votes };
}
