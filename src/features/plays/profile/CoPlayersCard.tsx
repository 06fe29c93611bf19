import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import type { PlayStats } from '@/contract/play';
import { nameInLine } from '@/ui/format/nameInLine';
import { SectionCard } from '@/ui/SectionCard';
import { Text } from '@/ui/Text';
import { SeatAvatar } from '../display/SeatAvatar';

/** Whom they meet at the table most. */
export function CoPlayersCard({ coPlayers }: Pick<PlayStats, 'coPlayers'>) {
  const router = useRouter();
  const { t } = useTranslation('people');
  if (coPlayers.length === 0) return null;
  return (
    <SectionCard title={t('play.co_players')} style={{ gap: 4 }}>
      {coPlayers.map(({ user, playCount }) => (
        <Pressable
          key={user._id}
          role="link"
          onPress={() => router.push({ pathname: '/user/[id]', params: { id: user._id } })}
          className="min-h-11 flex-row items-center gap-2.5 active:opacity-80"
        >
          <SeatAvatar user={user} size={28} />
          <Text size="sm" numberOfLines={1} className="flex-1">
            {nameInLine(user.nickName)}
          </Text>
          <Text variant="caption">{t('play.play_count', { count: playCount })}</Text>
        </Pressable>
      ))}
    </SectionCard>
  );
}
