import { type ComponentRef, type ReactNode, useEffect, useRef } from 'react';
import { Dimensions, type ScrollView } from 'react-native';
import { useStore } from 'zustand';
import { FormScroll } from '@/ui/fields/FormScroll';
import { RestingFields } from '@/ui/fields/RestingFields';
import type { FormState } from '../state/createScenarioForm';
import { ScenarioFormContext } from '../state/useScenarioFormState';

interface FormAreaProps {
  form: FormState;
  /** Stands over the fields, also while they rest. */
  notice?: ReactNode;
  /** Takes no changes: what is typed while a save is under way would be lost. */
  isResting?: boolean;
  children: ReactNode;
}

/** The page around the fields of a form. It scrolls to the first mistake whenever a check has found some. */
export function FormArea({ form, notice, isResting = false, children }: FormAreaProps) {
  const area = useRef<ComponentRef<typeof ScrollView>>(null);
  const failedChecks = useStore(form.store, (state) => state.failedChecks);
  useEffect(() => {
    if (failedChecks > 0) void scrollToFirstError(area.current, form);
  }, [failedChecks, form]);
  return (
    <FormScroll ref={area} contentContainerClassName="gap-4 px-4 pt-4 pb-safe-offset-8">
      {notice}
      <RestingFields isResting={isResting} className="gap-4">
        <ScenarioFormContext value={form}>{children}</ScenarioFormContext>
      </RestingFields>
    </FormScroll>
  );
}

async function scrollToFirstError(area: ComponentRef<typeof ScrollView> | null, { messages }: FormState) {
  const content = area?.getInnerViewRef();
  if (!area || !content) return;
  const tops = await Promise.all(
    [...messages].map(
      (message) =>
        new Promise<number>((resolve) =>
          message.measureLayout(content, (_x, y) => resolve(y), () => resolve(Infinity)),
        ),
    ),
  );
  const first = Math.min(...tops);
  // With room above for the field that it is about.
  const y = first - Dimensions.get('window').height / 3;
  if (Number.isFinite(first)) area.scrollTo({ y: Math.max(0, y), animated: true });
}
