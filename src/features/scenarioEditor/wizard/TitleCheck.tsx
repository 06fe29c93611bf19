import { type ComponentRef, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { type TextInput, View } from 'react-native';
import { FocusWhenSettled } from '@/ui/fields/FocusWhenSettled';
import { Input } from '@/ui/fields/Input';
import { useDebouncedValue } from '@/ui/fields/useDebouncedValue';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { useLikeTitles } from '../queries';
import { useFormValue } from '../state/useScenarioFormState';
import { LikeTitleRow } from './LikeTitleRow';
import { StepHeading } from './StepHeading';

/** Shows what the catalogue has already, so that nothing gets in twice. It never holds anybody up. */
export function TitleCheck({ takesFocus }: { takesFocus: boolean }) {
  const [title, setTitle] = useFormValue('originTitle');
  const { t } = useTranslation('scenario', { keyPrefix: 'publish' });
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  return (
    <View className="gap-[18px]">
      <StepHeading title={t('wizard_title_check_heading')} hint={t('wizard_title_check_description')} />
      <Input
        ref={field}
        aria-label={t('wizard_title_search_placeholder')}
        placeholder={t('wizard_title_search_placeholder')}
        value={title}
        onChangeText={setTitle}
      />
      {takesFocus && <FocusWhenSettled field={field} />}
      <LikeTitles title={useDebouncedValue(title.trim(), 500)} />
    </View>
  );
}

function LikeTitles({ title }: { title: string }) {
  const { t } = useTranslation(['scenario', 'translation']);
  const { data, isSearching, isLoading } = useLikeTitles(title);
  if (!isSearching) return null;
  if (isLoading) return <Spinner />;
  const found = data?.data ?? [];
  return (
    <View className="gap-2.5">
      <Text size="sm" className="text-center text-muted-foreground">
        {/* Without an answer nobody knows that there is none. */}
        {!data && t('translation:emptyState.error.title')}
        {data && t(found.length > 0 ? 'publish.wizard_duplicates_found' : 'publish.wizard_no_duplicates_found')}
      </Text>
      {found.map((scenario) => (
        <LikeTitleRow key={scenario._id} scenario={scenario} />
      ))}
    </View>
  );
}
