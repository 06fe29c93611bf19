import X from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { cn } from '@/theme/cn';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '../Text';

interface SheetHeaderProps {
  title: string;
  closeLabel?: string;
  onClose: () => void;
  className: string;
}

export function SheetHeader({ title, closeLabel, onClose, className }: SheetHeaderProps) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  return (
    <View className={cn('flex-row items-center border-b border-border px-4', className)}>
      <Pressable
        role="button"
        aria-label={closeLabel ?? t('common.cancel')}
        hitSlop={10}
        onPress={onClose}
        className="-ml-2 h-11 w-11 items-center justify-center"
      >
        <X size={24} color={colors.mutedForeground} />
      </Pressable>
      <Text role="heading" size="lg" weight="semibold" className="mr-8 flex-1 text-center">
        {title}
      </Text>
    </View>
  );
}
