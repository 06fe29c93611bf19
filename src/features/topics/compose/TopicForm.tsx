import { useRouter } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { TopicDto } from '@/contract/topic';
import { useHoldScreen } from '@/frame/api/useHoldScreen';
import { useLeaveScreen } from '@/frame/links/useLeaveScreen';
import { useWhenInFront } from '@/frame/links/useWhenInFront';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { DraftBanner } from '@/richtext/editor/DraftBanner';
import type { TextDraft } from '@/richtext/editor/textDrafts';
import { useDraftedText } from '@/richtext/editor/useDraftedText';
import { MarkdownEditor } from '@/richtext/MarkdownEditor';
import { fromWebMarkdown, toWebMarkdown } from '@/richtext/toWebMarkdown';
import { Field } from '@/ui/fields/Field';
import { FormScroll } from '@/ui/fields/FormScroll';
import { Input } from '@/ui/fields/Input';
import { RestingFields } from '@/ui/fields/RestingFields';
import { useUploadGuard } from '@/ui/fields/unsaved/useUploadGuard';
import { Screen } from '@/ui/screen/Screen';
import { SendButton } from '@/ui/SendButton';
import { SettingSwitch } from '@/ui/settings/SettingSwitch';
import { Text } from '@/ui/Text';
import { useSaveTopic } from '../queries';
import { RelatedModField, type RelatedMod } from './RelatedModField';

const TITLE_MAX = 100;

interface TopicFormProps {
  topic?: TopicDto;
  about?: RelatedMod;
  draftKey: string;
  stored: TextDraft | null;
}

export function TopicForm({ topic, about, draftKey, stored }: TopicFormProps) {
  const { t } = useTranslation('forum');
  const [title, setTitle] = useState(topic?.title ?? '');
  const [isSpoiler, setIsSpoiler] = useState(topic?.isSpoiler ?? false);
  const [mod, setMod] = useState<RelatedMod | undefined>(topic?.relatedMods[0] ?? about);
  const [opened] = useState(() => fromWebMarkdown(topic?.content ?? ''));
  const content = useDraftedText(draftKey, opened, stored);
  const leaveScreen = useLeaveScreen();
  const openInstead = useOpenInstead();
  const asMember = useMemberAction();
  useUploadGuard();
  // A title has no draft, and where there was a text already, that of the changed one is only offered.
  useHoldScreen(title !== (topic?.title ?? '') || content.text !== opened);

  const { mutate, isPending } = useSaveTopic(topic, draftKey, (id) => (topic ? leaveScreen() : openInstead(id)));
  const submit = () =>
    mutate({
      title: title.trim(),
      content: toWebMarkdown(content.text, topic?.content),
      isSpoiler,
      modId: mod?._id,
      typed: content.text,
    });

  return (
    <Screen
      title={t(topic ? 'topic_edit' : 'topic_create')}
      right={
        <SendButton
          size="sm"
          disabled={!title.trim() || !content.text.trim()}
          isLoading={isPending}
          onPress={asMember(submit)}
        >
          {t(topic ? 'save' : 'submit_now')}
        </SendButton>
      }
    >
      <FormScroll contentContainerClassName="gap-5 p-4 pb-safe-offset-6">
        <Field label={t('topic_title')}>
          <Input
            aria-label={t('topic_title')}
            value={title}
            onChangeText={setTitle}
            editable={!isPending}
            maxLength={TITLE_MAX}
            placeholder={t('topic_title_placeholder')}
          />
        </Field>
        <Field label={t('topic_content')}>
          {content.offer && <DraftBanner draft={content.offer} onLoad={content.loadOffer} />}
          <MarkdownEditor
            value={content.text}
            onChangeText={content.change}
            placeholder={t('topic_content_placeholder')}
            inputStyle={{ minHeight: 220 }}
          />
        </Field>
        <RestingFields isResting={isPending} keepsKeyboard className="gap-5">
          <RelatedModField mod={mod} onChange={topic ? undefined : setMod} />
          <View className="min-h-14 flex-row items-center justify-between gap-3 border-b border-border">
            <Text className="shrink">{t('topic_spoiler')}</Text>
            <SettingSwitch label={t('topic_spoiler')} value={isSpoiler} onValueChange={setIsSpoiler} />
          </View>
        </RestingFields>
      </FormScroll>
    </Screen>
  );
}

/** Going back from the new topic leads to where its writer came from, not into an empty form. */
function useOpenInstead() {
  const router = useRouter();
  const whenInFront = useWhenInFront();
  return (id: string) => whenInFront(() => router.replace({ pathname: '/topic/[id]', params: { id } }));
}
