import { useRouter } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useGoBack } from '@/frame/links/useGoBack';
import { useWhenInFront } from '@/frame/links/useWhenInFront';
import { showError } from '@/ui/overlay/showError';
import { Screen } from '@/ui/screen/Screen';
import { FormArea } from '../form/FormArea';
import { ScenarioForm } from '../form/ScenarioForm';
import { useDraftLeaveGuard } from '../state/useDraftLeaveGuard';
import { useIsDirty, useScenarioFormState } from '../state/useScenarioFormState';
import type { NewEntry, Step } from './createDrafts';
import { StepActions } from './StepActions';
import { StepDots } from './StepDots';
import { StepPreview } from './StepPreview';
import { StepTitle } from './StepTitle';
import { useCreateScenario } from './useCreateScenario';
import { useDraftKeeping } from './useDraftKeeping';

interface CreateFormProps {
  title: string;
  isForeign: boolean;
  draftKey: string;
  start: NewEntry;
  /** An older draft lies there undecided: the first word of a new entry must not take its place. */
  hasOlderDraft: boolean;
}

/** The three steps to a new entry. */
export function CreateForm({ title, isForeign, draftKey, start, hasOlderDraft }: CreateFormProps) {
  const { t } = useTranslation('scenario');
  const goBack = useGoBack();
  const router = useRouter();
  const whenInFront = useWhenInFront();
  const [step, setStep] = useState(start.step);
  const form = useScenarioFormState(() => start.values, { isForeign, initialLicenseKey: isForeign ? null : 'arr' });
  const saveDraft = useDraftKeeping(form, { draftKey, id: start.id, step, keepsTyping: step > 0 || !hasOlderDraft });
  const release = useDraftLeaveGuard(useIsDirty(form), () => saveDraft(step));
  const creation = useCreateScenario(isForeign, draftKey);
  const isSubmitting = creation.isPending || creation.isSuccess;

  const goTo = (next: Step) => {
    setStep(next);
    if (form.store.getState().dirty) saveDraft(next).catch(showError);
  };
  const openCreated = (id: string) => {
    release();
    whenInFront(() => router.replace({ pathname: '/scenario/[id]', params: { id } }));
  };
  const submit = () => {
    if (!form.checkValid()) return;
    creation.mutate({ id: start.id, values: form.store.getState().values }, { onSuccess: ({ _id }) => openCreated(_id) });
  };
  return (
    <Screen
      title={title}
      dense
      onBackPress={step === 0 ? goBack : () => goTo(step === 2 ? 1 : 0)}
      right={
        <StepActions
          form={form}
          step={step}
          submitLabel={t(isForeign ? 'publish.wizard_contribute' : 'publish.publish_scenario')}
          isSubmitting={isSubmitting}
          onNext={() => goTo(1)}
          onSaveDraft={() => saveDraft(step)}
          onPreview={() => form.checkValid() && goTo(2)}
          onSubmit={submit}
        />
      }
    >
      <StepDots step={step} />
      <FormArea key={step} form={form} isResting={isSubmitting && step !== 2}>
        {step === 0 && <StepTitle isForeign={isForeign} takesFocus={!hasOlderDraft} />}
        {step === 1 && <ScenarioForm kind={isForeign ? 'contribute' : 'publish'} isForeign={isForeign} />}
        {step === 2 && <StepPreview isForeign={isForeign} />}
      </FormArea>
    </Screen>
  );
}
