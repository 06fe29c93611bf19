import { useTranslation } from 'react-i18next';
import { SCENARIO_LIMITS } from '@/contract/limitRules';
import { Input } from '@/ui/fields/Input';
import { FormField } from '../form/FormField';
import type { LicenseProps } from './StreamingField';

interface TermsFieldProps extends LicenseProps {
  hint?: string;
  placeholder: string;
}

/** The author's own words. */
export function TermsField({ license, setLicense, hint, placeholder }: TermsFieldProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.license' });
  return (
    <FormField field="license.terms" label={t('custom_terms_label')} hint={hint}>
      <Input
        multiline
        aria-label={t('custom_terms_label')}
        placeholder={placeholder}
        value={license.terms ?? ''}
        onChangeText={(terms) => setLicense({ terms })}
        maxLength={SCENARIO_LIMITS.licenseTerms}
      />
    </FormField>
  );
}
