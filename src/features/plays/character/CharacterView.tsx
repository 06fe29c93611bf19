import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { CharacterDetail, CharacterRef } from '@/contract/play';
import { SectionCard } from '@/ui/SectionCard';
import { Text } from '@/ui/Text';
import { CharacterPortrait } from '../display/CharacterPortrait';
import { PlayCardRow } from '../PlayCardRow';
import { CharacterHeader } from './CharacterHeader';

export function CharacterView({ detail }: { detail: CharacterDetail }) {
  const { t } = useTranslation('people');
  const { plays, companions } = detail;
  return (
    <>
      <CharacterHeader detail={detail} />
      <SectionCard title={t('play.character_plays')}>
        {plays.length === 0 && (
          <Text size="sm" className="text-muted-foreground">
            {t('play.no_plays')}
          </Text>
        )}
        {plays.map((play) => (
          <PlayCardRow key={play.id} play={play} />
        ))}
      </SectionCard>
      {companions.length > 0 && (
        <SectionCard title={t('play.companions')}>
          <View className="flex-row flex-wrap gap-3">
            {companions.map((companion) => (
              <Companion key={companion.id} character={companion} />
            ))}
          </View>
        </SectionCard>
      )}
    </>
  );
}

function Companion({ character }: { character: CharacterRef }) {
  const router = useRouter();
  return (
    <Pressable
      role="link"
      onPress={() => router.push({ pathname: '/character/[id]', params: { id: character.id } })}
      className="w-16 gap-1 active:opacity-80"
    >
      <CharacterPortrait character={character} style={{ width: 64, height: 84, borderRadius: 8 }} />
      <Text size="xs" numberOfLines={1} className="text-center text-ink-700">
        {character.name}
      </Text>
    </Pressable>
  );
}
