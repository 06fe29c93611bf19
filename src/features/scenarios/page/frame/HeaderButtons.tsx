import Ellipsis from 'lucide-react-native/icons/ellipsis';
import Share2 from 'lucide-react-native/icons/share-2';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { IconButton } from '@/ui/IconButton';

/** Pictures are of any brightness: what stands on them brings its own ground, in both themes. */
export const ON_COVER = { color: '#ffffff', background: 'rgba(0, 0, 0, 0.3)' };

interface HeaderButtonsProps {
  color: string;
  /** Of the circle behind each icon. */
  background?: string;
  onShare: () => void;
  onMore: () => void;
}

export function HeaderButtons({ color, background, onShare, onMore }: HeaderButtonsProps) {
  const { t } = useTranslation(['translation', 'scenario']);
  const look = { hitSlop: 10, className: 'h-10 w-10', style: { backgroundColor: background } };
  return (
    <View className="flex-row gap-2">
      <IconButton {...look} aria-label={t('common.share')} onPress={onShare}>
        <Share2 size={20} color={color} />
      </IconButton>
      <IconButton {...look} aria-label={t('scenario:web.more_actions')} onPress={onMore}>
        <Ellipsis size={20} color={color} />
      </IconButton>
    </View>
  );
}
