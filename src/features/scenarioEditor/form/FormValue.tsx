import type { ReactNode } from 'react';
import type { ScenarioFormValues } from '../model/ScenarioFormValues';
import type { Change } from '../state/createScenarioForm';
import { useFormValue } from '../state/useScenarioFormState';

interface FormValueProps<Name extends keyof ScenarioFormValues> {
  name: Name;
  children: (value: ScenarioFormValues[Name], onChange: Change<ScenarioFormValues[Name]>) => ReactNode;
}

/** Lends one value of the form to what edits it, which alone is drawn again when that value changes. */
export function FormValue<Name extends keyof ScenarioFormValues>({ name, children }: FormValueProps<Name>) {
  return children(...useFormValue(name));
}
