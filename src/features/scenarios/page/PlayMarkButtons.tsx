import Check from 'lucide-react-native/icons/check';
import Heart from 'lucide-react-native/icons/heart';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { usePlayMark } from '@/catalogue/usePlayMark';
import type { ModDetail } from '@/contract/mod';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { hapticLight } from '@/platform/haptics';
import { ActionButton } from './ActionButton';
import { PlayedPrompt } from './PlayedPrompt';

/** "Want to play" and "played". Who has just played it is asked for more while it is fresh. */
export function PlayMarkButtons({ scenario }: { scenario: ModDetail }) {
  const { t } = useTranslation('scenario');
  const asMember = useMemberAction();
  const { isWanted, isPlayed, isLoading, change } = usePlayMark(scenario._id);
  const [isAsking, setIsAsking] = useState(false);

  const toggleWanted = () => {
    hapticLight();
    change({ want: !isWanted });
  };
  const togglePlayed = () => {
    hapticLight();
    change({ played: !isPlayed });
    setIsAsking(!isPlayed);
  };

  return (
    <View className="flex-row flex-wrap gap-2">
      {!isPlayed && (
        <ActionButton
          grow
          icon={Heart}
          isFilled={isWanted}
          label={t('Rate.want_to_play')}
          selected={isWanted}
          disabled={isLoading}
          onPress={asMember(toggleWanted)}
        />
      )}
      <ActionButton
        grow
        icon={Check}
        label={t(isPlayed ? 'Rate.played_done' : 'Rate.played')}
        selected={isPlayed}
        disabled={isLoading}
        onPress={asMember(togglePlayed)}
      />
      <PlayedPrompt scenario={scenario} visible={isAsking && isPlayed} onClose={() => setIsAsking(false)} />
    </View>
  );
}
