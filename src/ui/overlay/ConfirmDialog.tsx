import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Button } from '../Button';
import { Text } from '../Text';
import { Overlay } from './Overlay';

interface ConfirmDialogProps {
  visible: boolean;
  title: string;
  message?: string;
  /** Between the message and the buttons: a text field, a list. */
  children?: ReactNode;
  confirmLabel: string;
  cancelLabel?: string;
  onConfirm: () => void;
  /** Also asked for while loading: whoever must not be interrupted leaves the dialog open. */
  onClose: () => void;
  onHidden?: () => void;
  destructive?: boolean;
  confirmDisabled?: boolean;
  isLoading?: boolean;
}

/** A question with content of its own or a wait of its own. For a plain one call `confirm`. */
export function ConfirmDialog({
  visible,
  title,
  message,
  children,
  confirmLabel,
  cancelLabel,
  onConfirm,
  onClose,
  onHidden,
  destructive = false,
  confirmDisabled = false,
  isLoading = false,
}: ConfirmDialogProps) {
  const { t } = useTranslation();
  return (
    <Overlay
      visible={visible}
      onClose={onClose}
      onHidden={onHidden}
      placement="center"
      isAlert
      label={title}
      closeLabel={t('common.cancel')}
      style={{ width: '86%', maxWidth: 380 }}
    >
      <View className="shrink gap-4 rounded-2xl bg-card p-5" style={{ borderCurve: 'continuous' }}>
        <Text role="heading" size="lg" weight="semibold">
          {title}
        </Text>
        {!!message && (
          <Text size="sm" className="text-muted-foreground">
            {message}
          </Text>
        )}
        {children}
        <View className="flex-row flex-wrap justify-end gap-2">
          <Button variant="ghost" size="sm" className="max-w-full" onPress={onClose}>
            {cancelLabel ?? t('common.cancel')}
          </Button>
          <Button
            variant={destructive ? 'destructive' : 'default'}
            size="sm"
            // It may name somebody.
            className="max-w-full"
            disabled={confirmDisabled}
            isLoading={isLoading}
            onPress={onConfirm}
          >
            {confirmLabel}
          </Button>
        </View>
      </View>
    </Overlay>
  );
}
