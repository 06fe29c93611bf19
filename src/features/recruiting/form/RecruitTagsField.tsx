import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Field } from '@/ui/fields/Field';
import { Input } from '@/ui/fields/Input';
import { SecondTapGuard } from '@/ui/SecondTapGuard';
import { Text } from '@/ui/Text';

const MOST_TAGS = 6;
const TAG_LENGTH = 16;

interface RecruitTagsFieldProps {
  tags: string[];
  onChange: (tags: string[]) => void;
}

export function RecruitTagsField({ tags, onChange }: RecruitTagsFieldProps) {
  const { t } = useTranslation('scenario');
  const [typed, setTyped] = useState('');
  const add = () => {
    const tag = typed.trim();
    setTyped('');
    if (tag && !tags.includes(tag)) onChange([...tags, tag].slice(0, MOST_TAGS));
  };
  return (
    <Field label={t('recruit.field_tags')}>
      {tags.length > 0 && (
        <SecondTapGuard moved={tags.length} className="flex-row flex-wrap gap-2">
          {tags.map((tag, index) => (
            <TagChip key={index} tag={tag} onRemove={() => onChange(tags.filter((other) => other !== tag))} />
          ))}
        </SecondTapGuard>
      )}
      {tags.length < MOST_TAGS && (
        <Input
          aria-label={t('recruit.field_tags')}
          value={typed}
          maxLength={TAG_LENGTH}
          placeholder={t('recruit.ph_tag')}
          returnKeyType="done"
          submitBehavior="submit"
          onChangeText={setTyped}
          onDone={add}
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
