import { type RecruitCopy, recruitLabel } from './recruitCopy';
import type { RecruitFacts } from './recruitFacts';
import type { RecruitFields } from './recruitFields';

export type RecruitCardModel = ReturnType<typeof recruitCardModel>;

/** What every design draws. */
export function recruitCardModel(fields: RecruitFields, facts: RecruitFacts, copy: RecruitCopy) {
  const { role, useCover, picture, tags, contact, qr, format, duration, players, tools, conditions } = fields;
  const { id, title, systemId, systemName, pictures } = facts;
  return {
    system: systemName,
    recruit: recruitLabel(role, systemId, copy),
    title,
    coverUrl: (useCover && (pictures[picture] ?? pictures[0])) || null,
    tags,
    contact,
    qr: qr.trim(),
    dates: fields.dates.filter(Boolean),
    format: formatText(fields, copy),
    formatName: copy.formats[format],
    duration,
    serial: `No.${id.slice(-10).toUpperCase()}`,
    players,
    tools,
    conditions,
    labels: { ...copy.labels, players: playersLabel(fields, copy) },
  };
}

/** The labelled facts of the post's text. */
export function recruitRows(fields: RecruitFields, copy: RecruitCopy) {
  const { labels } = copy;
  return [
    { label: labels.dates, value: fields.dates.filter(Boolean).join(' / ') },
    { label: labels.format, value: formatText(fields, copy) },
    { label: playersLabel(fields, copy), value: fields.players },
    { label: labels.tools, value: fields.tools },
    { label: labels.conditions, value: fields.conditions },
  ].filter(({ value }) => value);
}

const formatText = ({ format, duration }: RecruitFields, { formats }: RecruitCopy) =>
  [formats[format], duration].filter(Boolean).join(' · ');

/** Who looks for a game master tells who is there already. */
const playersLabel = ({ role }: RecruitFields, { labels, partyLabel }: RecruitCopy) =>
  role === 'pl' ? labels.players : partyLabel;
