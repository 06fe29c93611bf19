import type { ComponentProps } from 'react';
import { EditorField } from '../EditorField';
import type { ScenarioField } from '../model/validateScenario';
import { useFormError } from '../state/useScenarioFormState';

interface FormFieldProps extends Omit<ComponentProps<typeof EditorField>, 'error'> {
  /** Whose message stands here. */
  field: ScenarioField;
}

/** A field that may be at fault, and then says why. */
export const FormField = ({ field, ...props }: FormFieldProps) => (
  <EditorField error={useFormError(field)} {...props} />
);
