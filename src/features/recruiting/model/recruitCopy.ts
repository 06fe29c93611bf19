import type { TFunction } from 'i18next';
import type { RecruitRole } from './recruitFields';

export type RecruitCopy = ReturnType<typeof recruitCopy>;

/** The words of posters and their texts, in the language of the app. */
export function recruitCopy(t: TFunction<'scenario'>) {
  return {
    recruit: { pl: t('recruit.recruit_pl'), kp: t('recruit.recruit_kp'), gm: t('recruit.recruit_gm') },
    colon: t('recruit.colon'),
    labels: {
      dates: t('recruit.label_dates'),
      format: t('recruit.label_format'),
      players: t('recruit.label_players'),
      tools: t('recruit.label_tools'),
      conditions: t('recruit.label_conditions'),
      contact: t('recruit.field_contact'),
      duration: t('recruit.field_duration'),
    },
    partyLabel: t('recruit.label_party'),
    formats: {
      voice: t('recruit.format_voice'),
      text: t('recruit.format_text'),
      semi: t('recruit.format_semi'),
      offline: t('recruit.format_offline'),
    },
    hashtags: [t('recruit.hashtag')],
    cocHashtag: t('recruit.hashtag_coc'),
    masterHashtag: { kp: t('recruit.hashtag_kp'), gm: t('recruit.hashtag_gm') },
  };
}

/** Only the games of one family call their game master "keeper". */
export const masterOf = (systemId: string) => (systemId.startsWith('coc') ? 'kp' : 'gm');

export const recruitLabel = (role: RecruitRole, systemId: string, { recruit }: RecruitCopy) =>
  recruit[role === 'pl' ? 'pl' : masterOf(systemId)];
