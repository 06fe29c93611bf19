import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { ModMaintainer } from '@/contract/contribution';
import { useTheme } from '@/theme/ThemeContext';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { Text } from '@/ui/Text';

const SHOWN_AVATARS = 4;

interface MaintainersLineProps {
  maintainers: ModMaintainer[];
  onExpand: () => void;
}

/** All maintainers in one line, until somebody wants to see each. */
export function MaintainersLine({ maintainers, onExpand }: MaintainersLineProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  return (
    <Pressable
      role="button"
      aria-expanded={false}
      hitSlop={8}
      onPress={onExpand}
      className="flex-row items-center gap-2 active:opacity-70"
    >
      <View className="flex-row">
        {maintainers.slice(0, SHOWN_AVATARS).map(({ user }, index) => (
          <View key={user._id} style={{ marginLeft: index === 0 ? 0 : -6 }}>
            <PersonAvatar size={20} uri={user.avatarUrl} name={user.nickName} />
          </View>
        ))}
      </View>
      <Text numberOfLines={1} className="shrink text-[13px] text-ink-700">
        {maintainers[0]?.user.nickName}
      </Text>
      {maintainers.length > 1 && (
        <Text className="text-[13px] text-ink-500">
          {t('contribution.maintainersMore', { count: maintainers.length - 1 })}
        </Text>
      )}
      <ChevronDown size={14} color={colors.mutedForeground} />
    </Pressable>
  );
}
