import { Input } from '@/ui/fields/Input';
import { FormValue } from './FormValue';

interface TextValueProps {
  name: 'originTitle' | 'alias' | 'description';
  /** What stands over it, for screen readers. */
  label: string;
  placeholder?: string;
  multiline?: boolean;
}

/** A text of the form. */
export function TextValue({ name, label, ...props }: TextValueProps) {
  return (
    <FormValue name={name}>
      {(value, onChange) => <Input aria-label={label} value={value} onChangeText={onChange} {...props} />}
    </FormValue>
  );
}
