import { useTranslation } from 'react-i18next';
import { EditorField } from '../EditorField';
import { GalleryField } from '../fields/GalleryField';
import { HandoutsField } from '../fields/HandoutsField';
import { LocalizationFields } from '../fields/LocalizationFields';
import { ModFilesField } from '../fields/ModFilesField';
import { PlayerCountFields } from '../fields/PlayerCountFields';
import { RelatedLinksField } from '../fields/RelatedLinksField';
import { ReleaseDateField } from '../fields/ReleaseDateField';
import { TagsField } from '../fields/TagsField';
import { FormSection } from '../FormSection';
import { useFormValue } from '../state/useScenarioFormState';
import type { SectionProps } from './SectionProps';
import { TextValue } from './TextValue';

export function DescriptionSection() {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit' });
  return (
    <FormSection title={t('scenario_edit_description')}>
      <EditorField label={t('form.description')}>
        <TextValue
          name="description"
          multiline
          label={t('form.description')}
          placeholder={t('form.wizard_description_placeholder')}
        />
      </EditorField>
      <LocalizationFields />
    </FormSection>
  );
}

export function GameDetailsSection({ isForeign }: SectionProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit' });
  return (
    <FormSection title={t('scenario_edit_game_details')}>
      <PlayerCountFields />
      {isForeign && (
        <EditorField field="releaseDate" label={t('form.publish_at_date')}>
          <ReleaseDateField />
        </EditorField>
      )}
      <EditorField label={t('form.tags')}>
        <TagsField />
      </EditorField>
    </FormSection>
  );
}

export function HandoutsSection() {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.handout' });
  return (
    <FormSection title={t('handouts_title')} hint={t('handouts_edit_hint')}>
      <HandoutsField />
    </FormSection>
  );
}

/** The files of an own work stand here, those of an entry with the licence that lets others pass them on. */
export function MediaSection({ isForeign }: SectionProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit' });
  const [imageUrls, setImageUrls] = useFormValue('imageUrls');
  return (
    <FormSection title={t('scenario_edit_media_links')}>
      <EditorField label={t('form.scenario_gallery')}>
        <GalleryField value={imageUrls} onChange={setImageUrls} />
      </EditorField>
      {!isForeign && (
        <EditorField label={t('form.scenario_files')}>
          <ModFilesField />
        </EditorField>
      )}
      <EditorField label={t('form.scenario_related_link')}>
        <RelatedLinksField />
      </EditorField>
    </FormSection>
  );
}
