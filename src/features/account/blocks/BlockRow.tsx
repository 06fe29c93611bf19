import { useRouter, type Href } from 'expo-router';
import Star from 'lucide-react-native/icons/star';
import type { ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { SmallCover } from '@/catalogue/SmallCover';
import type { BlockItem } from '@/contract/block';
import { plainExcerpt } from '@/richtext/plainExcerpt';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { nameInLine } from '@/ui/format/nameInLine';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { Text } from '@/ui/Text';

interface BlockRowProps {
  block: BlockItem;
  first: boolean;
  onUnblock: () => void;
  isPending: boolean;
}

const SUBJECT = 'min-w-0 flex-1 flex-row items-center gap-3';

/** Of what doesn't exist any more there is nothing to show, and nothing to lift. */
export function BlockRow({ block, first, onUnblock, isPending }: BlockRowProps) {
  const router = useRouter();
  const { t } = useTranslation('account');
  const blocked = blockedOf(block);
  if (!blocked) return null;
  const { page } = blocked;
  const subject = (
    <>
      {blocked.picture}
      <Text size="sm" weight="medium" numberOfLines={1} className="flex-1">
        {blocked.name}
      </Text>
    </>
  );
  return (
    <View className="flex-row items-center gap-3 px-4 py-3">
      {!first && <View className="absolute top-0 right-0 left-4 h-px bg-border" />}
      {page ? (
        <Pressable role="link" onPress={() => router.push(page)} className={`${SUBJECT} active:opacity-70`}>
          {subject}
        </Pressable>
      ) : (
        <View className={SUBJECT}>{subject}</View>
      )}
      <Button size="sm" variant="outline" isLoading={isPending} onPress={onUnblock}>
        {t('unblock')}
      </Button>
    </View>
  );
}

function blockedOf(block: BlockItem): { name: string; picture: ReactElement; page?: Href } | null {
  const params = { id: block.targetId };
  if (!block.target) return null;
  switch (block.targetName) {
    case 'User': {
      const { nickName: name, avatarUrl } = block.target;
      const picture = <PersonAvatar uri={avatarUrl} name={name} size={32} />;
      return { name: nameInLine(name), picture, page: { pathname: '/user/[id]', params } };
    }
    case 'Mod': {
      const picture = <SmallCover url={block.target.coverUrl} width={32} height={40} radius={4} />;
      return { name: block.target.title, picture, page: { pathname: '/scenario/[id]', params } };
    }
    case 'Rate': {
      const { rate, remark } = block.target;
      // Many reviews are a score alone. None opens for whoever has blocked it.
      return { name: plainExcerpt(remark) || `${rate}/10`, picture: <ReviewMark /> };
    }
  }
}

function ReviewMark() {
  const { colors } = useTheme();
  return (
    <View className="h-8 w-8 items-center justify-center">
      <Star size={20} color={colors.mutedForeground} />
    </View>
  );
}
