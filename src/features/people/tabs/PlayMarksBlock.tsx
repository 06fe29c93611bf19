import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { PlayMarkListItem } from '@/contract/playMark';
import type { UserDto } from '@/contract/user';
import { Segmented } from '@/ui/fields/Segmented';
import { usePageItems } from '@/ui/lists/usePageItems';
import { SectionCard } from '@/ui/SectionCard';
import { usePlayMarks } from '../queries';
import { ScenarioRow } from './ScenarioRow';

const idOf = ({ mod }: PlayMarkListItem) => mod._id;

/** The scenarios that somebody has played, or would like to. */
export function PlayMarksBlock({ user: { _id, playedCount = 0, markCount = 0 } }: { user: UserDto }) {
  const { t } = useTranslation('people');
  const [kind, setKind] = useState<'played' | 'want'>(playedCount > 0 || markCount === 0 ? 'played' : 'want');
  const query = usePlayMarks(_id, kind);
  const marks = usePageItems(query.data, idOf);
  return (
    <SectionCard>
      <Segmented<'played' | 'want'>
        value={kind}
        options={[
          { value: 'played', label: withCount(t('profile.played'), playedCount) },
          { value: 'want', label: withCount(t('profile.wantToPlay'), markCount) },
        ]}
        onChange={setKind}
      />
      <ScenarioRow
        key={kind}
        query={query}
        scenarios={marks.map(({ mod }) => mod)}
        emptyText={t(kind === 'played' ? 'profile.playedListEmpty' : 'profile.markListEmpty')}
      />
    </SectionCard>
  );
}

const withCount = (label: string, count: number) => (count > 0 ? `${label} ${count}` : label);
