import { useTranslation } from 'react-i18next';
import { PLAY_LIMITS } from '@/contract/limitRules';
import { Field } from '@/ui/fields/Field';
import { Input } from '@/ui/fields/Input';

/** What happened in a session. */
export function NoteInput({ value, onChange }: { value: string; onChange: (value: string) => void }) {
  const { t } = useTranslation('people');
  return (
    <Field label={t('play.note')} hint={t('play.optional')}>
      <Input
        aria-label={t('play.note')}
        value={value}
        onChangeText={onChange}
        multiline
        maxLength={PLAY_LIMITS.note}
        placeholder={t('play.note_placeholder')}
      />
    </Field>
  );
}
