import { useTranslation } from 'react-i18next';
import { useScenarioConfig } from '@/features/scenarios/queries';
import { getLanguageLabel } from '@/i18n/getLanguageLabel';
import { useFormValue } from '../state/useScenarioFormState';
import { SearchableSelect } from './SearchableSelect';

export function LanguagesField() {
  const [chosen, setChosen] = useFormValue('languages');
  const { t } = useTranslation('scenario');
  const { t: tDefault } = useTranslation();
  const query = useScenarioConfig();
  const labelOf = (code: string) => getLanguageLabel(code, tDefault);
  const toggle = (code: string) =>
    setChosen((codes) => (codes.includes(code) ? codes.filter((other) => other !== code) : [...codes, code]));
  return (
    <SearchableSelect
      name={t('edit.form.languages')}
      label={chosen.map(labelOf).join(', ')}
      placeholder={t('edit.form.select_languages')}
      choices={(query.data?.languages ?? []).map(({ _id }) => ({ key: _id, label: labelOf(_id) }))}
      query={query}
      selected={chosen}
      onToggle={toggle}
    />
  );
}
