import { useTranslation } from 'react-i18next';
import { useStore } from 'zustand';
import type { ModLicense } from '@/contract/license';
import { FormSection } from '../FormSection';
import { ForeignLicenseFields } from '../license/ForeignLicenseFields';
import { NativeLicenseFields } from '../license/NativeLicenseFields';
import { useFormValue, useScenarioForm } from '../state/useScenarioFormState';
import { FilesValue } from './DetailSections';
import type { SectionProps } from './SectionProps';

export function LicenseSection({ isForeign }: SectionProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.license' });
  const [license, change] = useFormValue('license');
  const initialKey = useStore(useScenarioForm().store, ({ context }) => context.initialLicenseKey);
  const setLicense = (changes: Partial<ModLicense>) => change((current) => ({ ...current, ...changes }));
  return isForeign ? (
    <FormSection title={t('foreign_title')}>
      <ForeignLicenseFields license={license} setLicense={setLicense} files={<FilesValue />} />
    </FormSection>
  ) : (
    <FormSection title={t('section_title')} hint={t('section_hint')}>
      <NativeLicenseFields license={license} setLicense={setLicense} initialKey={initialKey} />
    </FormSection>
  );
}
