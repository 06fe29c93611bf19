import { useTranslation } from 'react-i18next';
import { useContentLocale } from '@/catalogue/contentLocale';
import { gameSystemName } from '@/catalogue/gameSystemName';
import { useGameSystems } from '@/features/systems/queries';
import { getLanguageLabel } from '@/i18n/getLanguageLabel';
import { useFilterStore, type ScenarioFilters } from '../filterStore';
import { rangeText } from '../filters/playerRange';
import { without } from '../filters/without';

export interface ActiveChip {
  key: string;
  label: string;
  onRemove: () => void;
}

export function useActiveChips(keyword: string, clearKeyword: () => void): ActiveChip[] {
  const { t } = useTranslation(['translation', 'scenario']);
  const locale = useContentLocale();
  const { filters, setFilters } = useFilterStore();
  const { gameSystem, isForeign, tags = [], languages = [], minPlayer, maxPlayer } = filters;
  const { data: systems } = useGameSystems();
  const system = systems?.find(({ id }) => id === gameSystem);

  const chip = (key: string, label: string, changes: ScenarioFilters): ActiveChip => ({
    key,
    label,
    onRemove: () => setFilters(changes),
  });
  const chips: ActiveChip[] = [];
  if (keyword) chips.push({ key: 'keyword', label: keyword, onRemove: clearKeyword });
  if (isForeign !== undefined) {
    const source = isForeign ? 'filter.sourceOptions.community' : 'filter.sourceOptions.official';
    chips.push(chip('source', t(source), { isForeign: undefined }));
  }
  if (gameSystem !== undefined) {
    chips.push(chip('system', system ? gameSystemName(system, locale) : gameSystem, { gameSystem: undefined }));
  }
  for (const code of languages) {
    chips.push(chip(`lang:${code}`, getLanguageLabel(code, t), { languages: without(languages, code) }));
  }
  for (const tag of tags) chips.push(chip(`tag:${tag}`, `#${tag}`, { tags: without(tags, tag) }));
  if (minPlayer !== undefined || maxPlayer !== undefined) {
    const label = t('scenario:list.players', { range: rangeText(filters), count: maxPlayer ?? Infinity });
    chips.push(chip('players', label, { minPlayer: undefined, maxPlayer: undefined }));
  }
  return chips;
}
