import type { ReactNode } from 'react';
import type { PlayDetail } from '@/contract/play';
import { ContentSheet } from '@/ui/overlay/ContentSheet';

/** Of a sheet that changes a play. */
export interface PlaySheetProps {
  play: PlayDetail;
  visible: boolean;
  onClose: () => void;
}

interface FormSheetProps extends Omit<PlaySheetProps, 'play'> {
  title: string;
  /** A form within a `FormBody`. */
  children: ReactNode;
}

/** The tall sheet of every play form. A form lives as long as its sheet shows, so each opening starts afresh. */
export function FormSheet(props: FormSheetProps) {
  return <ContentSheet {...props} height="92%" scroll={false} />;
}
