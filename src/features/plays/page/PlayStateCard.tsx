import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { PlayDetail, PlayStatus, UpdatePlayInput } from '@/contract/play';
import { pressed } from '@/platform/pressed';
import { useTheme } from '@/theme/ThemeContext';
import { SectionCard } from '@/ui/SectionCard';
import { SettingSwitch } from '@/ui/settings/SettingSwitch';
import { Text } from '@/ui/Text';
import { PLAY_STATUSES } from '../display/playVocabulary';
import { plays, useWritePlay } from '../queries';

/** How far the play has come, and who may see it. One changes at a time. */
export function PlayStateCard({ play }: { play: PlayDetail }) {
  const { t } = useTranslation('people');
  const { mutate: update, isPending } = useWritePlay(
    play.id,
    (change: Pick<UpdatePlayInput, 'status' | 'accessLevel'>) => plays.update.mutate({ id: play.id, ...change }),
  );
  return (
    <SectionCard title={t('play.status')}>
      <View className="flex-row flex-wrap justify-between gap-y-1.5">
        {PLAY_STATUSES.map((status) => (
          <StatusButton
            key={status}
            status={status}
            isCurrent={status === play.status}
            isResting={isPending}
            onPress={() => update({ status })}
          />
        ))}
      </View>
      <Text variant="caption">{t('play.status_hint')}</Text>
      <View className="flex-row items-center justify-between gap-3">
        <Text size="sm" className="shrink">
          {t('play.private_play')}
        </Text>
        <SettingSwitch
          label={t('play.private_play')}
          value={play.accessLevel === 'private'}
          onValueChange={(isPrivate) => update({ accessLevel: isPrivate ? 'private' : 'public' })}
          disabled={isPending}
        />
      </View>
    </SectionCard>
  );
}

interface StatusButtonProps {
  status: PlayStatus;
  isCurrent: boolean;
  isResting: boolean;
  onPress: () => void;
}

function StatusButton({ status, isCurrent, isResting, onPress }: StatusButtonProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  return (
    <Pressable
      role="button"
      {...pressed(isCurrent)}
      aria-disabled={isCurrent || isResting}
      disabled={isCurrent || isResting}
      onPress={onPress}
      className="min-h-11 items-center justify-center rounded-lg border px-2"
      style={{
        width: '48.5%',
        borderColor: isCurrent ? colors.primary : colors.border,
        backgroundColor: isCurrent ? colors.tint10 : 'transparent',
        opacity: isResting ? 0.5 : 1,
      }}
    >
      <Text size="sm" weight={isCurrent ? 'bold' : 'normal'} color={isCurrent ? colors.primary : colors.ink500}>
        {t(`play.status_${status}`)}
      </Text>
    </Pressable>
  );
}
