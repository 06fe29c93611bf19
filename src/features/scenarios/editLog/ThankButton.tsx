import HandHeart from 'lucide-react-native/icons/hand-heart';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import type { LogThanks } from '@/contract/contribution';
import type { OperationLog } from '@/contract/log';
import { useAuthStore } from '@/frame/session/authStore';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { useThank } from './queries';

interface ThankButtonProps {
  log: OperationLog;
  thankableIds: string[];
  thanks?: LogThanks;
}

export function ThankButton({ log, thankableIds, thanks }: ThankButtonProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const asMember = useMemberAction();
  const viewerId = useAuthStore((state) => state.user?._id);
  const { mutate: thank, isPending } = useThank(thankableIds);

  const isOwn = viewerId !== undefined && log.operator?.id === viewerId;
  const isThanked = thanks?.thanked ?? false;
  const isOff = isOwn || isThanked || isPending;
  const look = isThanked
    ? { content: colors.primary, border: colors.primary, ground: colors.tint10 }
    : { content: colors.ink500, border: colors.border, ground: 'transparent' };
  return (
    <Pressable
      role="button"
      aria-label={t(isOwn ? 'contribution.thankOwn' : 'contribution.thank')}
      aria-disabled={isOff}
      disabled={isOff}
      hitSlop={8}
      onPress={asMember(() => thank(log.id))}
      className={cn(
        'mt-0.5 h-7 flex-row items-center gap-1.5 self-start rounded-full border px-2.5 active:opacity-70',
        isOwn && 'opacity-50',
      )}
      style={{ borderColor: look.border, backgroundColor: look.ground }}
    >
      <HandHeart size={13} color={look.content} />
      <Text size="xs" color={look.content}>
        {t(isThanked ? 'contribution.thanked' : 'contribution.thank')}
        {!!thanks?.count && ` · ${thanks.count}`}
      </Text>
    </Pressable>
  );
}
