import { useTranslation } from 'react-i18next';
import { SelectionDialog } from '@/ui/overlay/SelectionDialog';
import { useFilterStore } from '../filterStore';
import { useScenarioSortKeys } from '../useScenarioSortKeys';

interface SortDialogProps {
  visible: boolean;
  onClose: () => void;
}

/** Another key leaves the direction as it is. */
export function SortDialog({ visible, onClose }: SortDialogProps) {
  const { t } = useTranslation('scenario');
  const { sortBy, sortOrder, setSort } = useFilterStore();
  const keys = useScenarioSortKeys();
  return (
    <SelectionDialog
      visible={visible}
      title={t('list.sortBy')}
      options={keys.map((key) => ({ value: key, label: t(`list.sortKeys.${key}`) }))}
      selectedValue={sortBy}
      onSelect={(key) => {
        setSort(key, sortOrder);
        onClose();
      }}
      onClose={onClose}
    />
  );
}
