import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { TopicDto } from '@/contract/topic';
import { useStoredTextDraft } from '@/richtext/editor/useStoredTextDraft';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { Screen } from '@/ui/screen/Screen';
import type { RelatedMod } from './RelatedModField';
import { TopicForm } from './TopicForm';

interface DraftedTopicFormProps {
  /** The topic to change; none for a new one. */
  topic?: TopicDto;
  /** The scenario that a new one begins with. */
  about?: RelatedMod;
  draftKey: string;
}

/** Looks for what was typed last time, and then shows the form. What it begins with stays, whatever is read later. */
export function DraftedTopicForm(props: DraftedTopicFormProps) {
  const { t } = useTranslation('forum');
  const [{ topic, about, draftKey }] = useState(props);
  const { data: stored = null, isPending } = useStoredTextDraft(draftKey);
  if (!isPending) return <TopicForm topic={topic} about={about} draftKey={draftKey} stored={stored} />;
  return (
    <Screen title={t(topic ? 'topic_edit' : 'topic_create')}>
      <LoadingBlock />
    </Screen>
  );
}
