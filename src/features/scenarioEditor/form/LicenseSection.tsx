/*
 * Chooses the licence fields by whose work the scenario is: a foreign one gets fields that record
 * what its author allows, an own one those for picking a licence. Both sets read the form
 * themselves, so nothing but `isForeign` is needed here.
 */
import { useTranslation } from 'react-i18next';
import { FormSection } from '../FormSection';
import { ForeignLicenseFields } from '../license/ForeignLicenseFields';
import { NativeLicenseFields } from '../license/NativeLicenseFields';
import type { SectionProps } from './SectionProps';

export function LicenseSection({ isForeign }: SectionProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.license' });
  return isForeign ? (
    <FormSection title={t('foreign_title')}>
      <ForeignLicenseFields />
    </FormSection>
  ) : (
    <FormSection title={t('section_title')} hint={t('section_hint')}>
      <NativeLicenseFields />
    </FormSection>
  );
}
