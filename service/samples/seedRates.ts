/*
 * Writes the reviews and the reactions to them, and ends by scoring the scenarios from both. The
 * first scenario is treated apart: it gets the hand-written reviews, then sampled ones from other
 * members. The rest draw their writers from those who speak their languages, in numbers set by
 * name or by chance. Sampled reviews come from sampleRate, which leaves the text to remarkFor and
 * the tags to tagsFor.
 */
import { LIKE_ATTITUDES } from '@/contract/like';
import { PLAY_DURATIONS, PLAY_MODES } from '@/contract/playFacets';
import { rateTagsFor, suggestRateTags } from '@/contract/rateTagRules';
import type { Mod } from '../data/mods';
import { createRate, type Rate, type Rates } from '../data/rates';
import { react, type Reactions } from '../data/reactions';
import type { Sample } from '../data/sample';
import { scoreMods } from '../data/scoreMods';
import type { User } from '../data/users';
import { lighthouseReviews } from './lighthouseReviews';
import { joinSentences, sampleSentences, sampleText, speakersOf } from './sampleTexts';
import { sampleAccount, settledMembers } from './seedUsers';

/**
 * Some scenarios are known to everybody, many to few, some to nobody, and people review what they read in
 * their own language. The newcomer has written nothing, and the reader has yet to review The Lighthouse.
 */
export function seedRates(
  sample: Sample,
  users: Map<string, User>,
  mods: Map<string, Mod>,
  reactions: Reactions,
): Rates {
  const members = settledMembers(users);
  const reader = sampleAccount(users, 'reader');
  const [lighthouse, ...others] = mods.values();
  const rates: Rates = new Map();

  // A review is dated at 1 to 95 percent of the scenario's age, so it never comes before the
  // scenario unless given says otherwise: 200 days and a draw of 50 make it 100 days old. Writers
  // who are drawn as their own readers are skipped, so there may be one reaction fewer than asked
  // for.
  const add = (mod: Mod, writer: User, given: Partial<Rate>, readers: number, love = 0.7) => {
    const age = (Date.now() - mod.createdAt.getTime()) / 86_400_000;
    const createdAt = sample.daysAgo((age * sample.number(1, 95)) / 100);
    const rate = createRate({
      _id: sample.id(rates.size + 1),
      userId: writer._id,
      modId: mod._id,
      createdAt,
      ...given,
    });
    rates.set(rate._id, rate);
    for (const one of sample.some(members, readers)) {
      const attitude = sample.chance(love) ? 'like' : sample.pick(LIKE_ATTITUDES);
      if (one !== writer) react(reactions, one._id, rate._id, attitude);
    }
  };

  if (lighthouse) {
    // Whoever has a hand-written review leaves this set, as does the reader, so that the sampling
    // below cannot give them a second one.
    const rest = new Set(members);
    rest.delete(reader);
    Object.entries(lighthouseReviews(sample, reader)).forEach(([nickName, review], index) => {
      // Each nickname among the hand-written reviews must belong to a settled member, or add fails
      // on the missing writer.
      const writer = members.find((user) => user.nickName === nickName)!;
      rest.delete(writer);
      add(lighthouse, writer, review, Math.max(14, 58 - index * 9), 0.97);
    });
    for (const writer of sample.some(speakersOf([...rest], ...lighthouse.languages), 38)) {
      add(lighthouse, writer, sampleRate(sample, lighthouse, writer), sample.number(0, 9));
    }
  }

  // The reader is filtered out of the usual draw below and writes only for these, none of them
  // among the first eight after The Lighthouse.
  const readByReader = new Set(
    sample.some(
      others.slice(8).filter(({ languages }) => languages.includes('en')),
      24,
    ),
  );
  for (const mod of others) {
    // Squaring makes most scenarios little known: draws of 30, 60 and 100 give 1, 4 and 11
    // writers. A listed 0 stands, because only a missing title falls through to the draw.
    const popularity = KNOWN_TO[mod.title] ?? Math.round(sample.number(0, 100) ** 2 / 900);
    const readers = speakersOf(members, ...mod.languages).filter((user) => user !== reader);
    const writers = sample.some(readers, popularity);
    if (readByReader.has(mod)) writers.push(reader);
    // What was merged into The Lighthouse brought other versions of their reviews along.
    if (mod.merge?.targetId === lighthouse?._id) {
      writers.push(...members.filter(({ nickName }) => /^(Fern|山月)$/.test(nickName)));
    }
    for (const writer of writers) {
      // A draw within a draw leans towards few reactions, with 12 as the limit.
      add(mod, writer, sampleRate(sample, mod, writer), sample.number(0, sample.number(0, 12)));
    }
  }

  scoreMods(mods, rates, reactions);
  return rates;
}

