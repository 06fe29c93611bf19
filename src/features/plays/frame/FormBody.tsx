import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { FormScroll } from '@/ui/fields/FormScroll';
import { RestingFields } from '@/ui/fields/RestingFields';
import { useUnsavedChangesGuard } from '@/ui/fields/unsaved/useUnsavedChangesGuard';

/** Less is left while the keyboard is open, and the fields need all of it. */
const ROOM_FOR_FOOTER = 440;

interface FormBodyProps {
  footer: ReactNode;
  /** Whoever leaves is asked first. */
  isChanged: boolean;
  isSaving: boolean;
  children: ReactNode;
}

/** The fields of a play form over what saves them, which stays in reach of the thumb however long the form is. */
export function FormBody({ footer, isChanged, isSaving, children }: FormBodyProps) {
  const [isRoomy, setIsRoomy] = useState(true);
  useUnsavedChangesGuard(isChanged);
  return (
    <View
      className="flex-1"
      onLayout={({ nativeEvent }) => setIsRoomy(nativeEvent.layout.height >= ROOM_FOR_FOOTER)}
    >
      <FormScroll contentContainerClassName="gap-5 px-4 pt-4 pb-6">
        <RestingFields isResting={isSaving} className="gap-5">
          {children}
        </RestingFields>
        {!isRoomy && footer}
      </FormScroll>
      {isRoomy && (
        <AboveKeyboard className="border-t border-border px-4 pt-3 pb-safe-offset-3">{footer}</AboveKeyboard>
      )}
    </View>
  );
}
