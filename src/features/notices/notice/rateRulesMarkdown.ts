import type { ParseKeys, TFunction } from 'i18next';
import { RANKING_ARTICLE_URL } from '@/platform/config';

type RuleText = ParseKeys<'forum'> extends infer Key ? (Key extends `RateRules.${infer Name}` ? Name : never) : never;

/** The guidelines for reviews as a notice. Their texts are the catalogue's, so they exist in every language. */
export function rateRulesMarkdown(t: TFunction<'forum'>) {
  const text = (name: RuleText) => t(`RateRules.${name}`);
  const item = (term: RuleText, description: RuleText) => `- **${text(term)}**: ${text(description)}`;
  const angles = (['logic', 'rules', 'complete', 'readable', 'story', 'gameplay'] as const).map((angle) =>
    item(`how_${angle}_term`, `how_${angle}_desc`),
  );
  const forbidden = [
    item('forbidden_illegal_term', 'forbidden_illegal_desc'),
    item('forbidden_spam_term', 'forbidden_spam_desc'),
    item('forbidden_attack_term', 'forbidden_attack_intro'),
    ...([1, 2, 3] as const).map((number) => `  - ${text(`forbidden_attack_${number}`)}`),
    item('forbidden_score_term', 'forbidden_score_desc'),
    item('forbidden_unread_term', 'forbidden_unread_desc'),
  ];
  return [
    `# ${text('title')}`,
    `## ${text('about_title')}`,
    text('about_1'),
    text('about_2'),
    text('about_3'),
    `## ${text('how_title')}`,
    text('how_intro_1'),
    text('how_intro_2'),
    angles.join('\n'),
    `## ${text('forbidden_title')}`,
    text('forbidden_intro_1'),
    text('forbidden_intro_2'),
    forbidden.join('\n'),
    `## ${text('hidden_title')}`,
    text('hidden_body'),
    `## ${text('mechanism_title')}`,
    text('mechanism_1'),
    `${text('mechanism_2')} [${text('mechanism_link')}](${RANKING_ARTICLE_URL})`,
    text('mechanism_3'),
    text('mechanism_4'),
    text('mechanism_5'),
    `## ${text('unfair_title')}`,
    text('unfair_1'),
    text('unfair_2'),
    `**${text('thanks')}**`,
  ].join('\n\n');
}
