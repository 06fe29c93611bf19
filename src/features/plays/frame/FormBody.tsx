import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { FormScroll } from '@/ui/fields/FormScroll';
import { RestingFields } from '@/ui/fields/RestingFields';
import { useUnsavedChangesGuard } from '@/ui/fields/unsaved/useUnsavedChangesGuard';
import { SendButton } from '@/ui/SendButton';
import { Text } from '@/ui/Text';

/** Less is left while the keyboard is open, and the fields need all of it. */
const ROOM_FOR_FOOTER = 440;

interface FormBodyProps {
  /** Whoever leaves is asked first. */
  isChanged: boolean;
  isSaving: boolean;
  canSave?: boolean;
  onSave: () => void;
  saveLabel?: string;
  /** What comes after saving. */
  saveHint?: string;
  children: ReactNode;
}

/** The fields of a play form over the button that saves them, which stays in reach of the thumb. */
export function FormBody({
  isChanged,
  isSaving,
  canSave = true,
  onSave,
  saveLabel,
  saveHint,
  children,
}: FormBodyProps) {
  const { t } = useTranslation('people');
  const [isRoomy, setIsRoomy] = useState(true);
  useUnsavedChangesGuard(isChanged);
  const footer = (
    <View className="gap-2">
      <SendButton size="lg" disabled={!canSave} isLoading={isSaving} onPress={onSave}>
        {saveLabel ?? t('play.save')}
      </SendButton>
      {!!saveHint && (
        <Text size="xs" className="text-center text-muted-foreground">
          {saveHint}
        </Text>
      )}
    </View>
  );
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
