import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { SmallCover } from '@/catalogue/SmallCover';
import type { BlockItem } from '@/contract/block';
import { Button } from '@/ui/Button';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { Text } from '@/ui/Text';

interface BlockRowProps {
  block: BlockItem;
  first: boolean;
  onUnblock: () => void;
  isPending: boolean;
}

/** Of what doesn't exist any more there is nothing to show, and nothing to lift. */
export function BlockRow({ block, first, onUnblock, isPending }: BlockRowProps) {
  const router = useRouter();
  const { t } = useTranslation('account');
  if (!block.target || block.targetName === 'Rate') return null;
  const { targetName, targetId: id } = block;
  const open = () =>
    router.push(
      targetName === 'User' ? { pathname: '/user/[id]', params: { id } } : { pathname: '/scenario/[id]', params: { id } },
    );
  return (
    <View className="flex-row items-center gap-3 px-4 py-3">
      {!first && <View className="absolute top-0 right-0 left-4 h-px bg-border" />}
      <Pressable role="link" onPress={open} className="min-w-0 flex-1 flex-row items-center gap-3 active:opacity-70">
        <BlockTargetView block={block} />
      </Pressable>
      <Button size="sm" variant="outline" isLoading={isPending} onPress={onUnblock}>
        {t('unblock')}
      </Button>
    </View>
  );
}

function BlockTargetView({ block }: { block: BlockItem }) {
  if (!block.target || block.targetName === 'Rate') return null;
  const isUser = block.targetName === 'User';
  return (
    <>
      {isUser ? (
        <PersonAvatar uri={block.target.avatarUrl} name={block.target.nickName} size={32} />
      ) : (
        <SmallCover url={block.target.coverUrl} width={32} height={40} radius={4} />
      )}
      <Text size="sm" weight="medium" numberOfLines={1} className="flex-1">
        {isUser ? block.target.nickName : block.target.title}
      </Text>
    </>
  );
}
