import { useTranslation } from 'react-i18next';
import { FormSheet } from './frame/FormSheet';
import { QuickLogForm } from './quickLog/QuickLogForm';
import { useQuickLogStore } from './showQuickLog';

/** Draws the form that `showQuickLog` opens. Stands once, in the root layout. */
export function QuickLogHost() {
  const { t } = useTranslation('people');
  const { subject: scenario, visible, close } = useQuickLogStore();
  return (
    <FormSheet visible={visible} onClose={close} title={t('play.log_title')}>
      <QuickLogForm given={scenario ?? undefined} onDone={close} />
    </FormSheet>
  );
}
