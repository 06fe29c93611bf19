import { Input } from '@/ui/fields/Input';
import { useFormValue } from '../state/useScenarioFormState';

interface TextValueProps {
  name: 'originTitle' | 'alias' | 'description';
  /** What stands over it, for screen readers. */
  label: string;
  placeholder?: string;
  multiline?: boolean;
}

/** A text of the form. */
export function TextValue({ name, label, ...props }: TextValueProps) {
  const [text, setText] = useFormValue(name);
  return <Input aria-label={label} value={text} onChangeText={setText} {...props} />;
}
