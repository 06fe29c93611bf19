import type { ReactNode } from 'react';
import { ContentSheet } from '@/ui/overlay/ContentSheet';

interface FormSheetProps {
  visible: boolean;
  onClose: () => void;
  title: string;
  /** A form within a `FormBody`. */
  children: ReactNode;
}

/** The tall sheet of every play form. A form lives as long as its sheet shows, so each opening starts afresh. */
export function FormSheet(props: FormSheetProps) {
  return <ContentSheet {...props} height="92%" scroll={false} />;
}
