import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, ScrollView, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Overlay } from '@/ui/Overlay';
import { Text } from '@/ui/Text';
import type { QuickAction } from './QuickActionRow';

interface QuickActionSheetProps {
  visible: boolean;
  onClose: () => void;
  title: string;
  /** Draws the rows, which are mounted only while the sheet is on screen. */
  children: (select: (action: QuickAction) => void) => ReactNode;
}

/** A chosen action runs once the sheet has left the screen, so it may open a sheet or a page. */
export function QuickActionSheet({ visible, onClose, title, children }: QuickActionSheetProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  const [chosen, setChosen] = useState<QuickAction | null>(null);

  const select = (action: QuickAction) => {
    setChosen(action);
    onClose();
  };
  const handleHidden = () => {
    setChosen(null);
    chosen?.onSelect();
  };

  return (
    <Overlay visible={visible} onClose={onClose} onHidden={handleHidden} placement="bottom" label={title}>
      <View className="shrink gap-2 px-3 pb-safe-offset-3">
        <View className="shrink overflow-hidden rounded-2xl bg-card">
          <View className="border-b px-5 py-3.5" style={{ borderColor: colors.line }}>
            <Text numberOfLines={1} color={colors.ink400} className="text-center text-[13px]">
              {title}
            </Text>
          </View>
          <ScrollView bounces={false} overScrollMode="never" className="grow-0">
            {children(select)}
          </ScrollView>
        </View>
        <Pressable
          role="button"
          onPress={onClose}
          className="min-h-[54px] items-center justify-center rounded-2xl bg-card active:opacity-80"
        >
          <Text weight="semibold" color={colors.ink900}>
            {t('web.cancel')}
          </Text>
        </Pressable>
      </View>
    </Overlay>
  );
}
