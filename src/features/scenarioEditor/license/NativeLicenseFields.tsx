/*
 * Lets people choose how their own work may be used. The form stores a licence key, not a mode:
 * `modeOf` derives the mode at each render, and `choose` turns a picked mode into a key and
 * version. The mode then decides whether the two questions, a note or the terms appear below.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useStore } from 'zustand';
import { isCcLicense, type ModLicenseKey } from '@/contract/licenseRules';
import { Checkbox } from '@/ui/fields/Checkbox';
import { EditorField } from '../EditorField';
import { useFormValue, useScenarioForm } from '../state/useScenarioFormState';
import { EditorNotice } from './EditorNotice';
import { type LicenseMode, ModeOption } from './ModeOption';
import { OpenLicenseQuestions } from './OpenLicenseQuestions';
import { StreamingField } from './StreamingField';
import { TermsField } from './TermsField';
import { useLicense } from './useLicense';

const MODES = ['arr', 'open', 'cc0', 'custom'] as const;

/** What others may do with one's own work. */
export function NativeLicenseFields() {
  const { license, setLicense } = useLicense();
  const [isConfirmed, setIsConfirmed] = useFormValue('licenseConfirmed');
  // The key that the form began with. Confirmation is asked for only when a Creative Commons
  // licence differs from it, so keeping the stored one asks nothing.
  const initialKey = useStore(useScenarioForm().store, ({ context }) => context.initialLicenseKey);
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.license' });
  const mode = modeOf(license.key);
  const choose = (next: LicenseMode) => {
    // Without this, pressing "open" again would throw away the answers already given: `cc-by`
    // would fall back to `cc-by-nc-sa`.
    if (next === mode) return;
    // "open" is no licence by itself, so it starts from a concrete one that the questions then
    // change.
    setLicense(next === 'open' ? { key: 'cc-by-nc-sa', version: '4.0' } : { key: next, version: null });
  };
  return (
    <>
      <View role="radiogroup" className="gap-2.5">
        {MODES.map((option) => (
          <ModeOption key={option} mode={option} selected={option === mode} onPress={() => choose(option)} />
        ))}
      </View>
      {mode === 'open' && <OpenLicenseQuestions />}
      {mode === 'cc0' && <EditorNotice tone="muted" text={t('cc0_note')} />}
      {mode === 'custom' && <TermsField hint={t('custom_terms_hint')} placeholder={t('custom_terms_placeholder')} />}
      {isCcLicense(license.key) && license.key !== initialKey && (
        <EditorField field="licenseConfirmed">
          <Checkbox checked={isConfirmed} label={t('confirm')} onChange={setIsConfirmed} />
        </EditorField>
      )}
      <StreamingField />
      <EditorNotice tone="warn" text={t('own_work_notice')} />
    </>
  );
}

/**
 * No key counts as `arr`, and whatever has no mode of its own, such as `cc-by-nd`, as "open".
 */
function modeOf(key: ModLicenseKey | null): LicenseMode {
  if (key === null) return 'arr';
  return key === 'arr' || key === 'cc0' || key === 'custom' ? key : 'open';
}
