import { SENTENCES, type TextLanguage } from './reviewSentences';
import type { Sample } from './sample';
import type { User } from './users';

type Tone = keyof typeof SENTENCES;

/** A few sentences in the member's own language, one for each tone. */
export const sampleText = (sample: Sample, writer: User, ...tones: Tone[]) =>
  joinSentences(writer, sampleSentences(sample, writer, ...tones));

/** The same one by one; none comes twice. */
export function sampleSentences(sample: Sample, writer: User, ...tones: Tone[]): string[] {
  const language = languageOf(writer);
  const said = new Set<string>();
  for (const tone of tones) {
    const unsaid = SENTENCES[tone].map((sentence) => sentence[language]).filter((sentence) => !said.has(sentence));
    if (unsaid.length > 0) said.add(sample.pick(unsaid));
  }
  return [...said];
}

export const joinSentences = (writer: User, sentences: string[]) =>
  sentences.join(['en', 'ko'].includes(languageOf(writer)) ? ' ' : '');

/** Sample members write as their names are written. */
export function languageOf({ nickName }: User): TextLanguage {
  if (/[\u3040-\u30ff]/.test(nickName)) return 'ja';
  if (/[\uac00-\ud7af]/.test(nickName)) return 'ko';
  if (/[霧紙運燈貓]/.test(nickName)) return 'zh-Hant';
  return /[\u4e00-\u9fff]/.test(nickName) ? 'zh' : 'en';
}