/** How many have reviewed the scenarios that people look for by name. */
const KNOWN_TO: Record<string, number> = {
  'Blank Page': 0,
  'Two Chairs, One Candle': 2,
  青灯夜话: 9,
  雾港来信: 21,
  'Lighthouse (first edition)': 0,
};

/**
 * One in 25 is of type 1 and carries nothing else. Otherwise a given score is kept, 0 included, or
 * one is drawn and capped, so 8 + 4 becomes 10. Details such as duration and difficulty stay null
 * when view is 2.
 */
export function sampleRate(sample: Sample, mod: Mod, writer: User, score?: number): Partial<Rate> {
  if (sample.chance(0.04)) return { type: 1 };
  const rate = score ?? (sample.chance(0.05) ? 0 : Math.min(10, sample.number(2, 8) + sample.number(0, 4)));
  const hasDetails = sample.chance(0.5);
  const view = sample.pick([0, 0, 0, 1, 1, 2] as const);
  return {
    rate,
    view,
    remark: sample.chance(0.75) ? remarkFor(sample, writer, rate) : '',
    tags: sample.chance(0.5) ? tagsFor(sample, mod, rate) : [],
    playDuration: hasDetails && view !== 2 ? sample.pick(PLAY_DURATIONS) : null,
    playMode: hasDetails && view !== 2 ? sample.pick(PLAY_MODES) : null,
    difficulty: hasDetails && view !== 2 ? sample.pick([1, 2, 3] as const) : null,
    isAnonymous: sample.chance(0.05),
    accessLevel: sample.chance(0.03) ? 'private' : 'public',
    isFolded: sample.chance(0.03),
    isTranslated: sample.chance(0.05),
  };
}

function remarkFor(sample: Sample, writer: User, rate: number) {
  // 7 and up is praise, 5 and 6 are mixed, 1 to 4 blame. A 0 counts as mixed and must be caught
  // before it falls through to blame.
  const tone = rate >= 7 ? 'praise' : rate >= 5 || rate === 0 ? 'mixed' : 'blame';
  const [first = '', second = '', ...more] = sampleSentences(
    sample,
    writer,
    tone,
    'detail',
    tone,
    'mixed',
    'detail',
    'detail',
  );
  const short = sample.chance(0.5) ? first : joinSentences(writer, [first, second]);
  if (sample.chance(0.6)) return short;
  // The blank lines let the text inside the element be read as Markdown.
  const ending = `<details><summary>!</summary>\n\n${sampleText(sample, writer, 'spoiler')}\n\n</details>`;
  const long = [first, `**${second}**`, joinSentences(writer, more), ...(sample.chance(0.3) ? [ending] : [])];
  return long.join('\n\n');
}

function tagsFor(sample: Sample, mod: Mod, rate: number) {
  const tags = rateTagsFor(mod.gameSystemId);
  // Takes one to five of the suggestions that suit the score, so tags and score do not contradict
  // each other.
  return sample.some(suggestRateTags(tags, rate, 10), sample.number(1, 5)).map(({ key }) => key);
}
