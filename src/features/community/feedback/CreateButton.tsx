import { useRouter } from 'expo-router';
import Plus from 'lucide-react-native/icons/plus';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { useTheme } from '@/theme/ThemeContext';

/** Floats over the list. */
export function CreateButton() {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const asMember = useMemberAction();
  return (
    <Pressable
      role="button"
      aria-label={t('feedback.create')}
      onPress={asMember(() => router.push('/feedback/create'))}
      className="absolute right-5 h-14 w-14 items-center justify-center rounded-full bg-primary active:opacity-80"
      style={{ bottom: bottom + 16, boxShadow: '0 4px 12px rgba(0, 0, 0, 0.2)' }}
    >
      <Plus size={24} color={colors.primaryForeground} />
    </Pressable>
  );
}
