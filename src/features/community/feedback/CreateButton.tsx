/*
 * A floating button that opens the form for new feedback.
 */
import { useRouter } from 'expo-router';
import Plus from 'lucide-react-native/icons/plus';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FloatingButton } from '@/ui/FloatingButton';

export function CreateButton() {
  const router = useRouter();
  const { t } = useTranslation();
  // Keeps the button clear of the system's bottom bar: an inset of 34 puts it at 50.
  const { bottom } = useSafeAreaInsets();
  return (
    <FloatingButton
      icon={Plus}
      label={t('feedback.create')}
      bottom={bottom + 16}
      onPress={() => router.push('/feedback/create')}
    />
  );
}
