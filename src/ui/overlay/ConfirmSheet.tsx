import { OptionSheet } from './OptionSheet';

interface ConfirmSheetProps {
  visible: boolean;
  onClose: () => void;
  title: string;
  message?: string;
  confirmLabel: string;
  destructive?: boolean;
  /** Runs once the sheet has finished hiding. */
  onConfirm: () => void;
}

export function ConfirmSheet({ confirmLabel, destructive = true, onConfirm, ...sheet }: ConfirmSheetProps) {
  return (
    <OptionSheet {...sheet} options={[{ key: 'confirm', label: confirmLabel, destructive, onPress: onConfirm }]} />
  );
}
