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
  const [shownRemarkId, setShownRemarkId] = useState<string>();
  const showsRemark = shownRemarkId === rate._id;
  const request = apiHooks.v2.rate.translate.useMutation();
  const [askedRemark, setAskedRemark] = useState('');

  // Since the request a row of a list may have got another review, the review another text, the app another language.
  const asked = request.variables;
  const isOwn =
    asked?.rateId === rate._id && askedRemark === rate.remark && asked.language === targetLanguage;
  const translation = (isOwn ? request.data?.translatedText : undefined) ?? rate.translatedRemark;
  const hasTranslation = translation !== null;

  function toggle() {
    if (hasTranslation) return setShownRemarkId(showsRemark ? undefined : rate._id);
    setShownRemarkId(undefined);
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
