import { useRouter } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useWhenInFront } from '@/frame/links/useWhenInFront';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { useSignOutCount } from '@/frame/session/useSignOutCount';
import { Button } from '@/ui/Button';
import { Field } from '@/ui/fields/Field';
import { FilterChips } from '@/ui/fields/FilterChips';
import { FormScroll } from '@/ui/fields/FormScroll';
import { Input } from '@/ui/fields/Input';
import { RestingFields } from '@/ui/fields/RestingFields';
import { hasAnyInput } from '@/ui/fields/unsaved/unsavedChanges';
import { useUnsavedChangesGuard } from '@/ui/fields/unsaved/useUnsavedChangesGuard';
import { Screen } from '@/ui/screen/Screen';
import { Text } from '@/ui/Text';
import { FEEDBACK_TYPES, useCreateFeedback, type FeedbackType } from './feedback/queries';

const FEEDBACK_TITLE_MAX = 256;

/** Tells the makers of the app what is broken or missing, for everybody to read. */
export function FeedbackCreateScreen() {
  return <FeedbackForm key={useSignOutCount()} />;
}

function FeedbackForm() {
  const router = useRouter();
  const whenInFront = useWhenInFront();
  const { t } = useTranslation(['translation', 'forum']);
  const [type, setType] = useState<FeedbackType>('bug');
  const [title, setTitle] = useState('');
  const [body, setBody] = useState('');
  const { mutate, isPending, isSuccess } = useCreateFeedback();
  const asMember = useMemberAction();
  const input = { type, title: title.trim(), body: body.trim() };

  useUnsavedChangesGuard(hasAnyInput({ title, body }), isPending || isSuccess);

  const submit = () =>
    mutate(input, {
      onSuccess: ({ number }) =>
        whenInFront(() => router.replace({ pathname: '/feedback/[number]', params: { number } })),
    });

  return (
    <Screen
      title={t('feedback.create')}
      right={
        <Button size="sm" isLoading={isPending} disabled={!input.title || !input.body} onPress={asMember(submit)}>
          {t('feedback.submit')}
        </Button>
      }
    >
      <FormScroll contentContainerClassName="p-4 pb-safe-offset-6">
        <RestingFields isResting={isPending} className="gap-4">
          <Field label={t('feedback.type')}>
            <FilterChips
              value={type}
              options={FEEDBACK_TYPES.map((value) => ({ value, label: t(`feedback.types.${value}`) }))}
              onChange={setType}
            />
          </Field>
          <Input
            label={t('feedback.titleLabel')}
            placeholder={t('feedback.titlePlaceholder')}
            maxLength={FEEDBACK_TITLE_MAX}
            value={title}
            onChangeText={setTitle}
          />
          <Input
            label={t('feedback.bodyLabel')}
            placeholder={t('feedback.bodyPlaceholder')}
            multiline
            value={body}
            onChangeText={setBody}
            className="min-h-[184px]"
          />
          <Text variant="caption">
            {t('feedback.githubNote')} {t('forum:feedback_privacy_notice')}
          </Text>
        </RestingFields>
      </FormScroll>
    </Screen>
  );
}
