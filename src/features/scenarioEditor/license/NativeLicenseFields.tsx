import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { isCcLicense, type ModLicenseKey } from '@/contract/licenseRules';
import { Checkbox } from '@/ui/fields/Checkbox';
import { FormField } from '../form/FormField';
import { FormValue } from '../form/FormValue';
import { EditorNotice } from './EditorNotice';
import { type LicenseMode, ModeOption } from './ModeOption';
import { OpenLicenseQuestions } from './OpenLicenseQuestions';
import { type LicenseProps, StreamingField } from './StreamingField';
import { TermsField } from './TermsField';

const MODES = ['arr', 'open', 'cc0', 'custom'] as const;

interface NativeLicenseFieldsProps extends LicenseProps {
  /** What the scenario had when the form was opened. */
  initialKey: ModLicenseKey | null;
}

/** What others may do with one's own work. */
export function NativeLicenseFields({ license, setLicense, initialKey }: NativeLicenseFieldsProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.license' });
  const mode = modeOf(license.key);
  const choose = (next: LicenseMode) => {
    if (next === mode) return;
    setLicense(next === 'open' ? { key: 'cc-by-nc-sa', version: '4.0' } : { key: next, version: null });
  };
  return (
    <>
      <View role="radiogroup" className="gap-2.5">
        {MODES.map((option) => (
          <ModeOption key={option} mode={option} selected={option === mode} onPress={() => choose(option)} />
        ))}
      </View>
      {mode === 'open' && <OpenLicenseQuestions license={license} setLicense={setLicense} />}
      {mode === 'cc0' && <EditorNotice tone="muted" text={t('cc0_note')} />}
      {mode === 'custom' && (
        <TermsField
          license={license}
          setLicense={setLicense}
          hint={t('custom_terms_hint')}
          placeholder={t('custom_terms_placeholder')}
        />
      )}
      {isCcLicense(license.key) && license.key !== initialKey && (
        <FormField field="licenseConfirmed">
          <FormValue name="licenseConfirmed">
            {(checked, onChange) => <Checkbox checked={checked} label={t('confirm')} onChange={onChange} />}
          </FormValue>
        </FormField>
      )}
      <StreamingField license={license} setLicense={setLicense} />
      <EditorNotice tone="warn" text={t('own_work_notice')} />
    </>
  );
}

function modeOf(key: ModLicenseKey | null): LicenseMode {
  if (key === null) return 'arr';
  return key === 'arr' || key === 'cc0' || key === 'custom' ? key : 'open';
}
