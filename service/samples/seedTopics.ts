import { mentionMarkdown } from '@/richtext/mentionMarkdown';
import type { Mod } from '../data/mods';
import { react, type Reactions } from '../data/reactions';
import type { Sample } from '../data/sample';
import { createTopic, type Topic, type Topics } from '../data/topics';
import type { User } from '../data/users';
import { speaks, writersOf } from './sampleTexts';
import { TOPIC_TEXTS } from './topicTexts';
import { sampleAccount, settledMembers } from './seedUsers';

/** The forum: questions, reports, spoilers behind their gate; the newest ones from today. */
export function seedTopics(
  sample: Sample,
  users: Map<string, User>,
  mods: Map<string, Mod>,
  reactions: Reactions,
): Topics {
  const members = settledMembers(users);
  const [lighthouse, ...others] = [...mods.values()];
  const topics: Topics = new Map();

  function add(given: Partial<Topic> & Pick<Topic, 'title' | 'content' | 'authorId'>, daysAgo: number) {
    const topic = createTopic({
      _id: sample.id(topics.size + 1),
      readCount: sample.number(0, 70) ** 2,
      createdAt: sample.daysAgo(daysAgo),
      ...given,
    });
    topics.set(topic._id, topic);
    for (const fan of sample.some(members, sample.number(0, 30))) {
      react(reactions, fan._id, topic._id, sample.chance(0.9) ? 'like' : 'dislike');
    }
  }

  const reader = sampleAccount(users, 'reader');
  const editor = sampleAccount(users, 'editor');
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
      content:
        'The keeper has been dead since the first scene.\n\n> He signs the log book with tomorrow’s date.\n\nOnce you know that, read the second handout again.',
    },
    6,
  );
  add(
    { title: 'Maps for grown-up tables', authorId: reader._id, isNSFW: true, content: 'Not for the office.' },
    30,
  );

  const texts = Object.entries(TOPIC_TEXTS).flatMap(([language, all]) =>
    all.map((text) => ({ language, text })),
  );
  sample.some(texts, texts.length).forEach(({ language, text: [title, content] }, n) => {
    const author = sample.pick(writersOf(members, language));
    const known = others.filter(({ languages }) => speaks(author, languages));
    const modIds = sample.some(known, sample.pick([0, 0, 0, 1, 1, 3])).map(({ _id }) => _id);
    add({ title, content, authorId: author._id, isSpoiler: sample.chance(0.1), modIds }, n * n * 0.4 + 0.1);
  });
  return topics;
}
