/*
 * Shows a card's possible pictures as small square buttons and reports the index of the one
 * pressed. The choice itself is held by the parent.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { resizeImageUrl } from '@/frame/links/links';
import { pressed } from '@/platform/pressed';
import { cn } from '@/theme/cn';
import { Field } from '@/ui/fields/Field';
import { Image } from '@/ui/Image';

/**
 * In layout units, not in pixels of the saved picture. Images are requested at four times this,
 * 240, to stay sharp on dense screens.
 */
const SIDE = 60;

interface PicturePickerProps {
  pictures: string[];
  /** The index of the chosen one. */
  value: number;
  onPick: (index: number) => void;
}

/**
 * Addresses serve as keys, so `pictures` must not hold the same one twice.
 */
export function PicturePicker({ pictures, value, onPick }: PicturePickerProps) {
  const { t } = useTranslation('scenario');
  return (
    <Field label={t('recruit.picture')}>
      <View className="flex-row flex-wrap gap-2">
        {pictures.map((url, index) => {
          // An index outside the list marks none. Unchosen pictures keep a transparent border of
          // equal width, so nothing shifts on a new choice.
          const isChosen = index === value;
          return (
            <Pressable
              key={url}
              role="button"
              aria-label={t('recruit.picture_n', { n: index + 1 })}
              {...pressed(isChosen)}
              onPress={() => onPick(index)}
              className={cn('rounded-[10px] border-2', isChosen ? 'border-primary' : 'border-transparent opacity-60')}
            >
              <Image
                source={{ uri: resizeImageUrl(url, 4 * SIDE, 4 * SIDE) }}
                contentFit="cover"
                style={{ width: SIDE, height: SIDE, borderRadius: 8 }}
              />
            </Pressable>
          );
        })}
      </View>
    </Field>
  );
}
