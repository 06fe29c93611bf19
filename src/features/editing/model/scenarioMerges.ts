import type { ModLicense } from '@/contract/license';
import type { ModHandout, ModLocalizationsInput } from '@/contract/mod';
import { changedList, changesOf, type Merges } from '@/frame/write/changes';
import type { ScenarioFormValues } from './ScenarioFormValues';

/** Several people look after an entry, and may have it open at once. What each did to a list is in it afterwards. */
export const SCENARIO_MERGES: Merges<ScenarioFormValues> = {
  languages: changedList,
  tags: changedList,
  imageUrls: changedList,
  relatedLinks: changedList,
  modFiles: (...lists) => changedList(...lists, ({ url }) => url),
  authors: (...lists) => changedList(...lists, ({ userId, nickName, role }) => [userId ?? nickName, role]),
  handouts: mergeHandouts,
  localizations: mergeLocalizations,
  license: mergeLicense,
};

function mergeHandouts(opened: ModHandout[], now: ModHandout[], newest: ModHandout[]) {
  const isIn = (list: ModHandout[], { key }: ModHandout) => list.some((handout) => handout.key === key);
  // Two people who each add one take the same next key.
  const own = [...now];
  now.forEach((handout, index) => {
    if (isIn(opened, handout) || !isIn(newest, handout)) return;
    const others = own.filter((other) => !isIn(newest, other));
    own[index] = { ...handout, key: nextHandoutKey([...newest, ...others]) };
  });
  return changedList(opened, own, newest, ({ key }) => key);
}

/** Plays refer to handouts by their keys, so one that was removed lends its key to no other soon. */
export function nextHandoutKey(handouts: readonly ModHandout[]) {
  let number = handouts.length + 1;
  while (handouts.some(({ key }) => key === `ho${number}`)) number += 1;
  return `ho${number}`;
}

/** Title and description of each language are texts of their own. */
function mergeLocalizations(...versions: [ModLocalizationsInput, ModLocalizationsInput, ModLocalizationsInput]) {
  const [opened, now, newest] = versions.map((localizations) =>
    Object.entries(localizations).flatMap(([language, texts]) =>
      Object.entries(texts).flatMap(([field, text]) => (text ? [{ language, field, text }] : [])),
    ),
  ) as [Text[], Text[], Text[]];
  return changedList(opened, now, newest, ({ language, field }) => [language, field]).reduce<ModLocalizationsInput>(
    (merged, { language, field, text }) => ({ ...merged, [language]: { ...merged[language], [field]: text } }),
    {},
  );
}

interface Text {
  language: string;
  field: string;
  text: string;
}

/** A licence is one statement; where it stands, what proves it and who may stream are others. */
function mergeLicense(opened: ModLicense, now: ModLicense, newest: ModLicense): ModLicense {
  const { key, version, terms, ...others } = changesOf(opened, now);
  const isOther = [key, version, terms].some((change) => change !== undefined);
  const statement = isOther && { key: now.key, version: now.version, terms: now.terms };
  return { ...newest, ...others, ...statement };
}
