import { useTranslation } from 'react-i18next';
import { EditorField } from '../EditorField';
import { AuthorsField } from '../fields/AuthorsField';
import { CoverField } from '../fields/CoverField';
import { GameSystemField } from '../fields/GameSystemField';
import { LanguagesField } from '../fields/LanguagesField';
import { FormSection } from '../FormSection';
import { FormField } from './FormField';
import { FormValue } from './FormValue';
import type { SectionProps } from './SectionProps';
import { TextValue } from './TextValue';

export function BasicSection({ kind, isForeign }: SectionProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit' });
  const isContributing = kind === 'contribute';
  const titleLabel = t(isContributing ? 'form.scenario_origin_title' : 'form.title');
  // Whoever publishes an own work is credited without being listed.
  const authorsHint = kind === 'publish' && !isForeign ? 'form.authors_hint_native' : 'form.authors_hint';
  return (
    <FormSection title={t('scenario_edit_basic_info')}>
      <FormField field="coverUrl" label={t('form.cover')}>
        <FormValue name="coverUrl">{(value, onChange) => <CoverField value={value} onChange={onChange} />}</FormValue>
      </FormField>
      <FormField field="originTitle" label={titleLabel}>
        <TextValue
          name="originTitle"
          label={titleLabel}
          placeholder={isContributing ? t('form.scenario_origin_title_placeholder') : undefined}
        />
      </FormField>
      <EditorField label={t('form.alias')}>
        <TextValue name="alias" label={t('form.alias')} />
      </EditorField>
      <FormField field="authors" label={t('form.author')} hint={t(authorsHint)}>
        <FormValue name="authors">{(value, onChange) => <AuthorsField value={value} onChange={onChange} />}</FormValue>
      </FormField>
      <FormField field="gameSystemId" label={t('form.game_system')}>
        <FormValue name="gameSystemId">
          {(value, onChange) => <GameSystemField value={value} onChange={onChange} />}
        </FormValue>
      </FormField>
      <EditorField label={t('form.languages')}>
        <FormValue name="languages">
          {(value, onChange) => <LanguagesField value={value} onChange={onChange} />}
        </FormValue>
      </EditorField>
    </FormSection>
  );
}
