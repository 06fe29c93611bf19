import Trash2 from 'lucide-react-native/icons/trash-2';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { confirm } from '@/ui/overlay/confirm';

interface DeleteButtonProps {
  question: string;
  isPending: boolean;
  onConfirm: () => void;
}

/** The bin at the end of a row. */
export function DeleteButton({ question, isPending, onConfirm }: DeleteButtonProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  async function ask() {
    const isConfirmed = await confirm({
      title: question,
      confirmLabel: t('play.delete'),
      destructive: true,
    });
    if (isConfirmed) onConfirm();
  }
  return (
    <Pressable
      role="button"
      aria-label={t('play.delete')}
      aria-busy={isPending}
      disabled={isPending}
      hitSlop={10}
      onPress={() => void ask()}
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
