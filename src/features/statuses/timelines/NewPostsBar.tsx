import ArrowUp from 'lucide-react-native/icons/arrow-up';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { Text } from '@/ui/Text';
import { accountName } from '../statusFacts';
import type { NewPosts } from './newPosts';

interface NewPostsBarProps {
  newPosts: NewPosts;
  onShow: (newPosts: NewPosts) => void;
}

/** Floats over a timeline and tells of posts that aren't in it yet. */
export function NewPostsBar({ newPosts, onShow }: NewPostsBarProps) {
  const { t } = useTranslation('social');
  const { colors } = useTheme();
  const { statuses, gap, authors } = newPosts;
  const count = statuses.length;
  if (!count) return null;
  const label = gap ? t('status.newPostsMany', { count }) : t('status.newPosts', { count });
  return (
    <View className="absolute inset-x-0 top-2.5 items-center" style={{ pointerEvents: 'box-none' }}>
      <Pressable
        role="button"
        aria-label={label}
        hitSlop={4}
        onPress={() => onShow(newPosts)}
        className="h-9 flex-row items-center gap-2 rounded-full bg-primary px-3.5 shadow-md active:scale-95"
      >
        <ArrowUp size={16} color={colors.primaryForeground} />
        {authors.length > 0 && (
          <View className="flex-row">
            {authors.map((account, index) => (
              <View key={account.id} className="rounded-full border-2 border-primary" style={{ marginLeft: index && -8 }}>
                <PersonAvatar uri={account.avatarUrl} name={accountName(account)} size={20} />
              </View>
            ))}
          </View>
        )}
        <Text weight="semibold" color={colors.primaryForeground} className="text-[13px]">
          {label}
        </Text>
      </Pressable>
    </View>
  );
}
