import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { Text } from '@/ui/Text';
import { HubCard } from './HubCard';

const RULE_LINKS = [
  { slug: 'rule', labelKey: 'notice_rule' },
  { slug: 'rate', labelKey: 'notice_rate_rule' },
  { slug: 'copyright', labelKey: 'notice_copyright' },
] as const;

export function CommunityRules() {
  const router = useRouter();
  const { t } = useTranslation('forum');
  return (
    <HubCard title={t('community_hub_rules')}>
      <View className="-my-2">
        {RULE_LINKS.map(({ slug, labelKey }) => (
          <Pressable
            key={slug}
            role="link"
            onPress={() => router.push({ pathname: '/notice/[slug]', params: { slug } })}
            className="min-h-11 justify-center active:opacity-70"
          >
            <Text size="sm" className="text-primary">
              {t(labelKey)}
            </Text>
          </Pressable>
        ))}
      </View>
    </HubCard>
  );
}
