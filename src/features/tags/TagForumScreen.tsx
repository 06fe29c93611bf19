import { useTranslation } from 'react-i18next';
import { EmptyState } from '@/ui/screen/EmptyState';
import { Screen } from '@/ui/screen/Screen';

/** Says that tags will have a forum. */
export function TagForumScreen({ name }: { name: string }) {
  const { t } = useTranslation('forum');
  return (
    <Screen title={`#${name}`}>
      <EmptyState scene="waiting" title={t('coming_soon')} description={t('forum_feature_coming_soon')} />
    </Screen>
  );
}
