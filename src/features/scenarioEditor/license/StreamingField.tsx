/*
 * Asks whether the scenario may be streamed, and writes the answer to the licence, for own and
 * foreign works alike.
 */
import { useTranslation } from 'react-i18next';
import { EditorField } from '../EditorField';
import { PillRow } from '../PillRow';
import { useLicense } from './useLicense';

/**
 * Null is a choice like the others, labelled by `streaming_unset`, so that an answer can be taken
 * back.
 */
const CHOICES = ['allowed', 'forbidden', null] as const;

/** May players stream and record? */
export function StreamingField() {
  const { license, setLicense } = useLicense();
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
