import { useTranslation } from 'react-i18next';
import type { ModLicense } from '@/contract/license';
import { EditorField } from '../EditorField';
import { PillRow } from '../PillRow';

export interface LicenseProps {
  license: ModLicense;
  /** The changed fields. Those whose controls aren't shown keep what they hold. */
  setLicense: (changes: Partial<ModLicense>) => void;
}

const CHOICES = ['allowed', 'forbidden', null] as const;

/** May players stream and record? */
export function StreamingField({ license, setLicense }: LicenseProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.license' });
  return (
    <EditorField label={t('streaming')} hint={t('streaming_hint')}>
      <PillRow
        options={CHOICES}
        value={license.streaming}
        labelOf={(choice) => t(`streaming_${choice ?? 'unset'}`)}
        onPick={(streaming) => setLicense({ streaming })}
      />
    </EditorField>
  );
}
