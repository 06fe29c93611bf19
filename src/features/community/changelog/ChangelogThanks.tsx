import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import type { ChangelogItem } from '@/contract/changelog';
import { TaggedText } from '@/i18n/TaggedText';
import { Text } from '@/ui/Text';
import { TextLink } from '@/ui/TextLink';

/** Names whose feedback led to a change. */
export function ChangelogThanks({ reporter: { id, nickName } }: { reporter: NonNullable<ChangelogItem['reporter']> }) {
  const router = useRouter();
  const { t } = useTranslation('forum');
  const name = <TextLink onPress={() => router.push({ pathname: '/user/[id]', params: { id } })} />;
  return (
    <Text variant="caption">
      <TaggedText t={t} i18nKey="changelog_thanks" values={{ user: nickName }} components={{ user: name }} />
    </Text>
  );
}
