import X from 'lucide-react-native/icons/x';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { CommentReply } from '@/contract/comment';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

interface ReplyBannerProps {
  target: CommentReply;
  onClear: () => void;
}

/** Whom and what one is answering. */
export function ReplyBanner({ target, onClear }: ReplyBannerProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  const name = target.user.nickName || t('deleted_user');
  const [firstLine] = target.content.trimStart().split('\n', 1);
  return (
    <View className="flex-row items-center border-b pl-3" style={{ borderColor: colors.line }}>
      <Text size="xs" numberOfLines={1} className="flex-1 text-muted-foreground">
        {`${t('reply_to')} @${name}: ${firstLine}`}
      </Text>
      <Pressable
        role="button"
        aria-label={t('cancel')}
        hitSlop={4}
        onPress={onClear}
        className="h-9 w-11 items-center justify-center"
      >
        <X size={16} color={colors.mutedForeground} />
      </Pressable>
    </View>
  );
}
