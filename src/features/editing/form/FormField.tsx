import { useEffect, useRef, type ComponentProps, type ComponentRef } from 'react';
import { View } from 'react-native';
import { Field } from '../Field';
import type { ScenarioField } from '../model/validateScenario';
import { useFormError, useScenarioForm } from '../state/useScenarioFormState';

interface FormFieldProps extends Omit<ComponentProps<typeof Field>, 'error'> {
  /** Whose message stands here. */
  field: ScenarioField;
}

/** A field that may be at fault: it says why, and the page can scroll to it. */
export function FormField({ field, ...props }: FormFieldProps) {
  const { places } = useScenarioForm();
  const place = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (place.current) places.set(field, place.current);
    return () => void places.delete(field);
  }, [field, places]);
  return (
    // Android leaves out a box that only holds others, and then it can't be measured.
    <View ref={place} collapsable={false}>
      <Field error={useFormError(field)} {...props} />
    </View>
  );
}
