/*
 * Draws one line of the community feed: a chip for the group, the avatar, and a sentence with the
 * name, the deed and its age. The sentence comes from a translation chosen by `sentenceKey`, in
 * which a tag marks where the scenario link goes. Avatar and name both lead to the user's card,
 * the title to the scenario's page.
 */
import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Text as PlainText, View } from 'react-native';
import type { FeedItem } from '@/contract/contribution';
import { TaggedText } from '@/i18n/TaggedText';
import { thinAccents } from '@/platform/thinAccents';
import { useTheme } from '@/theme/ThemeContext';
import { Age } from '@/ui/format/Age';
import { nameInLine } from '@/ui/format/nameInLine';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { showUserCard } from '@/ui/people/showUserCard';
import { UserCardTrigger } from '@/ui/people/UserCardTrigger';
import { Text } from '@/ui/Text';
import { TextLink } from '@/ui/TextLink';
import { feedGroup, GroupChip } from './GroupChip';

/** Who did what for the catalogue. */
export function FeedLine({ item }: { item: FeedItem }) {
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  // `mod` may be missing. The title and id then fall back to empty strings, and the sentence is
  // chosen to suit.
  const { user, kind, at, count, mod } = item;
  return (
    <View className="flex-row items-start gap-2 border-b border-border py-3">
      <GroupChip group={feedGroup(kind)} />
      <UserCardTrigger userId={user._id} label={user.nickName}>
        <PersonAvatar size={32} uri={user.avatarUrl} name={user.nickName} />
      </UserCardTrigger>
      <Text size="sm" className="flex-1 leading-5 text-muted-foreground">
        <PlainText onPress={() => showUserCard(user._id)} style={{ color: colors.foreground, fontWeight: '500' }}>
          {nameInLine(thinAccents(user.nickName))}
        </PlainText>{' '}
        <TaggedText
          t={t}
          i18nKey={sentenceKey(item)}
          values={{ count, title: mod?.title ?? '' }}
          components={{ mod: <ScenarioName id={mod?._id ?? ''} /> }}
        />
        <PlainText style={{ fontSize: 12 }}>
          {'\u00a0 '}
          <Age time={at} />
        </PlainText>
      </Text>
    </View>
  );
}

/** What was done to several scenarios tells their number in place of a title. */
function sentenceKey({ kind, mod }: FeedItem) {
  // These two kinds have a single sentence, with or without a scenario, so they must leave before
  // the suffix is considered.
  if (kind === 'tag_edit' || kind === 'feedback_shipped') return `community_feed_${kind}` as const;
  // A rating of one scenario gives community_feed_rate, and one without `mod` gives
  // community_feed_rate_several, which can use `count`.
  return mod ? (`community_feed_${kind}` as const) : (`community_feed_${kind}_several` as const);
}

/**
 * Gets no children where it is created above; the words of the link are left to TaggedText to fill
 * in.
 */
function ScenarioName({ id, children }: { id: string; children?: string }) {
  const router = useRouter();
  return (
    <TextLink onPress={() => router.push({ pathname: '/scenario/[id]', params: { id } })}>{children}</TextLink>
  );
}
