import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { UserDto } from '@/contract/user';
import { useTheme } from '@/theme/ThemeContext';
import { flatCardStyle } from '@/ui/flatCardStyle';
import { formatNumber } from '@/ui/format/formatNumber';
import { nameInLine } from '@/ui/format/nameInLine';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { Skeleton, SkeletonCircle, SkeletonText } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';

/** Somebody among the finds. */
export function FoundUser({ user }: { user: UserDto }) {
  const router = useRouter();
  const { colors, isDark } = useTheme();
  const { t } = useTranslation();
  return (
    <Pressable
      role="link"
      onPress={() => router.push({ pathname: '/user/[id]', params: { id: user._id } })}
      className="flex-row items-center gap-3 p-4 active:opacity-80"
      style={flatCardStyle(colors, isDark)}
    >
      <PersonAvatar uri={user.avatarUrl} name={user.nickName || 'U'} size={48} />
      <View className="flex-1 gap-1">
        <Text weight="semibold" numberOfLines={1}>
          {nameInLine(user.nickName)}
        </Text>
        <View className="flex-row flex-wrap gap-x-3">
          <Text variant="caption">{`${formatNumber(user.followerCount)} ${t('user.followers')}`}</Text>
          <Text variant="caption">{`${formatNumber(user.rateCount)} ${t('user.rates')}`}</Text>
        </View>
      </View>
    </Pressable>
  );
}

export const FoundUserSkeleton = () => (
  <View className="flex-row items-center gap-3 rounded-2xl bg-card p-4">
    <SkeletonCircle size={48} />
    <View className="gap-2">
      <SkeletonText width={104} />
      <View className="flex-row gap-2">
        <Skeleton width={56} height={12} borderRadius={6} />
        <Skeleton width={56} height={12} borderRadius={6} />
      </View>
    </View>
  </View>
);
