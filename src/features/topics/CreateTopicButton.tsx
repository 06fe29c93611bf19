import { useRouter } from 'expo-router';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { useTheme } from '@/theme/ThemeContext';

interface CreateTopicButtonProps {
  /** What the topic will be about. */
  modId?: string;
  /** What the button is called, where it isn't the forum's. */
  label?: string;
  /** From the foot of the screen. */
  bottom: number;
}

/** Floats over a list of topics. */
export function CreateTopicButton({ modId, label, bottom }: CreateTopicButtonProps) {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  const create = useMemberAction()(() =>
    router.push({ pathname: '/topic/create', params: modId ? { modId } : {} }),
  );
  return (
    <Pressable
      role="button"
      aria-label={label ?? t('topic_create')}
      onPress={create}
      className="absolute right-5 h-14 w-14 items-center justify-center rounded-full bg-primary active:opacity-90"
      style={{ bottom, boxShadow: '0 6px 12px rgba(0, 0, 0, 0.2)' }}
    >
      <SquarePen size={22} color={colors.primaryForeground} />
    </Pressable>
  );
}
