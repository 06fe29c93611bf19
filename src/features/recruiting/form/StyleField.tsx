import { useTranslation } from 'react-i18next';
import { PillRow } from '@/features/scenarioEditor/PillRow';
import { Field } from '@/ui/fields/Field';
import { RECRUIT_STYLES, type RecruitStyle } from '../model/recruitFields';

interface StyleFieldProps {
  value: RecruitStyle;
  onChange: (style: RecruitStyle) => void;
}

/** Stands above the card, not in the form: cards differ in height, and would push it away from the finger. */
export function StyleField({ value, onChange }: StyleFieldProps) {
  const { t } = useTranslation('scenario');
  return (
    <Field label={t('recruit.style')}>
      <PillRow
        options={RECRUIT_STYLES}
        value={value}
        labelOf={(style) => t(`recruit.style_${style}`)}
        onPick={onChange}
      />
    </Field>
  );
}
