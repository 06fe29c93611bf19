import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Text as PlainText } from 'react-native';
import type { ChangelogItem } from '@/contract/changelog';
import { TaggedText } from '@/i18n/TaggedText';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

/** Names whose feedback led to a change. */
export function ChangelogThanks({ reporter: { id, nickName } }: { reporter: NonNullable<ChangelogItem['reporter']> }) {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  const name = (
    <PlainText
      role="link"
      onPress={() => router.push({ pathname: '/user/[id]', params: { id } })}
      style={{ color: colors.primary }}
    />
  );
  return (
    <Text size="xs" className="text-muted-foreground">
      <TaggedText t={t} i18nKey="changelog_thanks" values={{ user: nickName }} components={{ user: name }} />
    </Text>
  );
}
