import { useRouter } from 'expo-router';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { useTranslation } from 'react-i18next';
import { FloatingButton } from '@/ui/FloatingButton';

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
  const { t } = useTranslation('forum');
  return (
    <FloatingButton
      icon={SquarePen}
      label={label ?? t('topic_create')}
      bottom={bottom}
      onPress={() => router.push({ pathname: '/topic/create', params: modId ? { modId } : {} })}
    />
  );
}
