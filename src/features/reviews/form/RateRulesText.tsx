import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { RANKING_ARTICLE_URL } from '@/platform/config';
import { openWithSystem } from '@/platform/openWithSystem';
import { Text } from '@/ui/Text';

const ANGLES = ['logic', 'rules', 'complete', 'readable', 'story', 'gameplay'] as const;
const ATTACKS = [1, 2, 3] as const;

/** What reviews are for, how to write a good one, what isn't allowed, and how they make a score. */
export function RateRulesText() {
  const { t } = useTranslation('scenario', { keyPrefix: 'RateRules' });
  return (
    <View className="gap-5 pb-6">
      <Section title={t('about_title')}>
        <Para>{t('about_1')}</Para>
        <Para>{t('about_2')}</Para>
        <Para>{t('about_3')}</Para>
      </Section>
      <Section title={t('how_title')}>
        <Para>{t('how_intro_1')}</Para>
        <Para>{t('how_intro_2')}</Para>
        {ANGLES.map((angle) => (
          <Term key={angle} term={t(`how_${angle}_term`)} description={t(`how_${angle}_desc`)} />
        ))}
      </Section>
      <Forbidden />
      <Section title={t('hidden_title')}>
        <Para>{t('hidden_body')}</Para>
      </Section>
      <Mechanism />
      <Section title={t('unfair_title')}>
        <Para>{t('unfair_1')}</Para>
        <Para>{t('unfair_2')}</Para>
      </Section>
      <Para>{t('thanks')}</Para>
    </View>
  );
}

function Forbidden() {
  const { t } = useTranslation('scenario', { keyPrefix: 'RateRules' });
  const kind = (name: 'illegal' | 'spam' | 'score' | 'unread') => (
    <Term term={t(`forbidden_${name}_term`)} description={t(`forbidden_${name}_desc`)} />
  );
  return (
    <Section title={t('forbidden_title')}>
      <Para>{t('forbidden_intro_1')}</Para>
      <Para>{t('forbidden_intro_2')}</Para>
      {kind('illegal')}
      {kind('spam')}
      <View className="gap-1">
        <Term term={t('forbidden_attack_term')} description={t('forbidden_attack_intro')} />
        {ATTACKS.map((number) => (
          <View key={number} className="pl-4">
            <Para>{`◦ ${t(`forbidden_attack_${number}`)}`}</Para>
          </View>
        ))}
      </View>
      {kind('score')}
      {kind('unread')}
    </Section>
  );
}

function Mechanism() {
  const { t } = useTranslation('scenario', { keyPrefix: 'RateRules' });
  return (
    <Section title={t('mechanism_title')}>
      <Para>{t('mechanism_1')}</Para>
      <Para>
        {`${t('mechanism_2')} `}
        <Text
          role="link"
          size="sm"
          className="text-text-accent underline"
          onPress={() => openWithSystem(RANKING_ARTICLE_URL)}
        >
          {t('mechanism_link')}
        </Text>
      </Para>
      <Para>{t('mechanism_3')}</Para>
      <Para>{t('mechanism_4')}</Para>
      <Para>{t('mechanism_5')}</Para>
    </Section>
  );
}

function Section({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View className="gap-2">
      <Text role="heading" weight="bold">
        {title}
      </Text>
      {children}
    </View>
  );
}

function Para({ children }: { children: ReactNode }) {
  return (
    <Text size="sm" className="text-ink-700" style={{ lineHeight: 22 }}>
      {children}
    </Text>
  );
}

function Term({ term, description }: { term: string; description: string }) {
  return (
    <Para>
      {'• '}
      <Text size="sm" weight="bold">
        {term}
      </Text>
      {`: ${description}`}
    </Para>
  );
}
