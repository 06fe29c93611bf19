import { Input, type InputProps } from './Input';
import { useAskedField } from './useAskedField';

interface AskedInputProps extends InputProps {
  /** False for one that stood there already. */
  isAskedFor?: boolean;
}

/** An `Input` that comes when somebody asks for it, and takes what they type next. */
export function AskedInput({ isAskedFor, ...props }: AskedInputProps) {
  return <Input ref={useAskedField(isAskedFor)} {...props} />;
}
