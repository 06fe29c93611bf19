import { contentLanguage } from '@/contract/contentLanguage';
import type { Sample } from '../data/sample';
import type { User } from '../data/users';
import { languageIn } from './languageIn';
import { SENTENCES } from './sentences';

type Tone = keyof typeof SENTENCES;

/** A few sentences in the member's own language, one for each tone. */
export const sampleText = (sample: Sample, writer: User, ...tones: Tone[]) =>
  joinSentences(writer, sampleSentences(sample, writer, ...tones));

/** The same one by one; none comes twice. */
export function sampleSentences(sample: Sample, writer: User, ...tones: Tone[]): string[] {
  const language = languageOf(writer);
  const said = new Set<string>();
  for (const tone of tones) {
    const unsaid = SENTENCES[tone]
      .map((sentence) => sentence[language])
      .filter((sentence) => !said.has(sentence));
    if (unsaid.length > 0) said.add(sample.pick(unsaid));
  }
  return [...said];
}

export const joinSentences = (writer: User, sentences: string[]) =>
  sentences.join(['en', 'ko'].includes(languageOf(writer)) ? ' ' : '');

/** Sample members write as their names are written. */
export const languageOf = ({ nickName }: User) => languageIn(nickName);

/** Those of the members who write exactly so. */
export const writersOf = (members: readonly User[], language: string) =>
  members.filter((member) => languageOf(member) === language);

export const speaks = (member: User, languages: readonly string[]) =>
  languages.some((language) => contentLanguage(language) === contentLanguage(languageOf(member)));

/** Those of the members who have something to say in one of the languages. */
export const speakersOf = (members: readonly User[], ...languages: string[]) =>
  members.filter((member) => speaks(member, languages));
