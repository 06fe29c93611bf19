import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { CollectionItem } from '@/contract/collection';
import { useTheme } from '@/theme/ThemeContext';
import { IconButton } from '@/ui/IconButton';
import { Overlay } from '@/ui/overlay/Overlay';
import { Text } from '@/ui/Text';
import { startCollection, useCollectInNew, type MakeCollection } from '../queries';
import { CollectionChoices } from './CollectionChoices';
import { NewCollectionLine } from './NewCollectionLine';

interface CollectionActionSheetProps extends CollectionItem {
  visible: boolean;
  onClose: () => void;
}

/** The member's collections, with a tick at each that holds the target. */
export function CollectionActionSheet({ visible, onClose, targetName, targetId }: CollectionActionSheetProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const target = { targetName, targetId };
  // Held here, since what the sheet shows goes whenever it closes: a half-typed name is still there next time.
  const [typed, setTyped] = useState<{ name: string; make: MakeCollection } | null>(null);
  const { mutate, isPending } = useCollectInNew(target);

  function confirm(name: string) {
    if (!typed) return;
    const { make } = typed;
    // By then it may be the next one that is typed.
    mutate({ make, name }, { onSuccess: () => setTyped((now) => (now?.make === make ? null : now)) });
  }

  return (
    <Overlay
      visible={visible}
      onClose={onClose}
      placement="bottom"
      label={t('collection.addTo')}
      style={{ maxHeight: '70%' }}
    >
      <View className="shrink overflow-hidden rounded-t-3xl bg-background pb-safe-offset-3">
        <View className="flex-row items-center justify-between border-b border-border py-2 pr-2 pl-4">
          <Text role="heading" size="lg" weight="semibold">
            {t('collection.addTo')}
          </Text>
          <IconButton aria-label={t('common.close')} onPress={onClose}>
            <X size={24} color={colors.foreground} />
          </IconButton>
        </View>
        <CollectionChoices target={target} isCreating={typed !== null} />
        <NewCollectionLine
          name={typed?.name ?? null}
          onChangeName={(name) =>
            setTyped((before) => (name === null ? null : { name, make: before?.make ?? startCollection() }))
          }
          isPending={isPending}
          onConfirm={confirm}
        />
      </View>
    </Overlay>
  );
}
