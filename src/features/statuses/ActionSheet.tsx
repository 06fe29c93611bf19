import type { LucideIcon } from 'lucide-react-native';
import Check from 'lucide-react-native/icons/check';
import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, View } from 'react-native';
import { pressed } from '@/platform/pressed';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { Overlay } from '@/ui/overlay/Overlay';
import { Text } from '@/ui/Text';

/** One row of the sheet. */
export interface StatusAction {
  key: string;
  label: string;
  description?: string;
  icon?: LucideIcon;
  selected?: boolean;
  destructive?: boolean;
  disabled?: boolean;
  /** Asked, in place of the rows, before the action runs. */
  confirm?: Confirmation;
  onPress: () => void;
}

interface Confirmation {
  title: string;
  description: string;
  label: string;
}

interface ActionSheetProps {
  visible: boolean;
  /** What a screen reader calls a sheet that has no title. */
  label?: string;
  title?: string;
  actions: readonly StatusAction[];
  onClose: () => void;
  /** Stands between the title and the rows. */
  children?: ReactNode;
}

/** What can be done with a post, or chosen for one. A choice runs at once, while the sheet leaves. */
export function ActionSheet({ visible, label, title, actions, onClose, children }: ActionSheetProps) {
  const { colors } = useTheme();
  return (
    <Overlay visible={visible} onClose={onClose} placement="bottom" label={title ?? label}>
      <View className="shrink rounded-t-3xl bg-card pb-safe-offset-2" style={{ borderCurve: 'continuous' }}>
        <View className="mt-2 mb-1 h-[5px] w-10 self-center rounded-full" style={{ backgroundColor: colors.ink300 }} />
        <Body title={title} actions={actions} onClose={onClose}>
          {children}
        </Body>
      </View>
    </Overlay>
  );
}

/** Mounted anew with each opening, which therefore begins at the rows. */
function Body({ title, actions, onClose, children }: Omit<ActionSheetProps, 'visible'>) {
  const { t } = useTranslation('social');
  const { colors } = useTheme();
  const [pending, setPending] = useState<StatusAction>();
  const run = (action: StatusAction) => {
    onClose();
    action.onPress();
  };
  if (pending?.confirm) {
    return <ConfirmPanel confirmation={pending.confirm} onConfirm={() => run(pending)} onCancel={onClose} />;
  }
  return (
    <>
      {!!title && (
        <Text numberOfLines={2} color={colors.ink500} className="px-5 py-2 text-center text-[13px]">
          {title}
        </Text>
      )}
      {children}
      <ScrollView bounces={false} className="grow-0">
        {actions.map((action) => (
          <ActionRow key={action.key} action={action} onPress={() => (action.confirm ? setPending(action) : run(action))} />
        ))}
      </ScrollView>
      <Pressable
        role="button"
        onPress={onClose}
        className="mt-1 min-h-[52px] items-center justify-center border-t active:bg-accent"
        style={{ borderColor: colors.line }}
      >
        <Text weight="semibold" color={colors.ink700}>
          {t('common.cancel')}
        </Text>
      </Pressable>
    </>
  );
}

function ActionRow({ action, onPress }: { action: StatusAction; onPress: () => void }) {
  const { colors } = useTheme();
  const { label, description, icon: Icon, selected, destructive, disabled } = action;
  const color = destructive ? colors.destructive : colors.ink900;
  return (
    <Pressable
      role="button"
      {...pressed(selected)}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      className={cn('min-h-[50px] flex-row items-center gap-3.5 px-5 py-2 active:bg-accent', disabled && 'opacity-40')}
    >
      {Icon && <Icon size={20} color={color} />}
      <View className="flex-1">
        <Text weight={selected ? 'bold' : 'normal'} color={color} className="text-[15.5px] leading-[22px]">
          {label}
        </Text>
        {!!description && (
          <Text color={colors.ink500} className="text-[13px] leading-[18px]">
            {description}
          </Text>
        )}
      </View>
      {selected && <Check size={20} color={colors.primary} />}
    </Pressable>
  );
}

interface ConfirmPanelProps {
  confirmation: Confirmation;
  onConfirm: () => void;
  onCancel: () => void;
}

function ConfirmPanel({ confirmation, onConfirm, onCancel }: ConfirmPanelProps) {
  const { t } = useTranslation('social');
  return (
    <View className="gap-2 px-5 pt-3">
      <Text role="heading" size="lg" weight="bold">
        {confirmation.title}
      </Text>
      <Text className="mb-2 text-[14.5px] leading-[21px] text-muted-foreground">{confirmation.description}</Text>
      <Button variant="destructive" onPress={onConfirm}>
        {confirmation.label}
      </Button>
      <Button variant="ghost" onPress={onCancel}>
        {t('common.cancel')}
      </Button>
    </View>
  );
}
