import { useTranslation } from 'react-i18next';
import { EmptyState } from '@/ui/screen/EmptyState';
import { Screen } from '@/ui/screen/Screen';
import { HelpWantedList } from './help/HelpWantedList';
import { HELP_WANTED_KINDS } from './help/helpWantedKinds';

/** Entries of the catalogue that lack the same thing. The kind comes from a link and may be none. */
export function HelpWantedScreen({ kind }: { kind?: string }) {
  const { t } = useTranslation('forum');
  const known = HELP_WANTED_KINDS.find((one) => one === kind);
  return (
    <Screen dense title={t(known ? `community_help_${known}` : 'community')}>
      {known ? <HelpWantedList kind={known} /> : <EmptyState type="search" scene="lost" />}
    </Screen>
  );
}
