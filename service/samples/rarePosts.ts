/*
 * Adds posts of less common kinds to an already seeded database: media, polls, edited and unlisted
 * posts, a thread, changelog announcements and tagged talk. All of them go through one seeder, and
 * likes are handed out at the end to whatever was not there at the start. Users, remote actors and
 * changelogs must therefore be in place first.
 */
import type { StatusAttachment } from '@/contract/status';
import type { Db } from '../data/db';
import type { Sample } from '../data/sample';
import { languageOf, sampleText, writersOf } from './sampleTexts';
import { sampleAccount } from './seedUsers';
import { seedPoll } from './seedStatuses';
import { createStatusSeeder } from './statusSeeder';
import { addThread } from './thread';
import { COMMON_TAGS } from './seedTags';

/**
 * Ages are counted in days, so an hour is a fraction of one: `4 * HOUR` is about 0.17 days ago.
 */
const HOUR = 1 / 24;

/** What everyday talk lacks: film and sound, many pictures, corrections, a long thread, and the catalogue's tags. */
export function addRarePosts(sample: Sample, db: Db) {
  const seeder = createStatusSeeder(sample, db.origin, db.users, db.statuses);
  const { add, image } = seeder;
  // The accounts that people sign in with have their say elsewhere.
  const members = seeder.members.filter(({ email }) => email.startsWith('player'));
  const someone = (language: string) => sample.pick(writersOf(members, language));
  // A copy of the ids taken before the first post is added. Taken later, it would leave new posts
  // without likes.
  const known = new Set(db.statuses.keys());
  // The first remote actor in insertion order. The `!` where it is used only quiets the compiler,
  // so one has to exist.
  const [inkwell] = db.remoteActors.values();
  const film = (name: string): StatusAttachment => ({
    type: 'Video',
    url: sample.file('lamp.webm'),
    mediaType: 'video/webm',
    name,
    width: 320,
    height: 180,
  });
  const sound = (file: string, name?: string): StatusAttachment => ({
    type: 'Audio',
    url: sample.file(`${file}.wav`),
    mediaType: 'audio/wav',
    name,
  });

  add(someone('en'), 4 * HOUR, {
    content: 'We built the lamp for tonight. It turns!',
    language: 'en',
    attachments: [film('A cardboard lighthouse whose lamp turns')],
  });
  add(someone('ja'), 6 * HOUR, {
    content: '動画と写真。どちらも猫が机の下にいます。',
    language: 'ja',
    attachments: [image('under-the-table', '机の下'), film(''), image('dice-tray')],
  });
  add(someone('ko'), 8 * HOUR, {
    content: '다음 세션에 쓸 소리 두 개. 하나는 이름을 붙이지 못했어요.',
    language: 'ko',
    attachments: [sound('corridor', '복도의 발소리'), sound('unnamed')],
  });
  add(inkwell!, 10 * HOUR, {
    content: '<p>The whole island, sheet by sheet.</p>',
    contentType: 'html',
    language: 'en',
    // Other servers allow more than four, and call them documents.
    attachments: Array.from({ length: 7 }, (_, n) => ({
      ...image(`sheet-${n + 1}`, `Sheet ${n + 1}`),
      type: 'Document',
    })),
  });
  add(someone('en'), 12 * HOUR, {
    content: 'The convention is on the 14th, not the 13th. Sorry, everybody who packed already.',
    language: 'en',
    editedAt: sample.daysAgo(11 * HOUR),
  });
  add(someone('en'), 13 * HOUR, {
    content: 'What goes into the bag before a session? Choose as many as you carry.',
    language: 'en',
    poll: seedPoll(sample, members, ['Dice', 'Snacks', 'A spare pencil', 'Dread'], true, sample.daysAgo(-6)),
  });
  add(sampleAccount(db.users, 'editor'), 15 * HOUR, {
    content: '<p>从别的客户端发的：<strong>今晚八点</strong>，老地方。</p>',
    contentType: 'html',
    language: 'zh',
    visibility: 'unlisted',
  });

  addThread(seeder, someone);
  for (const changelog of db.changelogs.values()) {
    if (!changelog.publishedAt) continue;
    // Milliseconds to days, the unit in which the seeder takes ages.
    const age = (Date.now() - changelog.publishedAt.getTime()) / 86_400_000;
    const content = changelog.items.map(({ text }) => `- ${text.en}`).join('\n');
    // The new post's id is kept on the changelog, which links the two.
    changelog.statusId = add(sampleAccount(db.users, 'admin'), age, { content, language: 'en' }).id;
  }
  // Ages run from 1.3 to 1.3 + 69 × 1.4 = 97.9 days. Every third post, 24 in all, carries 恐怖, and
  // the Set keeps a tag that is drawn twice from appearing twice.
  for (let n = 0; n < 70; n += 1) {
    const writer = someone(sample.pick(['zh', 'zh', 'ja', 'en', 'ko', 'zh-Hant']));
    // One of them has enough for several pages.
    const tags = new Set([n % 3 === 0 ? '恐怖' : COMMON_TAGS[n % COMMON_TAGS.length]!, sample.pick(COMMON_TAGS)]);
    const text = sampleText(sample, writer, sample.pick(['praise', 'mixed']), 'detail');
    add(writer, 1.3 + n * 1.4, {
      content: `${text} ${[...tags].map((tag) => `#${tag}`).join(' ')}`,
      language: languageOf(writer),
    });
  }

  for (const id of db.statuses.keys()) {
    // Posts from before this call keep the likes they have.
    if (known.has(id)) continue;
    for (const fan of sample.some(members, sample.number(0, 12))) db.statusLikes.add(fan._id, id);
  }
}
