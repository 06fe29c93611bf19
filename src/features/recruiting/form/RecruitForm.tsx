/*
 * Puts together the inputs for a recruiting poster. It holds no state: every field shows a part of
 * `value` and reports its change through the one `onChange`, and the parent passes the new value
 * back down. Text and tag fields get the whole value, the others just their own part.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { PillRow } from '@/features/scenarioEditor/PillRow';
import { Field } from '@/ui/fields/Field';
import { SettingSwitch } from '@/ui/settings/SettingSwitch';
import { Text } from '@/ui/Text';
import {
  RECRUIT_FORMATS,
  RECRUIT_ROLES,
  type RecruitFields,
  type RecruitRole,
} from '../model/recruitFields';
import { DatesField } from './DatesField';
import { PicturePicker } from './PicturePicker';
import { RecruitTagsField } from './RecruitTagsField';
import { TextFields } from './TextFields';

interface RecruitFormProps {
  value: RecruitFields;
  /**
   * Gets only the fields that changed, such as `{ role }`, so the parent must merge them into the
   * rest.
   */
  onChange: (changed: Partial<RecruitFields>) => void;
  roleLabel: (role: RecruitRole) => string;
  /**
   * Addresses to choose the cover from; `value.picture` is an index into this list, so its order
   * matters.
   */
  pictures: string[];
}

/** Everything that a poster says and shows, save for its design. Each change is on the card at once. */
export function RecruitForm({ value, onChange, roleLabel, pictures }: RecruitFormProps) {
  // Format names are looked up by a key made from the value, so each entry of `RECRUIT_FORMATS`
  // needs its own `recruit.format_` translation. Role names come from the parent instead.
  const { t } = useTranslation('scenario');
  return (
    <View className="gap-[18px]">
      <Field label={t('recruit.role')}>
        <PillRow
          options={RECRUIT_ROLES}
          value={value.role}
          labelOf={roleLabel}
          onPick={(role) => onChange({ role })}
        />
      </Field>
      <DatesField dates={value.dates} onChange={(dates) => onChange({ dates })} />
      <Field label={t('recruit.label_format')}>
        <PillRow
          options={RECRUIT_FORMATS}
          value={value.format}
          labelOf={(format) => t(`recruit.format_${format}`)}
          onPick={(format) => onChange({ format })}
        />
      </Field>
      <TextFields value={value} onChange={onChange} />
      <RecruitTagsField value={value} onChange={onChange} />
      <CoverSwitch value={value.useCover} onChange={(useCover) => onChange({ useCover })} />
      {value.useCover && pictures.length > 1 && (
        <PicturePicker pictures={pictures} value={value.picture} onPick={(picture) => onChange({ picture })} />
      )}
    </View>
  );
}

/**
 * Switching the cover off hides the picture picker but leaves `picture` as it was, so the earlier
 * choice is there when it is switched on again.
 */
function CoverSwitch({ value, onChange }: { value: boolean; onChange: (value: boolean) => void }) {
  const { t } = useTranslation('scenario');
  return (
    <View className="flex-row items-start gap-3">
      <View className="flex-1 gap-0.5">
        <Text weight="semibold" className="text-[14px] text-ink-700">
          {t('recruit.use_cover')}
        </Text>
        <Text className="text-[12px] text-muted-foreground">
          {t('recruit.use_cover_hint')}
        </Text>
      </View>
      <SettingSwitch label={t('recruit.use_cover')} value={value} onValueChange={onChange} />
    </View>
  );
}
