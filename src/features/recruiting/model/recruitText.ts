import { recruitRows } from './recruitCardModel';
import { masterOf, type RecruitCopy, recruitLabel } from './recruitCopy';
import type { RecruitFacts } from './recruitFacts';
import type { RecruitFields } from './recruitFields';

/** The post that goes with a poster. */
export function recruitText(fields: RecruitFields, facts: RecruitFacts, copy: RecruitCopy) {
  const { title, systemId, systemName } = facts;
  return [
    `【${systemName} ${recruitLabel(fields.role, systemId, copy)}】`,
    `「${title}」`,
    '',
    ...recruitRows(fields, copy).map(({ label, value }) => label + copy.colon + value),
    fields.contact,
    '',
    hashtags(fields, facts, copy).filter(Boolean).join(' '),
  ]
    .join('\n')
    .replace(/\n{3,}/g, '\n\n')
    .trim();
}

function hashtags({ role }: RecruitFields, { title, systemId }: RecruitFacts, copy: RecruitCopy) {
  const master = masterOf(systemId);
  return [
    ...copy.hashtags,
    master === 'kp' && copy.cocHashtag,
    role === 'kp' && copy.masterHashtag[master],
    scenarioHashtag(title),
    '#orvanel',
  ];
}

/** Empty for a title without letters: digits alone are no hashtag. */
export function scenarioHashtag(title: string) {
  const word = title.replace(/[^\p{L}\p{N}_]/gu, '');
  return /\p{L}/u.test(word) ? `#${word}` : '';
}
