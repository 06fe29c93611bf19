import { useTranslation } from 'react-i18next';
import { EditorField } from '../EditorField';
import { AuthorsField } from '../fields/AuthorsField';
import { CoverField } from '../fields/CoverField';
import { GameSystemField } from '../fields/GameSystemField';
import { LanguagesField } from '../fields/LanguagesField';
import { FormSection } from '../FormSection';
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
      <EditorField field="coverUrl" label={t('form.cover')}>
        <CoverField />
      </EditorField>
      <EditorField field="originTitle" label={titleLabel}>
        <TextValue
          name="originTitle"
          label={titleLabel}
          placeholder={isContributing ? t('form.scenario_origin_title_placeholder') : undefined}
        />
      </EditorField>
      <EditorField label={t('form.alias')}>
        <TextValue name="alias" label={t('form.alias')} />
      </EditorField>
      <EditorField field="authors" label={t('form.author')} hint={t(authorsHint)}>
        <AuthorsField />
      </EditorField>
      <EditorField field="gameSystemId" label={t('form.game_system')}>
        <GameSystemField />
      </EditorField>
      <EditorField label={t('form.languages')}>
        <LanguagesField />
      </EditorField>
    </FormSection>
  );
}
