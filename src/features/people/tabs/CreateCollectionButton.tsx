import { useRouter } from 'expo-router';
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { CollectionEditSheet } from '@/features/collections/CollectionEditSheet';
import { useTheme } from '@/theme/ThemeContext';
import { SmallButton } from '@/ui/SmallButton';

/** Makes a collection and opens it. */
export function CreateCollectionButton() {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <SmallButton
        icon={<Plus size={14} color={colors.ink700} />}
        label={t('profile.createCollection')}
        onPress={() => setIsOpen(true)}
      />
      <CollectionEditSheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        onSaved={({ _id: id }) => router.push({ pathname: '/collection/[id]', params: { id } })}
      />
    </>
  );
}
