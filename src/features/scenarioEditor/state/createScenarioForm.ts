import type { ComponentRef, SetStateAction } from 'react';
import type { View } from 'react-native';
import { createStore } from 'zustand';
import i18n from '@/i18n/i18n';
import { showError } from '@/ui/overlay/showError';
import type { ScenarioFormValues } from '../model/ScenarioFormValues';
import {
  validateScenario,
  type ScenarioFormErrors,
  type ValidationContext,
} from '../model/validateScenario';
import { withTypedTag } from '../withTypedTag';

interface FormContents {
  values: ScenarioFormValues;
  context: ValidationContext;
  /** Nobody is told of mistakes before they have said that they are done. */
  errors: ScenarioFormErrors;
  /** Whether anything was ever changed. */
  dirty: boolean;
  /** Each one has the page scroll to what is wrong. */
  failedChecks: number;
}

/** A new value, or how it follows from the one of that moment: uploads end long after they began. */
export type Change<Value> = (next: SetStateAction<Value>) => void;

export type FormState = ReturnType<typeof createScenarioForm>;

/** What is being filled in. Fields listen to their own value alone, so that a key redraws one of them, not the page. */
export function createScenarioForm(initial: ScenarioFormValues, context: ValidationContext) {
  const store = createStore<FormContents>(() => ({
    values: initial,
    context,
    errors: {},
    dirty: false,
    failedChecks: 0,
  }));
  let isChecked = false;

  function set(changes: Partial<FormContents>) {
    const next = { ...store.getState(), ...changes };
    store.setState({ ...changes, errors: isChecked ? validateScenario(next.values, next.context) : {} });
  }

  function patch(changes: Partial<ScenarioFormValues>) {
    set({ values: { ...store.getState().values, ...changes }, dirty: true });
  }

  /** From now on mistakes show, and follow every change. True when there are none. */
  function showMistakes() {
    isChecked = true;
    set({});
    const { errors, failedChecks } = store.getState();
    if (Object.keys(errors).length === 0) return true;
    store.setState({ failedChecks: failedChecks + 1 });
    return false;
  }

  return {
    store,
    /** All that say what is wrong, as they stand on the page. */
    messages: new Set<ComponentRef<typeof View>>(),
    patch,
    change<Name extends keyof ScenarioFormValues>(name: Name, next: SetStateAction<ScenarioFormValues[Name]>) {
      const value = typeof next === 'function' ? next(store.getState().values[name]) : next;
      patch({ [name]: value });
    },
    /** After the record has been read again. */
    setContext: (next: ValidationContext) => set({ context: next }),
    /** With what others have written, which can't be saved together with this. */
    showMerged(values: ScenarioFormValues, next: ValidationContext) {
      set({ values, context: next, dirty: true });
      showMistakes();
    },
    checkValid() {
      set({ values: withTypedTag(store.getState().values) });
      const isValid = showMistakes();
      if (!isValid) showError(i18n.t('scenario:edit.form.fix_errors'));
      return isValid;
    },
  };
}
