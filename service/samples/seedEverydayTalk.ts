/*
 * Adds 260 statuses to the timeline through the seeder: posts from remote actors, answers, boosts
 * and new posts by members. Every turn draws a target and a friend who speaks its language, then a
 * number from 1 to 100 decides which kind is added. Answers and boosts are dated by their target,
 * the other two by the turn.
 */
import type { RemoteActor } from '../data/remoteActors';
import type { Sample } from '../data/sample';
import { isForAll, type Status } from '../data/statuses';
import { languageIn } from './languageIn';
import { languageOf, sampleText, speakersOf } from './sampleTexts';
import type { TextLanguage } from './sentences';
import type { StatusSeeder } from './statusSeeder';
import { REMOTE_TEXTS, STATUS_TEXTS } from './statusTexts';

const DAY = 86_400_000;

/** Four months of it: people write, answer and boost one another, mostly in the language that they find there. */
export function seedEverydayTalk(sample: Sample, seeder: StatusSeeder, remote: RemoteActor[]) {
  const { members, statuses, add, image, someone } = seeder;
  const nextText = textsInTurn(sample);

  for (let n = 0; n < 260; n += 1) {
    // The turns go back in time: the first is at least 0.4 days old, the last about 118.
    const daysAgo = 0.4 + n / 2.2 + sample.number(0, 20) / 24;
    // There must be a status for all before the first turn, as its text and date are read in any
    // case.
    const target = sample.pick([...statuses.values()].filter(isForAll));
    const friend = sample.pick(speakersOf(members, languageIn(target.content)));
    // Also in days ago: for a target 10 days old this gives 6 to 9.9, which is after the target
    // and before now.
    const later = (((Date.now() - target.createdAt.getTime()) / DAY) * sample.number(60, 99)) / 100;
    // About 15 percent come from remote actors, 15 are answers, 8 are boosts and the remaining 62
    // are new posts.
    const kind = sample.number(1, 100);

    if (kind <= 15) {
      const actor = sample.pick(remote);
      add(actor, daysAgo, remoteText(actor, n));
    } else if (kind <= 30) {
      const content = sampleText(sample, friend, 'answer');
      add(friend, later, { content, language: languageOf(friend), replyId: target.id });
    } else if (kind <= 38) {
      add(friend, later, { boostedId: target.id });
    } else {
      // Repeats are weights: zh, en and ja come up twice as often as ko and zh-Hant.
      const language = sample.pick(['zh', 'zh', 'en', 'en', 'ja', 'ja', 'ko', 'zh-Hant'] as const);
      add(someone(language), daysAgo, {
        content: nextText(language),
        language,
        attachments: sample.chance(0.2) ? [image(`everyday-${n}`)] : [],
        quotePolicy: sample.chance(0.2) ? 'followers' : 'public',
      });
    }
  }
}

/**
 * The number goes round the actor's texts, so with three of them turn 7 takes the second. The
 * username must have an entry in REMOTE_TEXTS.
 */
export function remoteText({ username }: RemoteActor, n: number): Partial<Status> {
  const { language, contents } = REMOTE_TEXTS[username]!;
  return { language, content: contents[n % contents.length], contentType: 'html' };
}

/** All texts of a language come before one comes again. */
function textsInTurn(sample: Sample) {
  const unsaid = new Map<TextLanguage, string[]>();
  return (language: TextLanguage): string => {
    const texts = STATUS_TEXTS[language];
    const rest = unsaid.get(language) ?? [];
    if (rest.length === 0) rest.push(...sample.some(texts, texts.length));
    // Stores the list on first use; after that it is the same array, which the pop below shortens
    // until it is filled again.
    unsaid.set(language, rest);
    return rest.pop()!;
  };
}
