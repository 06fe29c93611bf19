import { useRouter } from 'expo-router';
import FileText from 'lucide-react-native/icons/file-text';
import Globe from 'lucide-react-native/icons/globe';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import MessagesSquare from 'lucide-react-native/icons/messages-square';
import Users from 'lucide-react-native/icons/users';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { DISCORD_URL, WEB_ORIGIN } from '@/platform/config';
import { openExternal } from '@/platform/openExternal';
import { NOTICE_LABEL_KEYS, NOTICE_SLUGS } from '../notices';
import { LinkRow } from './LinkRow';

export function AboutLinks() {
  const router = useRouter();
  const { t } = useTranslation(['translation', 'forum']);
  return (
    <View className="border-t border-border">
      <LinkRow icon={Globe} label={t('about.website')} onPress={() => openExternal(WEB_ORIGIN)} />
      <LinkRow icon={MessagesSquare} label={t('about.discord')} onPress={() => openExternal(DISCORD_URL)} />
      <LinkRow icon={MessageCircle} label={t('settings.feedback')} onPress={() => router.push('/feedback')} />
      <LinkRow icon={Users} label={t('forum:community')} onPress={() => router.push('/community')} />
      {NOTICE_SLUGS.map((slug) => (
        <LinkRow
          key={slug}
          icon={FileText}
          label={t(`forum:${NOTICE_LABEL_KEYS[slug]}`)}
          onPress={() => router.push({ pathname: '/notice/[slug]', params: { slug } })}
        />
      ))}
    </View>
  );
}
