import type { TFunction } from 'i18next';
import { contentLocale } from '@/catalogue/contentLocale';
import { mostPlayers } from '@/catalogue/formatPlayerNumber';
import { gameSystemName, tagLabel } from '@/catalogue/gameSystemName';
import type { ModDetail } from '@/contract/mod';
import type { AppLanguage } from '@/i18n/languages';
import type { RecruitFields } from './recruitFields';

/** What a poster takes from its scenario. */
export interface RecruitFacts {
  id: string;
  title: string;
  systemId: string;
  systemName: string;
  /** The cover first. */
  pictures: string[];
}

export function recruitFacts(scenario: ModDetail, language: AppLanguage): RecruitFacts {
  const { _id, title, gameSystem } = scenario;
  return {
    id: _id,
    title,
    systemId: gameSystem.id,
    systemName: gameSystemName(gameSystem, contentLocale(language)),
    pictures: scenarioPictures(scenario),
  };
}

export function scenarioPictures({ coverUrl, imageUrls }: Pick<ModDetail, 'coverUrl' | 'imageUrls'>) {
  return [...new Set([coverUrl, ...imageUrls])].filter((url) => !!url) as string[];
}

type Scenario = Pick<ModDetail, 'playerNumber' | 'tags' | 'tagNames'>;

/** How the form of a new poster is filled. */
export function initialRecruitFields(
  { playerNumber, tags, tagNames }: Scenario,
  language: AppLanguage,
  t: TFunction<'scenario'>,
): RecruitFields {
  const locale = contentLocale(language);
  const range = [...new Set(playerNumber.filter((count) => count && count > 0))].join('–');
  return {
    style: 'cinema',
    role: 'pl',
    useCover: true,
    picture: 0,
    format: 'voice',
    players: range && t('recruit.players_range', { range, count: mostPlayers(playerNumber) }),
    duration: '',
    dates: [''],
    tools: t('recruit.default_tools'),
    conditions: '',
    contact: t('recruit.default_contact'),
    qr: '',
    tags: tags.slice(0, 3).map((name) => tagLabel({ name, names: tagNames[name] }, locale)),
    typedTag: '',
  };
}
