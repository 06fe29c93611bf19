import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { showUserCard } from './showUserCard';

interface UserCardTriggerProps {
  userId: string;
  /** For a picture on its own. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Makes a name or a picture open the card of that member. */
export function UserCardTrigger({ userId, label, style, children }: UserCardTriggerProps) {
  const { t } = useTranslation('social');
  const open = () => showUserCard(userId);
  return (
    <Pressable
      role="button"
      aria-label={label}
      accessibilityHint={t('userCard.hint')}
      onPress={open}
      onLongPress={open}
      style={style}
    >
      {children}
    </Pressable>
  );
}
