import { useTranslation } from 'react-i18next';
import { useScenario } from '@/catalogue/useScenario';
import { useAuthStore } from '@/frame/session/authStore';
import { useIsAtRest } from '@/frame/write/useIsAtRest';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { Screen } from '@/ui/screen/Screen';
import { DraftedTopicForm } from './compose/DraftedTopicForm';
import { useTopicToEdit } from './queries';

interface TopicComposeScreenProps {
  /** The topic to change. */
  editId?: string;
  /** The scenario that a new topic is about. */
  modId?: string;
}

export function TopicComposeScreen({ editId, modId }: TopicComposeScreenProps) {
  const { t } = useTranslation('forum');
  // Until it is known who is there, nobody's drafts can be found.
  const isInitialized = useAuthStore((state) => state.isInitialized);
  if (!isInitialized) {
    return (
      <Screen title={t(editId ? 'topic_edit' : 'topic_create')}>
        <LoadingBlock />
      </Screen>
    );
  }
  if (editId) return <EditTopic key={editId} id={editId} />;
  return modId ? <NewTopic key={modId} modId={modId} /> : <DraftedTopicForm draftKey={newKey('forum')} />;
}

const newKey = (about: string) => `topic:new:${about}`;

function EditTopic({ id }: { id: string }) {
  const { t } = useTranslation('forum');
  const draftKey = `topic:edit:${id}`;
  if (useIsAtRest(draftKey)) return <NewestTopic id={id} draftKey={draftKey} />;
  return (
    <Screen title={t('topic_edit')}>
      <LoadingBlock />
    </Screen>
  );
}

function NewestTopic({ id, draftKey }: { id: string; draftKey: string }) {
  const { t } = useTranslation('forum');
  const query = useTopicToEdit(id);
  if (query.data) return <DraftedTopicForm topic={query.data} draftKey={draftKey} />;
  return (
    <Screen title={t('topic_edit')}>
      <Loaded query={query} skeleton={<LoadingBlock />}>
        {() => null}
      </Loaded>
    </Screen>
  );
}

/**
 * People can write without the scenario too, if it can't be read. What they have written by then stays when it is asked for
 * again, as after a lost connection.
 */
function NewTopic({ modId }: { modId: string }) {
  const { t } = useTranslation('forum');
  const { data: scenario, isFetchedAfterMount } = useScenario(modId);
  const isAnswered = !!scenario || isFetchedAfterMount;
  if (isAnswered) return <DraftedTopicForm about={scenario} draftKey={newKey(scenario?._id ?? 'forum')} />;
  return (
    <Screen title={t('topic_create')}>
      <LoadingBlock />
    </Screen>
  );
}
