/*
 * Edits the terms of a custom licence, for own and foreign works. The callers differ only in
 * placeholder and hint.
 */
import { useTranslation } from 'react-i18next';
import { SCENARIO_LIMITS } from '@/contract/limitRules';
import { Input } from '@/ui/fields/Input';
import { EditorField } from '../EditorField';
import { useLicense } from './useLicense';

/** The author's own words. */
export function TermsField({ hint, placeholder }: { hint?: string; placeholder: string }) {
  // The text is stored as typed, spaces included, since trimming here would disturb the typing;
  // `toLicenseInput` trims it on the way out.
  const { license, setLicense } = useLicense();
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.license' });
  return (
    <EditorField field="license.terms" label={t('custom_terms_label')} hint={hint}>
      <Input
        multiline
        aria-label={t('custom_terms_label')}
        placeholder={placeholder}
        value={license.terms ?? ''}
        onChangeText={(terms) => setLicense({ terms })}
        maxLength={SCENARIO_LIMITS.licenseTerms}
      />
    </EditorField>
  );
}
