/*
 * Builds the sample forum: three fixed topics, then 58 random ones whose title and text follow the
 * language of their author. Each goes through the inner add, which numbers it by the size of the
 * map and draws its likes and dislikes straight away. The topics are returned, while the reactions
 * land in the object the caller passes in.
 */
import { mentionMarkdown } from '@/richtext/mentionMarkdown';
import type { Mod } from './mods';
import { react, type Reactions } from './reactions';
import type { Sample } from './sample';
import { languageOf, sampleText } from './sampleTexts';
import type { Topic, Topics } from './topics';
import { sampleAccount, type User } from './users';

/**
 * Keyed by what languageOf returns; a language added there needs its titles here.
 */
const TITLES = {
  en: ['How do you end a session that has run late?', 'Looking for a horror scenario without jump scares', 'My players befriended the monster', 'Show me your handouts', 'First time as keeper tomorrow, help!'],
  zh: ['带团第一次冷场怎么办？', '求推荐适合两个人的短团', '你们的骰子有名字吗', '长团开到第三年，说点心里话', '如何优雅地劝玩家放下那把斧头'],
  'zh-Hant': ['大家都怎麼整理跑團紀錄？', '第一次當守密人的心得', '有沒有適合雨天的劇本'],
  ja: ['初めてのKP、準備のコツを教えてください', '秘匿HOのある卓、どう募集していますか', 'うちの探索者を紹介させてください'],
  ko: ['초보 수호자에게 추천하는 시나리오는?', '주사위가 저를 미워합니다', '세션 중 간식 추천해 주세요'],
};

/** The forum: questions, long reports, spoilers behind their gate; the newest ones from today. */
export function seedTopics(sample: Sample, users: Map<string, User>, mods: Map<string, Mod>, reactions: Reactions): Topics {
  const members = [...users.values()].filter((user) => !user.deletedAt && user.username);
  // The first scenario is set apart for the two fixed topics about it, and the random ones choose
  // from the rest.
  const [lighthouse, ...others] = [...mods.values()];
  const topics: Topics = new Map();

  function add(given: Partial<Topic> & Pick<Topic, 'title' | 'content' | 'authorId'>, daysAgo: number) {
    // Squaring the draw keeps most counts low with a few high ones: 10 gives 100 reads, 70 gives
    // 4900. The fields in given come last and replace these defaults.
    const topic: Topic = {
      _id: sample.id(topics.size + 1),
      contentType: 'markdown',
      isSpoiler: false,
      isNSFW: false,
      isHighlight: false,
      readCount: sample.number(0, 70) ** 2,
      createdAt: sample.daysAgo(daysAgo),
      modIds: [],
      ...given,
    };
    topics.set(topic._id, topic);
    for (const fan of sample.some(members, sample.number(0, 30))) react(reactions, fan._id, topic._id, sample.chance(0.9) ? 'like' : 'dislike');
  }

  const reader = sampleAccount(users, 'reader');
  const editor = sampleAccount(users, 'editor');
  // Without any scenarios this is empty, and the topics are made all the same, tied to none.
  const aboutLighthouse = lighthouse ? [lighthouse._id] : [];
  add(
    {
      title: 'The Lighthouse: what happened at your table?',
      authorId: reader._id,
      isHighlight: true,
      modIds: aboutLighthouse,
      content: `Everybody seems to end this one differently. **Ours** left by the window.\n\n1. Who held the lamp?\n2. Who opened the log book?\n3. Did anybody feed the goose?\n\n![Our map after four hours](${sample.picture('wide', 'map')})\n\n${mentionMarkdown(editor)}you promised to tell yours.`,
    },
    2.5,
  );
  add(
    {
      title: 'The Lighthouse, explained (whole ending inside)',
      authorId: editor._id,
      isSpoiler: true,
      modIds: aboutLighthouse,
      content: 'The keeper has been dead since the first scene.\n\n> He signs the log book with tomorrow’s date.\n\nOnce you know that, read the second handout again.',
    },
    6,
  );
  add({ title: 'Maps for grown-up tables', authorId: reader._id, isNSFW: true, content: 'Not for the office.' }, 30);

  for (let n = 0; n < 58; n += 1) {
    const author = sample.pick(members);
    const paragraphs = Array.from({ length: sample.pick([1, 1, 2, 6]) }, () => sampleText(sample, author, 'mixed', 'detail', 'praise'));
    const title = sample.pick<string>(TITLES[languageOf(author)]);
    const isSpoiler = sample.chance(0.1);
    // Half of the entries are 0, so many topics belong to no scenario.
    const modIds = sample.some(others, sample.pick([0, 0, 0, 1, 1, 3])).map(({ _id }) => _id);
    // The gaps widen with the square of n, which makes recent topics dense and old ones sparse:
    // 0.1 days ago for the first, 20.1 for n = 10 and 649.9 for the last.
    add({ title, authorId: author._id, content: paragraphs.join('\n\n'), isSpoiler, modIds }, n * n * 0.2 + 0.1);
  }
  return topics;
}
