import { useRouter } from 'expo-router';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { useTheme } from '@/theme/ThemeContext';
import { composePath } from './statusPaths';

interface NewStatusFabProps {
  /** Above the edge of the screen. */
  bottom: number;
  /** What the new post begins with. */
  draft?: string;
}

/** Floats over a timeline and opens the composer. */
export function NewStatusFab({ bottom, draft }: NewStatusFabProps) {
  const { t } = useTranslation('social');
  const { colors } = useTheme();
  const router = useRouter();
  const asMember = useMemberAction();
  return (
    <Pressable
      role="button"
      aria-label={t('status.newPost')}
      onPress={asMember(() => router.push(composePath('new', undefined, draft)))}
      className="absolute right-5 h-14 w-14 items-center justify-center rounded-full bg-primary shadow-lg active:scale-95"
      style={{ bottom }}
    >
      <SquarePen size={24} color={colors.primaryForeground} />
    </Pressable>
  );
}
