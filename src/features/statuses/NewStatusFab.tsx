import { useRouter } from 'expo-router';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { useTranslation } from 'react-i18next';
import { FloatingButton } from '@/ui/FloatingButton';
import { composePath } from './statusPaths';

interface NewStatusFabProps {
  /** From the foot of the screen. */
  bottom: number;
  /** What the new post begins with. */
  draft?: string;
}

/** Floats over a timeline and opens the composer. */
export function NewStatusFab({ bottom, draft }: NewStatusFabProps) {
  const { t } = useTranslation('social');
  const router = useRouter();
  return (
    <FloatingButton
      icon={SquarePen}
      label={t('status.newPost')}
      bottom={bottom}
      isBright
      onPress={() => router.push(composePath('new', undefined, draft))}
    />
  );
}
