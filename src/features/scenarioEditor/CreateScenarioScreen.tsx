import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAuthStore } from '@/frame/session/authStore';
import { useIsAtRest } from '@/frame/write/useIsAtRest';
import { OptionSheet } from '@/ui/overlay/OptionSheet';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { Screen } from '@/ui/screen/Screen';
import { createDefaults } from './model/formDefaults';
import { clearCreateDraft, type CreateDraft, createDraftKey, useCreateDraft } from './wizard/createDrafts';
import { CreateForm } from './wizard/CreateForm';

interface CreateScenarioScreenProps {
  /** An entry about a work published elsewhere, not one's own. */
  isForeign: boolean;
}

export function CreateScenarioScreen({ isForeign }: CreateScenarioScreenProps) {
  const { t } = useTranslation('scenario');
  const userId = useAuthStore((state) => state.user?._id);
  const title = t(isForeign ? 'publish.contribute_community_scenario' : 'publish.publish_scenario');
  // Nobody finds what the last person had typed.
  if (userId) return <DraftCreateForm key={userId} title={title} isForeign={isForeign} />;
  return <Screen title={title} membersOnly={t('publish.wizard_auth_required')} signInLabel={t('publish.sign_in')} />;
}

interface DraftCreateFormProps extends CreateScenarioScreenProps {
  title: string;
}

/** Whoever comes back while their entry is being sent would begin it once more. */
function DraftCreateForm(props: DraftCreateFormProps) {
  if (useIsAtRest(createDraftKey(props.isForeign))) return <OfferedCreateForm {...props} />;
  return (
    <Screen title={props.title}>
      <LoadingBlock />
    </Screen>
  );
}

/** A fresh form at once, and over it the offer to go on with an unfinished one. */
function OfferedCreateForm({ title, isForeign }: DraftCreateFormProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'publish' });
  const draftKey = createDraftKey(isForeign);
  const { data: draft, isPending } = useCreateDraft(draftKey);
  const [restored, setRestored] = useState<CreateDraft | null>(null);
  const [isOfferClosed, setIsOfferClosed] = useState(false);
  const [isDiscarded, setIsDiscarded] = useState(false);
  const [newId] = useState(() => Math.random().toString(36));

  const defaults = createDefaults(isForeign);
  const start = restored
    ? // A draft from before a field was added lacks it.
      { ...restored, id: restored.id ?? newId, values: { ...defaults, ...restored.values } }
    : { id: newId, values: defaults, step: 0 as const };
  return (
    <>
      <CreateForm
        key={restored ? 'restored' : 'fresh'}
        title={title}
        isForeign={isForeign}
        draftKey={draftKey}
        start={start}
        hasOlderDraft={isPending || (!!draft && !restored && !isDiscarded)}
      />
      <OptionSheet
        visible={!!draft && !isOfferClosed}
        onClose={() => setIsOfferClosed(true)}
        title={t('wizard_draft_found_title')}
        message={t('wizard_draft_found_description')}
        options={[
          {
            key: 'restore',
            label: t('wizard_draft_restore'),
            onPress: () => {
              setRestored(draft ?? null);
              showSuccess(t('wizard_draft_restored'));
            },
          },
          {
            key: 'discard',
            label: t('wizard_draft_discard'),
            destructive: true,
            onPress: () => {
              setIsDiscarded(true);
              void clearCreateDraft(draftKey);
            },
          },
        ]}
      />
    </>
  );
}
