import { useRouter } from 'expo-router';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { useTranslation } from 'react-i18next';
import { FloatingButton } from '@/ui/FloatingButton';

interface CreateTopicButtonProps {
  /** What the topic will be about. */
  modId?: string;
  isInPlaza?: boolean;
  /** From the foot of the screen. */
  bottom: number;
}

/** Floats over a list of topics. */
export function CreateTopicButton({ modId, isInPlaza = false, bottom }: CreateTopicButtonProps) {
  const router = useRouter();
  const { t } = useTranslation(['forum', 'translation']);
  return (
    <FloatingButton
      icon={SquarePen}
      label={t(isInPlaza ? 'translation:topic.create' : 'topic_create')}
      bottom={bottom}
      isBright={isInPlaza}
      onPress={() => router.push({ pathname: '/topic/create', params: modId ? { modId } : {} })}
    />
  );
}
