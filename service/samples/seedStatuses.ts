/*
 * Writes the timeline through one seeder, which collects every post made here and in the everyday
 * talk that follows. The posts made by hand come first, and some are kept in variables because
 * later ones quote, boost or answer them by id. Each is given its age in days, so a smaller number
 * means a newer post.
 */
import type { RemoteActor } from '../data/remoteActors';
import type { Sample } from '../data/sample';
import type { User } from '../data/users';
import { languageIn } from './languageIn';
import { remoteText, seedEverydayTalk } from './seedEverydayTalk';
import { createStatusSeeder } from './statusSeeder';
import { LIGHTHOUSE_TEXTS, LONG_POST } from './statusTexts';
import { sampleAccount } from './seedUsers';

/**
 * Ages are counted in days, so 3 * HOUR is 0.125.
 */
const HOUR = 1 / 24;

/** Four months of posts: a few made for what they show, the rest everyday talk. */
export function seedStatuses(
  sample: Sample,
  origin: string,
  users: Map<string, User>,
  actors: Map<string, RemoteActor>,
) {
  const seeder = createStatusSeeder(sample, origin, users);
  const { members, add, image, someone } = seeder;
  const reader = sampleAccount(users, 'reader');
  const writer = sampleAccount(users, 'editor');
  const moderator = sampleAccount(users, 'moderator');
  const remote = [...actors.values()];

  // Kept because two quotes and two boosts further down need its id.
  const long = add(someone('en'), 2 * HOUR, { content: LONG_POST, language: 'en', isPinned: true });
  const lamp = add(reader, 3 * HOUR, {
    content: 'Ran #The_Lighthouse again. This time the lamp stayed lit until the very end :lantern: #TRPG',
    language: 'en',
    attachments: [image('lighthouse', 'A hand-drawn map of the lighthouse and its stairs')],
    isPinned: true,
  });
  // A negative age lies ahead, so this poll stays open for three more days. The next one is 20
  // days old and closed 17 days ago, which shows a finished poll.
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
  // Has neither text nor language, to show a post that consists of its picture alone.
  add(someone('en'), 14 * HOUR, {
    content: '',
    attachments: [image('only-picture', 'Dice on a rainy window sill')],
  });
  add(moderator, 16 * HOUR, {
    content: 'Miraさん、来週の卓の件です。詳細はここで。',
    language: 'ja',
    visibility: 'direct',
    recipientIds: [reader._id],
  });
  add(reader, 18 * HOUR, {
    content: 'Only for friends: I am writing a scenario. Do not tell anyone.',
    language: 'en',
    visibility: 'followers',
    quotePolicy: 'nobody',
  });
  // Accounts are taken by position, so this depends on the order of the actors map. The card is
  // added on top of what remoteText returns.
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
    attachments: [
      {
        type: 'Audio',
        url: sample.file('rain.wav'),
        mediaType: 'audio/wav',
        name: 'Rain on the lantern room',
      },
    ],
  });
  add(someone('ja'), 1.15, { content: ':d20: :d20: :natural_one:', language: 'ja' });
  // A quote or boost must be younger than its target. The long post is 2 hours or 0.083 days old,
  // so 0.07, 0.06 and 0.05 all come after it; the map at 0.125 is boosted at 0.1.
  const quoted = { quote: { statusId: long.id, state: 'accepted' as const } };
  add(reader, 0.07, { content: 'Number three. Number three!', language: 'en', ...quoted });
  add(someone('en'), HOUR, {
    content: 'Look at that map!',
    language: 'en',
    quote: { statusId: lamp.id, state: 'accepted' },
  });
  // The only quote still pending; the others are accepted.
  add(remote[2]!, 0.15, {
    content: '<p>Seconded.</p>',
    contentType: 'html',
    language: 'en',
    quote: { statusId: poll.id, state: 'pending' },
  });
  add(remote[0]!, 0.05, { boostedId: long.id });
  add(moderator, 0.06, { boostedId: long.id });
  add(moderator, 0.1, { boostedId: lamp.id });

  // The language is detected from the text, and the author is then chosen to match. Ages go 2.5,
  // 6.5, 10.5 days and so on.
  for (const [index, content] of LIGHTHOUSE_TEXTS.entries()) {
    const language = languageIn(content);
    add(someone(language), 2.5 + index * 4, { content: `${content} #The_Lighthouse`, language });
  }

  const question = add(someone('en'), 2, {
    content: 'What was your first character called?',
    language: 'en',
  });
  // Moves along with each reply, so the thread is one chain in which every post answers the one
  // before, not the question.
  let last = question;
  for (const [author, content] of [
    [reader, 'Bartholomew. He lasted eleven minutes.'],
    [writer, '阿七。现在还活着，不知道为什么。'],
    [reader, 'Eleven minutes is a long time in a burning house, to be fair.'],
    [someone('en'), 'I need the rest of this story.'],
  ] as const) {
    // The number of posts grows with each add, which makes every reply 0.01 days, about 14
    // minutes, newer than the last. With 200 posts or more before it the date would no longer lie
    // in the past.
    last = add(author, 2 - seeder.statuses.size * 0.01, { content, replyId: last.id });
  }

  seedEverydayTalk(sample, seeder, remote);
  return seeder.statuses;
}

/** Most have voted already; the reader has not. */
export function seedPoll(
  sample: Sample,
  members: User[],
  options: string[],
  multiple: boolean,
  expiresAt: Date,
) {
  const indexes = options.map((_, index) => index);
  const voters = sample.some(
    members.filter(({ email }) => !email.startsWith('reader')),
    23,
  );
  // Votes are option indexes by user id, two for a multiple poll and one otherwise. The plain sort
  // compares them as text, which is in order as long as there are at most ten options.
  const votes = new Map(voters.map(({ _id }) => [_id, sample.some(indexes, multiple ? 2 : 1).sort()]));
  return { options, multiple, expiresAt, votes };
}
