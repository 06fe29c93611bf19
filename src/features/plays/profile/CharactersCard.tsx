import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { PlayStats } from '@/contract/play';
import { useTheme } from '@/theme/ThemeContext';
import { SectionCard } from '@/ui/SectionCard';
import { Text } from '@/ui/Text';
import { CharacterPortrait } from '../display/CharacterPortrait';

const SHOWN = 9;

export function CharactersCard({ characters }: Pick<PlayStats, 'characters'>) {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  if (characters.length === 0) return null;
  return (
    <SectionCard title={t('play.characters')}>
      <View className="-mx-1 flex-row flex-wrap gap-y-3">
        {characters.slice(0, SHOWN).map(({ character, playCount }) => (
          <Pressable
            key={character.id}
            role="link"
            onPress={() => router.push({ pathname: '/character/[id]', params: { id: character.id } })}
            className="w-1/4 px-1 active:opacity-80"
          >
            <CharacterPortrait character={character} style={{ width: '100%', aspectRatio: 3 / 4, borderRadius: 8 }} />
            <Text size="xs" weight="semibold" numberOfLines={1} color={colors.ink900} className="mt-1 text-center">
              {character.name}
            </Text>
            <Text numberOfLines={1} color={colors.ink400} className="text-center text-[11px]">
              {t('play.play_count', { count: playCount })}
            </Text>
          </Pressable>
        ))}
      </View>
    </SectionCard>
  );
}
