import { useTranslation } from 'react-i18next';
import type { Rate } from '@/contract/rate';

export function useReviewerName({ isAnonymous, user }: Pick<Rate, 'isAnonymous' | 'user'>) {
  const { t } = useTranslation();
  return isAnonymous ? t('rate.anonymous') : user.nickName;
}
