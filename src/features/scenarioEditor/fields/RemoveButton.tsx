import X from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { SmallIconButton } from '@/ui/SmallIconButton';

interface RemoveButtonProps {
  /** Says more than "Remove" where several things can be. */
  label?: string;
  onPress: () => void;
}

export function RemoveButton({ label, onPress }: RemoveButtonProps) {
  const { t } = useTranslation('scenario');
  return <SmallIconButton icon={X} label={label ?? t('edit.form.remove')} onPress={onPress} />;
}
