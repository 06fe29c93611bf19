import { useTranslation } from 'react-i18next';
import { AddedPicture } from '@/ui/fields/AddedPicture';
import { PictureSlot } from '@/ui/fields/PictureSlot';
import { SecondTapGuard } from '@/ui/SecondTapGuard';
import { useImagePick } from '@/ui/useImagePick';
import type { Change } from '../state/createScenarioForm';
import { append } from './listEdits';

const TILE = 84;

interface GalleryFieldProps {
  value: string[];
  onChange: Change<string[]>;
  max?: number;
}

export function GalleryField({ value, onChange, max = 20 }: GalleryFieldProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  const { pick, isUploading } = useImagePick(t('upload_failed'));
  return (
    <SecondTapGuard moved={value.length} className="flex-row flex-wrap gap-2.5">
      {value.map((url, index) => (
        <AddedPicture
          // One picture may be there twice.
          key={`${url} ${value.indexOf(url) === index ? '' : index}`}
          url={url}
          size={TILE}
          removeLabel={t('remove')}
          onRemove={() => onChange((urls) => urls.filter((other) => other !== url))}
        />
      ))}
      {value.length < max && (
        <PictureSlot
          label={t('add_image')}
          isUploading={isUploading}
          width={TILE}
          height={TILE}
          onPress={() => void pick((url) => onChange(append(url)))}
        />
      )}
    </SecondTapGuard>
  );
}
