import type { TFunction } from 'i18next';
import type { ModListItem } from '@/contract/mod';
import { getLanguageLabel } from '@/i18n/getLanguageLabel';
import { formatPlayerNumber } from '../formatPlayerNumber';

type Facts = Pick<ModListItem, 'playerNumber' | 'languages'> & { systemLabel: string };

/** A scenario in one line: "Call of Cthulhu · 2-4P · Japanese". */
export function formatModMeta({ systemLabel, playerNumber, languages }: Facts, t: TFunction) {
  const players = formatPlayerNumber(playerNumber);
  const [language] = languages;
  return [
    systemLabel,
    players && players + t('scenario.playerSuffix', { defaultValue: '' }),
    language && getLanguageLabel(language, t),
  ]
    .filter(Boolean)
    .join(' · ');
}
