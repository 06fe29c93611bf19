import Copy from 'lucide-react-native/icons/copy';
import Download from 'lucide-react-native/icons/download';
import Share2 from 'lucide-react-native/icons/share-2';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

interface ActionGridProps {
  saveToPhotos: () => void;
  share: () => void;
  copyText: () => void;
  postToX: () => void;
}

/** What people do with a finished poster and its text. */
export function ActionGrid({ saveToPhotos, share, copyText, postToX }: ActionGridProps) {
  const { t } = useTranslation('scenario');
  const { colors } = useTheme();
  const icon = { size: 16, color: colors.ink700 };
  return (
    <View className="flex-row flex-wrap gap-2.5">
      <ActionButton label={t('recruit.download')} icon={<Download {...icon} />} onPress={saveToPhotos} />
      <ActionButton label={t('recruit.share')} icon={<Share2 {...icon} />} onPress={share} />
      <ActionButton label={t('recruit.copy_text')} icon={<Copy {...icon} />} onPress={copyText} />
      <ActionButton
        label={t('recruit.share_x')}
        icon={
          <Text aria-hidden className="text-[15px] leading-5 font-extrabold text-ink-700">
            X
          </Text>
        }
        onPress={postToX}
      />
    </View>
  );
}

interface ActionButtonProps {
  label: string;
  icon: ReactNode;
  onPress: () => void;
}

function ActionButton({ label, icon, onPress }: ActionButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={1}
      onPress={onPress}
      className="min-h-[42px] grow basis-[45%] flex-row items-center justify-center gap-1.5 rounded-xl border border-border bg-card px-2 py-1 active:opacity-80"
    >
      {icon}
      <Text weight="semibold" className="shrink text-[14px] text-ink-700">
        {label}
      </Text>
    </Pressable>
  );
}
