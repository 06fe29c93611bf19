import { useRouter } from 'expo-router';
import Plus from 'lucide-react-native/icons/plus';
import { type ComponentProps, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { SmallButton } from '@/ui/SmallButton';
import { CollectionEditSheet } from './CollectionEditSheet';

/** Makes a collection and opens it. */
export function CreateCollectionButton({ variant }: Pick<ComponentProps<typeof SmallButton>, 'variant'>) {
  const router = useRouter();
  const { t } = useTranslation('people');
  const asMember = useMemberAction();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <SmallButton
        variant={variant}
        icon={Plus}
        label={t('collection.create')}
        onPress={asMember(() => setIsOpen(true))}
      />
      <CollectionEditSheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        onSaved={({ _id: id }) => router.push({ pathname: '/collection/[id]', params: { id } })}
      />
    </>
  );
}
