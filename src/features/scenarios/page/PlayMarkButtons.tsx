import { useRouter } from 'expo-router';
import type { LucideIcon } from 'lucide-react-native';
import Check from 'lucide-react-native/icons/check';
import Heart from 'lucide-react-native/icons/heart';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { ModDetail } from '@/contract/mod';
import { playModRefOf } from '@/features/plays/playModRefOf';
import { showQuickLog } from '@/features/plays/showQuickLog';
import { useMyRate } from '@/features/reviews/queries';
import { useQuickRate } from '@/features/reviews/useQuickRate';
import { useAuthStore } from '@/frame/authStore';
import { hapticLight } from '@/platform/haptics';
import { useTheme } from '@/theme/ThemeContext';
import { OptionSheet } from '@/ui/OptionSheet';
import { Text } from '@/ui/Text';
import { usePlayMark } from '../usePlayMark';

/** "Want to play" and "played". Who has just played it is asked for more while it is fresh. */
export function PlayMarkButtons({ scenario }: { scenario: ModDetail }) {
  const router = useRouter();
  const { t } = useTranslation('scenario');
  const isSignedIn = useAuthStore((state) => state.isAuthenticated);
  const { isWanted, isPlayed, isLoading, change } = usePlayMark(scenario._id);
  const [isAsking, setIsAsking] = useState(false);

  const forMembers = (action: () => void) => () => {
    if (!isSignedIn) return router.push('/(auth)/sign-in');
    hapticLight();
    action();
  };
  const togglePlayed = () => {
    change({ played: !isPlayed });
    if (!isPlayed) setIsAsking(true);
  };

  return (
    <View className="flex-row gap-2">
      {!isPlayed && (
        <MarkButton
          icon={Heart}
          isFilled={isWanted}
          label={t('Rate.want_to_play')}
          active={isWanted}
          disabled={isLoading}
          onPress={forMembers(() => change({ want: !isWanted }))}
        />
      )}
      <MarkButton
        icon={Check}
        label={t(isPlayed ? 'Rate.played_done' : 'Rate.played')}
        active={isPlayed}
        disabled={isLoading}
        onPress={forMembers(togglePlayed)}
      />
      <PlayedPrompt scenario={scenario} visible={isAsking} onClose={() => setIsAsking(false)} />
    </View>
  );
}

interface PlayedPromptProps {
  scenario: ModDetail;
  visible: boolean;
  onClose: () => void;
}

function PlayedPrompt({ scenario, visible, onClose }: PlayedPromptProps) {
  const { t } = useTranslation('scenario');
  const { isRated } = useMyRate(scenario._id);
  const { open, sheet } = useQuickRate(scenario._id);
  const log = {
    key: 'log',
    label: t('people:play.log_this_play'),
    hint: t('people:play.log_this_play_desc'),
    onPress: () => showQuickLog(playModRefOf(scenario)),
  };
  const rate = { key: 'rate', label: t('web.rate'), hint: t('Rate.played_prompt_desc'), onPress: () => open() };
  return (
    <>
      <OptionSheet
        visible={visible}
        onClose={onClose}
        scene="success"
        title={t('Rate.played_prompt_title')}
        options={isRated ? [log] : [log, rate]}
      />
      {sheet}
    </>
  );
}

interface MarkButtonProps {
  icon: LucideIcon;
  isFilled?: boolean;
  label: string;
  active: boolean;
  disabled: boolean;
  onPress: () => void;
}

function MarkButton({ icon: Icon, isFilled = false, label, active, disabled, onPress }: MarkButtonProps) {
  const { colors } = useTheme();
  const look = active
    ? { content: colors.textAccent, border: colors.tintBorder, ground: colors.tint10 }
    : { content: colors.ink700, border: colors.line, ground: colors.surface };
  return (
    <Pressable
      role="button"
      aria-selected={active}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      className="h-10 flex-1 flex-row items-center justify-center gap-2 rounded-xl border px-3 active:opacity-80"
      style={{ backgroundColor: look.ground, borderColor: look.border, opacity: disabled ? 0.6 : undefined }}
    >
      <Icon size={16} color={look.content} fill={isFilled ? look.content : 'transparent'} />
      <Text weight="medium" numberOfLines={1} color={look.content} className="shrink text-[14px]">
        {label}
      </Text>
    </Pressable>
  );
}
