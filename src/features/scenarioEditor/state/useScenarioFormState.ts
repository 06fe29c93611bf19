import { createContext, use, useCallback, useEffect, useState } from 'react';
import { useStore } from 'zustand';
import type { ScenarioFormValues } from '../model/ScenarioFormValues';
import type { ScenarioField, ValidationContext } from '../model/validateScenario';
import { type Change, createScenarioForm, type FormState } from './createScenarioForm';

/** A form for as long as its screen lives. `initial` counts once, the context whenever it changes. */
export function useScenarioFormState(initial: () => ScenarioFormValues, context: ValidationContext) {
  const { isForeign, initialLicenseKey } = context;
  const [form] = useState(() => createScenarioForm(initial(), context));
  useEffect(() => form.setContext({ isForeign, initialLicenseKey }), [form, isForeign, initialLicenseKey]);
  return form;
}

export const useIsDirty = (form: FormState) => useStore(form.store, ({ dirty }) => dirty);

export const ScenarioFormContext = createContext<FormState | null>(null);

export function useScenarioForm() {
  const form = use(ScenarioFormContext);
  if (!form) throw new Error('The fields of a scenario need its form around them.');
  return form;
}

/** One value and the way to change it. */
export function useFormValue<Name extends keyof ScenarioFormValues>(name: Name) {
  const form = useScenarioForm();
  const value = useStore(form.store, ({ values }) => values[name]);
  const change: Change<ScenarioFormValues[Name]> = useCallback((next) => form.change(name, next), [form, name]);
  return [value, change] as const;
}

export const useFormError = (field?: ScenarioField) =>
  useStore(useScenarioForm().store, ({ errors }) => field && errors[field]);
