import type { ModLicense } from '@/contract/license';
import type { ModHandout, ModLocalizationsInput } from '@/contract/mod';
import { changesOf, isStored } from '@/frame/write/changes';
import { mergedList } from '@/frame/write/mergedList';
import { mergedNames } from '@/frame/write/mergedNames';
import { mergedRecord, type Merges } from '@/frame/write/mergedRecord';
import { mergedText } from '@/frame/write/mergedText';
import type { ScenarioFormValues } from './ScenarioFormValues';

/** Several people look after an entry, and may have it open at once. What each did to a list is in it afterwards. */
export const SCENARIO_MERGES: Merges<ScenarioFormValues> = {
  alias: mergedNames,
  description: mergedText,
  languages: mergedList,
  tags: mergedList,
  imageUrls: mergedList,
  relatedLinks: mergedList,
  modFiles: (...lists) => mergedList(...lists, ({ url }) => url),
  authors: (...lists) => mergedList(...lists, ({ userId, nickName, role }) => [userId ?? nickName.trim(), role.trim()]),
  handouts: mergeHandouts,
  localizations: mergeLocalizations,
  license: mergeLicense,
};

function mergeHandouts(opened: ModHandout[], now: ModHandout[], newest: ModHandout[]) {
  const isIn = (list: ModHandout[], { key }: ModHandout) => list.some((handout) => handout.key === key);
  // Two people who each add one take the same next key. After a lost answer it is one's own that stands there.
  const own = [...now];
  now.forEach((handout, index) => {
    if (isIn(opened, handout) || !isIn(newest, handout) || newest.some((other) => isStored(handout, other))) return;
    const others = own.filter((other) => !isIn(newest, other));
    own[index] = { ...handout, key: nextHandoutKey([...newest, ...others]) };
  });
  return mergedList(opened, own, newest, ({ key }) => key, (...versions) =>
    mergedRecord(...versions, { description: mergedText }),
  );
}

/** Plays refer to handouts by their keys, so one that was removed lends its key to no other soon. */
export function nextHandoutKey(handouts: readonly ModHandout[]) {
  let number = handouts.length + 1;
  while (handouts.some(({ key }) => key === `ho${number}`)) number += 1;
  return `ho${number}`;
}

/** Title and description of each language are texts of their own. */
function mergeLocalizations(opened: ModLocalizationsInput, now: ModLocalizationsInput, newest: ModLocalizationsInput) {
  const languages = Object.keys({ ...newest, ...now });
  return languages.reduce<ModLocalizationsInput>((merged, language) => {
    const [before, own, latest] = [opened, now, newest].map((all) => ({ title: '', description: '', ...all[language] }));
    const { title, description } = mergedRecord(before!, own!, latest!, { description: mergedText });
    if (!title && !description) return merged;
    return { ...merged, [language]: { ...(title && { title }), ...(description && { description }) } };
  }, {});
}

/** A licence is one statement; where it stands, what proves it and who may stream are others. */
function mergeLicense(opened: ModLicense, now: ModLicense, newest: ModLicense): ModLicense {
  const { key, version, terms, ...others } = changesOf(opened, now);
  const isOther = [key, version, terms].some((change) => change !== undefined);
  const statement = isOther && { key: now.key, version: now.version, terms: now.terms };
  return { ...newest, ...others, ...statement };
}
