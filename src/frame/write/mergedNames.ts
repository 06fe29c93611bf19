import { mergedList } from './mergedList';

const NAMES = /[,，、;；\n][^,，、;；\n]*/g;

/** What two people did to the names in one field, with the commas that stand there. */
export function mergedNames(...texts: [opened: string, now: string, newest: string]) {
  // The first name gets one as well: it may end up behind another.
  const comma = /[,，、;；\n]\s*/.exec(texts.join(' '))?.[0] ?? ', ';
  const [opened, now, newest] = texts.map((text) =>
    `${comma}${text}`.match(NAMES)!.map((name) => name.trimEnd()).filter(withoutComma),
  ) as [string[], string[], string[]];
  return withoutComma(mergedList(opened, now, newest, withoutComma).join(''));
}

const withoutComma = (name: string) => name.replace(/^[,，、;；\n]\s*/, '');
