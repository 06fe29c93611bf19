import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ContentSheet } from '@/ui/ContentSheet';

interface FormSheetProps {
  visible: boolean;
  onClose: () => void;
  title: string;
  children: ReactNode;
}

/** The tall sheet of every play form. A form lives as long as its sheet shows, so each opening starts afresh. */
export function FormSheet({ visible, onClose, title, children }: FormSheetProps) {
  return (
    <ContentSheet visible={visible} onClose={onClose} title={title} height="92%">
      <View className="gap-5 pb-6">{children}</View>
    </ContentSheet>
  );
}
