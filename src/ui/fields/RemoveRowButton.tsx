import X from 'lucide-react-native/icons/x';
import { SettledRow } from '../lists/SettledRow';
import { SmallIconButton } from '../SmallIconButton';

interface RemoveRowButtonProps {
  /** How many rows there are: the words move from row to row when one goes. */
  count: number;
  label: string;
  onPress: () => void;
}

/** At the end of a row that people fill in. */
export function RemoveRowButton({ count, ...button }: RemoveRowButtonProps) {
  return (
    <SettledRow index={count}>
      <SmallIconButton icon={X} {...button} />
    </SettledRow>
  );
}
