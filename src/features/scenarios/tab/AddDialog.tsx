import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { SelectionDialog } from '@/ui/overlay/SelectionDialog';

interface AddDialogProps {
  visible: boolean;
  onClose: () => void;
}

/** An own work, or an entry for a work published elsewhere. */
export function AddDialog({ visible, onClose }: AddDialogProps) {
  const router = useRouter();
  const { t } = useTranslation('scenario');
  return (
    <SelectionDialog
      visible={visible}
      title={t('list.addScenario')}
      options={[
        { value: '/scenario/publish' as const, label: t('list.publish') },
        { value: '/scenario/contribute' as const, label: t('list.contribute') },
      ]}
      selectedValue={null}
      onSelect={(path) => {
        onClose();
        router.push(path);
      }}
      onClose={onClose}
    />
  );
}
