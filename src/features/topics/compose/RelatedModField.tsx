import Plus from 'lucide-react-native/icons/plus';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ModSummaryRow } from '@/catalogue/ModSummaryRow';
import type { ModSummary } from '@/contract/mod';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { Field } from '@/ui/fields/Field';
import { IconButton } from '@/ui/IconButton';
import { Text } from '@/ui/Text';
import { TopicScenarioSheet } from './TopicScenarioSheet';

export type RelatedMod = Pick<ModSummary, '_id' | 'title' | 'coverUrl' | 'rateAvg' | 'rateCount'>;

interface RelatedModFieldProps {
  mod: RelatedMod | undefined;
  /** Absent once the topic exists: what it is about stays. */
  onChange?: (mod: RelatedMod | undefined) => void;
}

export function RelatedModField({ mod, onChange }: RelatedModFieldProps) {
  const { t } = useTranslation('forum');
  return (
    <Field label={t('topic_related_mods')}>
      {mod && <ModSummaryRow mod={mod} action={onChange && <RemoveButton onPress={() => onChange(undefined)} />} />}
      {onChange && <ScenarioChooser isOffered={!mod} onPick={onChange} />}
    </Field>
  );
}

function RemoveButton({ onPress }: { onPress: () => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  return (
    <IconButton aria-label={t('delete')} onPress={onPress}>
      <X size={18} color={colors.mutedForeground} />
    </IconButton>
  );
}

/** Stays while a scenario is chosen, so that the last search is there when people think again. */
function ScenarioChooser({ isOffered, onPick }: { isOffered: boolean; onPick: (mod: RelatedMod) => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      {isOffered && (
        <Button variant="outline" className="gap-2" onPress={() => setIsOpen(true)}>
          <Plus size={18} color={colors.foreground} />
          <Text>{t('topic_add_related_mod')}</Text>
        </Button>
      )}
      <TopicScenarioSheet visible={isOpen} onClose={() => setIsOpen(false)} onPick={onPick} />
    </>
  );
}
