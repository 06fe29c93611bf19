/*
 * Records what the author of a foreign work allows: the licence, its terms if custom, where it is
 * stated, a picture as evidence, streaming, and the files that may be hosted. What is shown
 * follows from `license.key`, and each control writes its part back through `setLicense`. Hiding a
 * field doesn't empty it, so its value is there again when the licence is changed back.
 */
import Lock from 'lucide-react-native/icons/lock';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { isCcLicense } from '@/contract/licenseRules';
import { SCENARIO_LIMITS } from '@/contract/limitRules';
import { useTheme } from '@/theme/ThemeContext';
import { Input } from '@/ui/fields/Input';
import { Text } from '@/ui/Text';
import { EditorField } from '../EditorField';
import { GalleryField } from '../fields/GalleryField';
import { ModFilesField } from '../fields/ModFilesField';
import { useFormError } from '../state/useScenarioFormState';
import { ForeignKeyPicker } from './ForeignKeyPicker';
import { StreamingField } from './StreamingField';
import { TermsField } from './TermsField';
import { useLicense } from './useLicense';

/** What somebody else allows for their work, and where they say so. */
export function ForeignLicenseFields() {
  const { license, setLicense } = useLicense();
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.license' });
  // While the licence is unknown there is nothing to prove, so evidence and streaming stay hidden.
  const isRecorded = license.key !== null;
  // The gallery works on lists, the licence holds a single address or null: null becomes an empty
  // list, an address a list of one.
  const evidence = license.evidenceUrl ? [license.evidenceUrl] : [];
  return (
    <>
      <Text className="text-[13px] leading-[18px] text-muted-foreground">{t('foreign_hint')}</Text>
      <ForeignKeyPicker />
      {license.key === 'custom' && <TermsField placeholder={t('foreign_terms_placeholder')} />}
      <SourceField isRecorded={isRecorded} />
      {isRecorded && (
        <>
          <EditorField field="license.evidenceUrl" label={t('evidence_label')} hint={t('evidence_hint')}>
            <GalleryField
              max={1}
              value={evidence}
              onChange={(next) => {
                // The gallery hands over either the next list or a function that makes it from the
                // current one. An emptied list has no first item, so the default turns it into
                // null.
                const [evidenceUrl = null] = typeof next === 'function' ? next(evidence) : next;
                setLicense({ evidenceUrl });
              }}
            />
          </EditorField>
          <StreamingField />
        </>
      )}
      <View className="gap-2.5 border-t border-border pt-5">
        <Text size="sm" weight="semibold" className="text-ink-700">
          {t('hosting_title')}
        </Text>
        {isCcLicense(license.key) ? (
          <>
            <Text variant="caption">{t('hosting_hint')}</Text>
            <ModFilesField />
          </>
        ) : (
          <HostingLocked />
        )}
      </View>
    </>
  );
}

/** Stays for as long as something is wrong with it: nothing unseen may keep the form from being saved. */
function SourceField({ isRecorded }: { isRecorded: boolean }) {
  // The address is trimmed with each change, and one of nothing but spaces is stored as null,
  // which the input shows as empty text again.
  const { license, setLicense } = useLicense();
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.license' });
  // Read before the early return below, because hooks must run in the same order at every render.
  const error = useFormError('license.sourceUrl');
  // Example: a bad address is typed, then the licence is set to unknown. The field remains until
  // the error is gone.
  if (!isRecorded && !error) return null;
  return (
    <EditorField field="license.sourceUrl" label={t('source_label')} hint={t('source_hint')}>
      <Input
        aria-label={t('source_label')}
        placeholder="https://"
        autoCapitalize="none"
        keyboardType="url"
        value={license.sourceUrl ?? ''}
        onChangeText={(text) => setLicense({ sourceUrl: text.trim() || null })}
        maxLength={SCENARIO_LIMITS.licenseUrl}
      />
    </EditorField>
  );
}

/**
 * Takes the place of the file field while `isCcLicense` refuses the licence. Files already in the
 * form are left as they are.
 */
function HostingLocked() {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  return (
    <View className="flex-row gap-2.5 rounded-xl p-3" style={{ backgroundColor: colors.tint5 }}>
      <Lock size={16} color={colors.mutedForeground} />
      <Text className="flex-1 text-[13px] leading-[18px] text-ink-500">{t('edit.license.hosting_locked')}</Text>
    </View>
  );
}
