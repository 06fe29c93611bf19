/*
 * Lets somebody pick the licence of a foreign work from one sheet and its version from another.
 * The chosen values live in the form's licence, reached through `useLicense`; the only state here
 * is which sheet is open. The version has a trigger of its own only for licences that
 * `isCcByLicense` accepts, and changing the licence sets or clears the version in the same step.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import {
  CC_LICENSE_VERSIONS,
  isCcByLicense,
  MOD_LICENSE_KEYS,
  type CcLicenseVersion,
  type ModLicenseKey,
} from '@/contract/licenseRules';
import { ChoiceSheet } from '@/ui/overlay/ChoiceSheet';
import { EditorField } from '../EditorField';
import { SelectTrigger } from '../fields/SelectTrigger';
import { licenseLabel } from './licenseLabel';
import { useLicense } from './useLicense';

/**
 * Stands for null in the sheet, whose choices are told apart by strings; `chooseKey` turns it back
 * into null.
 */
const UNKNOWN = 'unknown';
const VERSIONS = CC_LICENSE_VERSIONS.map((version) => ({ key: version, label: version }));

/** The licence that an author has stated, and its version where there are several. */
export function ForeignKeyPicker() {
  const { license, setLicense } = useLicense();
  const { t } = useTranslation('scenario');
  // One state for both sheets, so that they can't be open together.
  const [open, setOpen] = useState<'key' | 'version' | null>(null);
  const close = () => setOpen(null);
  // A stored licence may lack its version. It is then shown as 4.0, which is also what gets saved.
  const version = license.version ?? '4.0';

  const choices = [null, ...MOD_LICENSE_KEYS].map((key) => ({
    key: key ?? UNKNOWN,
    // The version stands beside it.
    label: licenseLabel({ key, version: null }, t).replace(/ \d\.\d$/, ''),
  }));
  // Has to match a key in `choices`, or the trigger finds no label to show.
  const selected = license.key ?? UNKNOWN;

  const chooseKey = (value: string) => {
    const key = value === UNKNOWN ? null : (value as ModLicenseKey);
    // The two are set together, so that no version is left on a licence without any. A version
    // picked for one such licence carries over to the next: with 4.0 chosen, another keeps 4.0,
    // while unknown stores null.
    setLicense({ key, version: isCcByLicense(key) ? version : null });
  };
  return (
    <View className="flex-row gap-3">
      <View className="flex-2">
        <EditorField label={t('edit.license.foreign_key_label')}>
          <SelectTrigger
            name={t('edit.license.foreign_key_label')}
            label={choices.find(({ key }) => key === selected)?.label}
            placeholder=""
            onPress={() => setOpen('key')}
          />
        </EditorField>
      </View>
      {isCcByLicense(license.key) && (
        <View className="flex-1">
          <EditorField label={t('edit.license.version_label')}>
            <SelectTrigger
              name={t('edit.license.version_label')}
              label={version}
              placeholder=""
              onPress={() => setOpen('version')}
            />
          </EditorField>
        </View>
      )}
      <ChoiceSheet
        isTall
        visible={open === 'key'}
        title={t('edit.license.foreign_key_label')}
        choices={choices}
        selected={selected}
        onSelect={chooseKey}
        onClose={close}
      />
      <ChoiceSheet
        visible={open === 'version'}
        title={t('edit.license.version_label')}
        choices={VERSIONS}
        selected={version}
        onSelect={(value) => setLicense({ version: value as CcLicenseVersion })}
        onClose={close}
      />
    </View>
  );
}
