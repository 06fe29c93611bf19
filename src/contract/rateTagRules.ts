// Keys are stored in reviews: add new ones, but never rename one. Labels are the texts "RateTag.<key>".
const TAGS = {
  generic: {
    positive: [
      'story_great',
      'strong_ending',
      'great_atmosphere',
      'coherent',
      'solid_clues',
      'high_freedom',
      'great_npcs',
      'beginner_friendly',
      'hilarious',
      'moving',
      'easy_to_run',
      'clear_layout',
    ],
    negative: [
      'bland_story',
      'weak_ending',
      'plot_holes',
      'thin_investigation',
      'railroaded',
      'drags',
      'boring',
      'needs_gm_work',
      'hard_to_read',
      'overpriced',
    ],
    neutral: ['content_warning'],
  },
  coc: {
    positive: ['balanced_hos', 'great_pc_bonds', 'mythos_horror'],
    negative: ['sidelined_ho', 'forced_relationships', 'amnesia_overuse', 'watch_only'],
    neutral: [],
  },
  dnd: {
    positive: ['fun_combat', 'great_maps', 'easy_to_extend'],
    negative: ['combat_too_easy', 'combat_too_hard', 'campaign_drags'],
    neutral: [],
  },
  insane: {
    positive: ['cinematic', 'fun_mechanics'],
    negative: ['too_dice_dependent', 'math_heavy'],
    neutral: [],
  },
} as const;

// In the order in which tags are offered.
const TONES = ['positive', 'negative', 'neutral'] as const;

type TagSet = keyof typeof TAGS;
export type RateTagTone = (typeof TONES)[number];
export type RateTag = (typeof TAGS)[TagSet][RateTagTone][number];
export type RateTagOption = { key: RateTag; tone: RateTagTone };

/** About running the scenario: what a game master wants to say first. */
const GAME_MASTER_TAGS: readonly RateTag[] = [
  'easy_to_run',
  'clear_layout',
  'needs_gm_work',
  'hard_to_read',
  'easy_to_extend',
];

/** The game systems that have tags of their own. */
const SYSTEMS: Record<Exclude<TagSet, 'generic'>, readonly string[]> = {
  coc: ['coc', 'cathulhu', 'trail-of-cthulhu', 'delta-green', 'brp'],
  dnd: ['dnd', 'pathfinder', 'sword-world'],
  insane: [
    'insane',
    'shinobigami',
    'magicalogia',
    'nechronica',
    'double-cross',
    'emoklore',
    'kamitsubaki-narrative',
    'storitera',
    'blood-path',
    'futari-sousa',
    'tokyo-nova',
  ],
};

/** The most tags that one review may carry. */
export const RATE_TAG_MAX = 8;

export const SUGGESTED_TAG_COUNT = 6;

const FAMILIES = ['coc', 'dnd', 'insane'] as const;

const ALL_TAGS = (['generic', ...FAMILIES] as const).flatMap((set) =>
  TONES.flatMap((tone) => options(set, tone)),
);

export const RATE_TAGS: readonly RateTag[] = ALL_TAGS.map(({ key }) => key);

/** A tag that this version doesn't know yet is neutral. */
export function rateTagTone(key: string): RateTagTone {
  return ALL_TAGS.find((tag) => tag.key === key)?.tone ?? 'neutral';
}

/** The tags that suit a game system, its own before the generic ones, praise before criticism. */
export function rateTagsFor(
  gameSystemId?: string | null,
  { gm = false }: { gm?: boolean } = {},
): RateTagOption[] {
  const family = FAMILIES.find((set) => SYSTEMS[set].includes(gameSystemId ?? ''));
  const tags = TONES.flatMap((tone) => [...(family ? options(family, tone) : []), ...options('generic', tone)]);
  if (!gm) return tags;
  const isForGameMaster = ({ key }: RateTagOption) => GAME_MASTER_TAGS.includes(key);
  return [...tags.filter(isForGameMaster), ...tags.filter((tag) => !isForGameMaster(tag))];
}

/** Praise for a high score, criticism for a low one, some of both in between or without a score (0). */
export function suggestRateTags<Tag extends { tone: RateTagTone }>(
  tags: readonly Tag[],
  score: number,
  count = SUGGESTED_TAG_COUNT,
): Tag[] {
  const first = (tone: RateTagTone, wanted: number) => tags.filter((tag) => tag.tone === tone).slice(0, wanted);
  if (score >= 8) return first('positive', count);
  if (score > 0 && score <= 4) return first('negative', count);
  const half = Math.ceil(count / 2);
  return [...first('positive', half), ...first('negative', count - half)];
}

function options(set: TagSet, tone: RateTagTone): RateTagOption[] {
  return TAGS[set][tone].map((key) => ({ key, tone }));
}
