import Plus from 'lucide-react-native/icons/plus';
import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { SCENARIO_LIMITS } from '@/contract/limitRules';
import type { ModLocalizationFields, ModLocalizationsInput } from '@/contract/mod';
import { LANGUAGE_LABELS } from '@/i18n/languages';
import { useTheme } from '@/theme/ThemeContext';
import { AskedInput } from '@/ui/fields/AskedInput';
import { Input } from '@/ui/fields/Input';
import { SecondTapGuard } from '@/ui/SecondTapGuard';
import { Text } from '@/ui/Text';
import type { Change } from '../state/createScenarioForm';
import { useFormValue } from '../state/useScenarioFormState';
import { EditedRow } from './EditedRow';
import { RemoveButton } from './RemoveButton';

const LANGUAGES = ['en', 'zh', 'ja', 'ko'] as const;
type Language = (typeof LANGUAGES)[number];

/** The scenario's title and description in more languages. Entries in others than these four stay as they are. */
export function LocalizationFields() {
  const [localizations, setLocalizations] = useFormValue('localizations');
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  const added = LANGUAGES.filter((language) => localizations[language]);
  const absent = LANGUAGES.filter((language) => !localizations[language]);
  const [asked, setAsked] = useState<Language>();
  const add = (language: Language) => {
    setAsked(language);
    setLocalizations((current) => ({ ...current, [language]: {} }));
  };
  return (
    <SecondTapGuard moved={added.length} className="gap-2.5">
      {added.length === 0 && <Text variant="caption">{t('wizard_localization_empty_hint')}</Text>}
      {added.map((language) => (
        <LanguageBlock
          key={language}
          language={language}
          value={localizations[language] ?? {}}
          isAskedFor={language === asked}
          onChange={setLocalizations}
        />
      ))}
      {absent.length > 0 && (
        <View className="flex-row flex-wrap gap-2">
          {absent.map((language) => (
            <AddChip key={language} language={language} onPress={() => add(language)} />
          ))}
        </View>
      )}
    </SecondTapGuard>
  );
}

interface LanguageBlockProps {
  language: Language;
  value: ModLocalizationFields;
  isAskedFor: boolean;
  onChange: Change<ModLocalizationsInput>;
}

const LanguageBlock = memo(function LanguageBlock({ language, value, isAskedFor, onChange }: LanguageBlockProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  const name = LANGUAGE_LABELS[language];
  const titleHint = t('wizard_localized_title_placeholder', { language: name });
  const descriptionHint = t('wizard_localized_description_placeholder', { language: name });
  const change = (changes: ModLocalizationFields) =>
    onChange((current) => ({ ...current, [language]: { ...current[language], ...changes } }));
  const remove = () =>
    onChange((current) => Object.fromEntries(Object.entries(current).filter(([code]) => code !== language)));
  return (
    <EditedRow>
      <View className="flex-row items-center justify-between">
        <Text size="sm" weight="semibold">
          {name}
        </Text>
        <RemoveButton label={`${t('remove')} ${name}`} onPress={remove} />
      </View>
      <AskedInput
        isAskedFor={isAskedFor}
        aria-label={titleHint}
        placeholder={titleHint}
        value={value.title ?? ''}
        onChangeText={(text) => change({ title: text || undefined })}
        maxLength={SCENARIO_LIMITS.translatedTitle}
      />
      <Input
        multiline
        aria-label={descriptionHint}
        placeholder={descriptionHint}
        value={value.description ?? ''}
        onChangeText={(text) => change({ description: text || undefined })}
        maxLength={SCENARIO_LIMITS.translatedDescription}
      />
    </EditedRow>
  );
});

function AddChip({ language, onPress }: { language: Language; onPress: () => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  const name = LANGUAGE_LABELS[language];
  return (
    <Pressable
      role="button"
      aria-label={`${t('wizard_add_language')} ${name}`}
      hitSlop={4}
      onPress={onPress}
      className="min-h-9 flex-row items-center gap-1 rounded-full border border-dashed px-3 active:opacity-70"
      style={{ borderColor: colors.tintBorder }}
    >
      <Plus size={14} color={colors.textAccent} />
      <Text className="text-[13px] text-text-accent">{name}</Text>
    </Pressable>
  );
}
