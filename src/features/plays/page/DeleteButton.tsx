import Trash2 from 'lucide-react-native/icons/trash-2';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { confirmAction } from '@/ui/overlay/confirm';

interface DeleteButtonProps {
  question: string;
  isPending: boolean;
  onConfirm: () => void;
}

/** The bin at the end of a row. */
export function DeleteButton({ question, isPending, onConfirm }: DeleteButtonProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  return (
    <Pressable
      role="button"
      aria-label={t('play.delete')}
      aria-busy={isPending}
      disabled={isPending}
      hitSlop={10}
      onPress={() => confirmAction(question, t('play.delete'), t('play.common_cancel'), onConfirm)}
      className="p-1"
    >
      {isPending ? (
        <ActivityIndicator size={15} color={colors.mutedForeground} />
      ) : (
        <Trash2 size={15} color={colors.mutedForeground} />
      )}
    </Pressable>
  );
}
