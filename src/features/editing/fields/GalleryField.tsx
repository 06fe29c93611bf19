import X from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Image } from '@/ui/Image';
import type { Change } from '../state/createScenarioForm';
import { append } from './listEdits';
import { PictureSlot } from './PictureSlot';
import { useImagePick } from './useImagePick';

const TILE = 84;

interface GalleryFieldProps {
  value: string[];
  onChange: Change<string[]>;
  max?: number;
}

export function GalleryField({ value, onChange, max = 20 }: GalleryFieldProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  const { pick, isUploading } = useImagePick();
  return (
    <View className="flex-row flex-wrap gap-2.5">
      {value.map((url, index) => (
        <Picture key={index} url={url} onRemove={() => onChange((urls) => urls.filter((other) => other !== url))} />
      ))}
      {value.length < max && (
        <PictureSlot
          label={t('add_image')}
          isUploading={isUploading}
          width={TILE}
          height={TILE}
          onPress={() => void pick(undefined, (url) => onChange(append(url)))}
        />
      )}
    </View>
  );
}

function Picture({ url, onRemove }: { url: string; onRemove: () => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  return (
    <View style={{ width: TILE, height: TILE, borderRadius: 12, backgroundColor: colors.muted }}>
      <Image source={{ uri: url }} contentFit="cover" style={{ width: TILE, height: TILE, borderRadius: 12 }} />
      <Pressable
        role="button"
        aria-label={t('edit.form.remove')}
        hitSlop={8}
        onPress={onRemove}
        className="absolute top-1 right-1 h-[22px] w-[22px] items-center justify-center rounded-full"
        style={{ backgroundColor: colors.overlayStrong }}
      >
        <X size={14} color="#ffffff" />
      </Pressable>
    </View>
  );
}
