import History from 'lucide-react-native/icons/history';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { EditLog } from '@/features/scenarios/EditLog';
import { useTheme } from '@/theme/ThemeContext';
import { IconButton } from '@/ui/IconButton';
import { ContentSheet } from '@/ui/overlay/ContentSheet';

export function EditLogButton({ scenarioId }: { scenarioId: string }) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <IconButton aria-label={t('contribution.editLog')} onPress={() => setIsOpen(true)}>
        <History size={20} color={colors.ink500} />
      </IconButton>
      <ContentSheet visible={isOpen} onClose={() => setIsOpen(false)} title={t('contribution.editLog')} height="80%">
        <EditLog scenarioId={scenarioId} />
      </ContentSheet>
    </>
  );
}
