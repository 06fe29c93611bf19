/*
 * Turns the plain tag and facet lists into Zod schemas and re-exports the rules beside them, so
 * importers need one module for both.
 */
import { z } from 'zod';
import { PLAY_DURATIONS, PLAY_MODES } from './playFacets';
import { RATE_TAGS } from './rateTagRules';

export type { PlayDuration, PlayMode } from './playFacets';
export {
  RATE_TAG_MAX,
  rateTagsFor,
  rateTagTone,
  SUGGESTED_TAG_COUNT,
  suggestRateTags,
  type RateTag,
  type RateTagOption,
  type RateTagTone,
} from './rateTagRules';

/**
 * Follows `RATE_TAGS`: a key added there is accepted here.
 */
export const rateTagSchema = z.enum(RATE_TAGS);

export const playDurationSchema = z.enum(PLAY_DURATIONS);

export const playModeSchema = z.enum(PLAY_MODES);

/** 1 easy, 2 moderate, 3 hardcore. */
export const rateDifficultySchema = z.literal([1, 2, 3]);
export type RateDifficulty = z.infer<typeof rateDifficultySchema>;
