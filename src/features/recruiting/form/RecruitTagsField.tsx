import X from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { withTypedTag } from '@/features/scenarioEditor/withTypedTag';
import { useTheme } from '@/theme/ThemeContext';
import { Field } from '@/ui/fields/Field';
import { Input } from '@/ui/fields/Input';
import { SecondTapGuard } from '@/ui/SecondTapGuard';
import { Text } from '@/ui/Text';
import type { RecruitFields } from '../model/recruitFields';

const MOST_TAGS = 6;
const TAG_LENGTH = 16;

interface RecruitTagsFieldProps {
  value: Pick<RecruitFields, 'tags' | 'typedTag'>;
  onChange: (changed: Partial<RecruitFields>) => void;
}

export function RecruitTagsField({ value: { tags, typedTag }, onChange }: RecruitTagsFieldProps) {
  const { t } = useTranslation('scenario');
  return (
    <Field label={t('recruit.field_tags')}>
      {tags.length > 0 && (
        <SecondTapGuard moved={tags.length} className="flex-row flex-wrap gap-2">
          {tags.map((tag, index) => (
            <TagChip key={index} tag={tag} onRemove={() => onChange({ tags: tags.filter((other) => other !== tag) })} />
          ))}
        </SecondTapGuard>
      )}
      {tags.length < MOST_TAGS && (
        <Input
          aria-label={t('recruit.field_tags')}
          value={typedTag}
          maxLength={TAG_LENGTH}
          placeholder={t('recruit.ph_tag')}
          returnKeyType="done"
          submitBehavior="submit"
          onChangeText={(text) => onChange({ typedTag: text })}
          onDone={() => typedTag && onChange(withTypedTag({ tags, typedTag }))}
        />
      )}
    </Field>
  );
}

function TagChip({ tag, onRemove }: { tag: string; onRemove: () => void }) {
  const { t } = useTranslation('scenario');
  const { colors } = useTheme();
  return (
    <View
      className="flex-row items-center gap-1 rounded-lg py-[5px] pr-1.5 pl-2.5"
      style={{ backgroundColor: colors.tint8 }}
    >
      <Text className="shrink text-[13px] text-ink-700">{tag}</Text>
      <Pressable
        role="button"
        aria-label={`${t('recruit.remove')} ${tag}`}
        hitSlop={8}
        onPress={onRemove}
        className="active:opacity-70"
      >
        <X size={13} color={colors.ink500} />
      </Pressable>
    </View>
  );
}
