/*
 * Holds the languages and the requests for translating reviews, topics and comments, which share
 * one form of answer. A topic is translated field by field, so its title and its content take two
 * requests.
 */
import { z } from 'zod';

/**
 * Checks the length alone, so it also lets through codes outside `SUPPORTED_LANGUAGES`; "zh-Hant"
 * fits with 7 characters.
 */
export const languageCode = z.string().min(2).max(10);

/**
 * `as const` keeps the literal values, which the enum for translating a status needs for its exact
 * type.
 */
export const SUPPORTED_LANGUAGES = ['en', 'zh', 'zh-Hant', 'ja', 'ko'] as const;

export const modLocalizationField = z.enum(['title', 'description']);
export type ModLocalizationField = z.infer<typeof modLocalizationField>;

export const topicTranslatableField = z.enum(['title', 'content']);
export type TopicTranslatableField = z.infer<typeof topicTranslatableField>;

export const translateRateInput = z.object({ rateId: z.string().min(1), language: languageCode });
export type TranslateRateInput = z.input<typeof translateRateInput>;

export const translateTopicInput = z.object({
  topicId: z.string().min(1),
  fieldName: topicTranslatableField,
  language: languageCode,
});
export type TranslateTopicInput = z.input<typeof translateTopicInput>;

export const translateCommentInput = z.object({ commentId: z.string().min(1), language: languageCode });
export type TranslateCommentInput = z.input<typeof translateCommentInput>;

export const translateOutput = z.object({ translatedText: z.string() });
export type TranslateOutput = z.infer<typeof translateOutput>;

export const languageDetectionJob = z.object({ rateId: z.string().min(1), content: z.string() });
export type LanguageDetectionJob = z.infer<typeof languageDetectionJob>;

export { contentLanguage } from './contentLanguage';
