import { useTranslation } from 'react-i18next';
import { Field } from '../Field';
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
      <Field label={t('form.description')}>
        <TextValue
          name="description"
          multiline
          label={t('form.description')}
          placeholder={t('form.wizard_description_placeholder')}
        />
      </Field>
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
      <Field label={t('form.tags')}>
        <FormValue name="tags">{(value, onChange) => <TagsField value={value} onChange={onChange} />}</FormValue>
      </Field>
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
      <Field label={t('form.scenario_gallery')}>
        <FormValue name="imageUrls">
          {(value, onChange) => <GalleryField value={value} onChange={onChange} />}
        </FormValue>
      </Field>
      {!isForeign && (
        <Field label={t('form.scenario_files')}>
          <FilesValue />
        </Field>
      )}
      <Field label={t('form.scenario_related_link')}>
        <FormValue name="relatedLinks">
          {(value, onChange) => <RelatedLinksField value={value} onChange={onChange} />}
        </FormValue>
      </Field>
    </FormSection>
  );
}

/** The files of an own work stand with its media, those of an entry with the licence that lets others pass them on. */
export const FilesValue = () => (
  <FormValue name="modFiles">{(value, onChange) => <ModFilesField value={value} onChange={onChange} />}</FormValue>
);
