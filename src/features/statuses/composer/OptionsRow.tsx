import Globe from 'lucide-react-native/icons/globe';
import Quote from 'lucide-react-native/icons/quote';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { QuotePolicy } from '@/contract/status';
import { APP_LANGUAGES, LANGUAGE_LABELS } from '@/i18n/languages';
import { VISIBILITY_ICONS } from '../card/StatusHeader';
import { isBoostable } from '../statusFacts';
import { Chip } from './Chip';
import type { ComposerValues } from './composerValues';
import { VISIBILITIES } from './statusDraft';

const ICONS = { ...VISIBILITY_ICONS, public: Globe };
const QUOTE_POLICIES: QuotePolicy[] = ['public', 'followers', 'nobody'];
const LANGUAGES = APP_LANGUAGES.map((code) => ({ value: code as string, label: LANGUAGE_LABELS[code] }));

interface OptionsRowProps {
  values: Pick<ComposerValues, 'visibility' | 'quotePolicy' | 'language'>;
  onChange: (changes: Partial<ComposerValues>) => void;
  /** Who has got the post can't be changed any more. */
  isEditing: boolean;
}

/** Who sees the post, who may quote it, and in which language it is. */
export function OptionsRow({ values, onChange, isEditing }: OptionsRowProps) {
  const { t } = useTranslation('social');
  const { visibility, quotePolicy, language } = values;
  return (
    <View className="flex-row items-center gap-2">
      <Chip
        title={t('status.visibility.label')}
        label={t(`status.visibility.${visibility}`)}
        icon={ICONS[visibility]}
        disabled={isEditing}
        value={visibility}
        options={VISIBILITIES.map((value) => ({
          value,
          label: t(`status.visibility.${value}`),
          description: t(`status.visibility.${value}Description`),
          icon: ICONS[value],
        }))}
        onChange={(value) => onChange({ visibility: value })}
      />
      {!isEditing && isBoostable(values) && (
        <Chip
          title={t('status.quotePolicy.label')}
          icon={Quote}
          value={quotePolicy}
          options={QUOTE_POLICIES.map((value) => ({
            value,
            label: t(`status.quotePolicy.${value}`),
            description: t(`status.quotePolicy.${value}Description`),
          }))}
          onChange={(value) => onChange({ quotePolicy: value })}
        />
      )}
      <View className="flex-1" />
      <Chip
        title={t('status.language')}
        label={language.toUpperCase()}
        value={language}
        options={LANGUAGES}
        onChange={(value) => onChange({ language: value })}
      />
    </View>
  );
}
