import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { PlayDetail, PlaySession } from '@/contract/play';
import { SectionCard } from '@/ui/SectionCard';
import { SmallButton } from '@/ui/SmallButton';
import { EditSessionSheet } from '../sheets/EditSessionSheet';
import { SessionItem } from './SessionItem';

/** The evenings of a play, as they followed one another. */
export function SessionsSection({ play, onAdd }: { play: PlayDetail; onAdd: () => void }) {
  const { t } = useTranslation('people');
  const [edited, setEdited] = useState<PlaySession | null>(null);
  return (
    <SectionCard
      title={t('play.sessions')}
      action={play.viewer.canEdit && <SmallButton icon={Plus} label={t('play.add_session')} onPress={onAdd} />}
    >
      <View>
        <View className="absolute inset-y-1.5 left-1 w-px bg-border" />
        <View className="gap-5">
          {play.sessions.map((session, index) => (
            <SessionItem
              key={session.id}
              play={play}
              session={session}
              index={index}
              onEdit={() => setEdited(session)}
            />
          ))}
        </View>
      </View>
      <EditSessionSheet play={play} session={edited} onClose={() => setEdited(null)} />
    </SectionCard>
  );
}
