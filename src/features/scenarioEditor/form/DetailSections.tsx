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
import { FormField } from './FormField';
import { FormValue } from './FormValue';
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
      <FormValue name="localizations">
        {(value, onChange) => <LocalizationFields value={value} onChange={onChange} />}
      </FormValue>
    </FormSection>
  );
}

export function GameDetailsSection({ isForeign }: SectionProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit' });
  return (
    <FormSection title={t('scenario_edit_game_details')}>
      <PlayerCountFields />
      {isForeign && (
        <FormField field="releaseDate" label={t('form.publish_at_date')}>
          <FormValue name="releaseDate">
            {(value, onChange) => <ReleaseDateField value={value} onChange={onChange} />}
          </FormValue>
        </FormField>
      )}
      <EditorField label={t('form.tags')}>
        <FormValue name="tags">{(value, onChange) => <TagsField value={value} onChange={onChange} />}</FormValue>
      </EditorField>
    </FormSection>
  );
}

export function HandoutsSection() {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.handout' });
  return (
    <FormSection title={t('handouts_title')} hint={t('handouts_edit_hint')}>
      <FormValue name="handouts">{(value, onChange) => <HandoutsField value={value} onChange={onChange} />}</FormValue>
    </FormSection>
  );
}

export function MediaSection({ isForeign }: SectionProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit' });
  return (
    <FormSection title={t('scenario_edit_media_links')}>
      <EditorField label={t('form.scenario_gallery')}>
        <FormValue name="imageUrls">
          {(value, onChange) => <GalleryField value={value} onChange={onChange} />}
        </FormValue>
      </EditorField>
      {!isForeign && (
        <EditorField label={t('form.scenario_files')}>
          <FilesValue />
        </EditorField>
      )}
      <EditorField label={t('form.scenario_related_link')}>
        <FormValue name="relatedLinks">
          {(value, onChange) => <RelatedLinksField value={value} onChange={onChange} />}
        </FormValue>
      </EditorField>
    </FormSection>
  );
}

/** The files of an own work stand with its media, those of an entry with the licence that lets others pass them on. */
export const FilesValue = () => (
  <FormValue name="modFiles">{(value, onChange) => <ModFilesField value={value} onChange={onChange} />}</FormValue>
);
