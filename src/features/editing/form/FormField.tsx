import type { ComponentProps } from 'react';
import { Field } from '../Field';
import type { ScenarioField } from '../model/validateScenario';
import { useFormError } from '../state/useScenarioFormState';

interface FormFieldProps extends Omit<ComponentProps<typeof Field>, 'error'> {
  /** Whose message stands here. */
  field: ScenarioField;
}

/** A field that may be at fault, and then says why. */
export const FormField = ({ field, ...props }: FormFieldProps) => <Field error={useFormError(field)} {...props} />;
