/*
 * Turns two answers, on adapting and on commercial use, into one of the open licences and shows
 * the result with a link to its deed. The answers aren't stored: they are read from the licence
 * key at each render, and a new answer is written back as another key. Key and answers therefore
 * can't drift apart.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { type CcChoice, ccChoiceOf, ccDeedUrl, ccLicenseFor } from '@/contract/licenseRules';
import { openWithSystem } from '@/platform/openWithSystem';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { EditorField } from '../EditorField';
import { PillRow } from '../PillRow';
import { licenseLabel } from './licenseLabel';
import { useLicense } from './useLicense';

/**
 * Each value is also the end of a translation key, as in `adapt_share-alike`.
 */
const ADAPT = ['yes', 'share-alike', 'no'] as const;

/** Two questions that nobody needs to know the licences for. */
export function OpenLicenseQuestions() {
  const { license, setLicense } = useLicense();
  const { colors } = useTheme();
  // `licenseLabel` looks up keys that begin with `edit.license`, so it needs this one without the
  // prefix; `t` below would add the prefix twice.
  const { t: text } = useTranslation('scenario');
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.license' });
  const choice = ccChoiceOf(license.key ?? '');
  // The other answer is kept: from `cc-by-nc-sa`, allowing commercial use leads to `cc-by-sa`. The
  // version isn't part of the change and stays too.
  const answer = (changes: Partial<CcChoice>) => setLicense({ key: ccLicenseFor({ ...choice, ...changes }) });
  // Where there is no address for the deed, the link is left out.
  const deedUrl = ccDeedUrl(license);
  return (
    <View className="gap-4 rounded-xl p-3.5" style={{ backgroundColor: colors.tint5 }}>
      <EditorField label={t('adapt_question')}>
        <PillRow
          options={ADAPT}
          value={choice.adapt}
          labelOf={(adapt) => t(`adapt_${adapt}`)}
          onPick={(adapt) => answer({ adapt })}
        />
      </EditorField>
      <EditorField label={t('commercial_question')} hint={t('commercial_hint')}>
        <PillRow
          options={[false, true]}
          value={choice.commercial}
          labelOf={(commercial) => t(commercial ? 'yes' : 'no')}
          onPick={(commercial) => answer({ commercial })}
        />
      </EditorField>
      <View className="flex-row flex-wrap items-center gap-x-2 gap-y-1">
        <Text size="sm" className="text-ink-500">
          {t('resulting')}
        </Text>
        <Text size="sm" weight="bold">
          {licenseLabel(license, text)}
        </Text>
        {deedUrl && (
          <Text
            role="link"
            className="ml-auto py-1 text-[13px] text-text-accent underline"
            onPress={() => openWithSystem(deedUrl)}
          >
            {t('learn_more')}
          </Text>
        )}
      </View>
    </View>
  );
}
