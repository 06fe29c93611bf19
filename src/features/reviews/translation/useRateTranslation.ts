import { useState } from 'react';
import type { Rate } from '@/contract/rate';
import { apiHooks } from '@/frame/api/apiHooks';
import { useLanguageStore } from '@/i18n/languageStore';
import { guessLanguage } from './guessLanguage';

export type RateTranslation = ReturnType<typeof useRateTranslation>;

/** A remark in the language of the app: brought on request, then shown in turn with what was written. */
export function useRateTranslation(rate: Rate) {
  const targetLanguage = useLanguageStore((state) => state.language);
  const guess = guessLanguage(rate);
  const [showsRemark, setShowsRemark] = useState(false);
  const request = apiHooks.v2.rate.translate.useMutation();
  const [askedRemark, setAskedRemark] = useState('');

  // Since the request the review may have got another text, the app another language.
  const isOwn = askedRemark === rate.remark && request.variables?.language === targetLanguage;
  const translation = (isOwn ? request.data?.translatedText : undefined) ?? rate.translatedRemark;
  const hasTranslation = translation !== null;

  function toggle() {
    if (hasTranslation) return setShowsRemark(!showsRemark);
    setShowsRemark(false);
    setAskedRemark(rate.remark);
    request.mutate({ rateId: rate._id, language: targetLanguage });
  }

  return {
    translatedText: showsRemark ? null : translation,
    canTranslate: rate.remarkLength > 0 && (hasTranslation || guess !== targetLanguage.split('-')[0]),
    isTranslated: hasTranslation && !showsRemark,
    isTranslating: isOwn && request.isPending,
    isError: isOwn && request.isError,
    toggle,
    targetLanguage,
  };
}
