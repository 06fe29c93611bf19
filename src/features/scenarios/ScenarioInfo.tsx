import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useContentLocale } from '@/catalogue/contentLocale';
import { mostPlayers } from '@/catalogue/formatPlayerNumber';
import { gameSystemName, tagLabel } from '@/catalogue/gameSystemName';
import { useShowInTab } from '@/catalogue/useShowInTab';
import type { ModDetail } from '@/contract/mod';
import { hubPath } from '@/features/systems/hubs';
import { getLanguageLabel } from '@/i18n/getLanguageLabel';
import { Text } from '@/ui/Text';
import { AuthorChip } from './page/info/AuthorChip';
import { InfoLink, InfoRow } from './page/info/InfoRow';
import {
  authorRoleLabel,
  formatReleaseDate,
  groupAuthorsByRole,
  playerRange,
  SCENARIO_INFO_DIMENSIONS,
} from './page/info/infoTexts';
import { LicenseRow, StreamingRow } from './page/info/LicenseRow';
import { TagLinks } from './page/info/TagLinks';

/** The facts of a scenario, each leading to more of its kind. */
export function ScenarioInfo({ scenario }: { scenario: ModDetail }) {
  const router = useRouter();
  const { t } = useTranslation('scenario');
  const { t: tDefault } = useTranslation();
  const locale = useContentLocale();
  const showInTab = useShowInTab();
  const { gameSystem, license, releaseDate } = scenario;

  const dimensions = scenario.tagDimensions.filter(({ name }) => SCENARIO_INFO_DIMENSIONS.includes(name));
  const otherTags = scenario.tags.filter((tag) => !dimensions.some(({ tags }) => tags.includes(tag)));
  const players = playerRange(scenario.playerNumber);
  return (
    <View className="gap-2">
      {groupAuthorsByRole(scenario.authors).map(({ role, authors }) => (
        <InfoRow key={role} title={authorRoleLabel(role, t)}>
          {authors.map((author, index) => (
            <AuthorChip key={index} author={author} />
          ))}
        </InfoRow>
      ))}
      {dimensions.map((dimension) => (
        <InfoRow key={dimension.name} title={tagLabel(dimension, locale)}>
          <TagLinks scenario={scenario} tags={dimension.tags} />
        </InfoRow>
      ))}
      {otherTags.length > 0 && (
        <InfoRow title={t('web.tags')}>
          <TagLinks scenario={scenario} tags={otherTags} />
        </InfoRow>
      )}
      {scenario.languages.length > 0 && (
        <InfoRow title={t('web.languages')}>
          {scenario.languages.map((language) => (
            <InfoLink
              key={language}
              label={getLanguageLabel(language, tDefault)}
              onPress={() => showInTab({ language })}
            />
          ))}
        </InfoRow>
      )}
      <InfoRow title={t('web.game_system')}>
        <InfoLink
          label={gameSystemName(gameSystem, locale)}
          onPress={() => router.push(hubPath(gameSystem.id))}
        />
      </InfoRow>
      {!!players && (
        <InfoRow title={t('web.scenario_players_label')}>
          <InfoLink label={t('web.scenario_players', { range: players, count: mostPlayers(scenario.playerNumber) })} />
        </InfoRow>
      )}
      {license.key && (
        <InfoRow title={t('License.title')}>
          <LicenseRow scenario={scenario} />
        </InfoRow>
      )}
      {license.key && license.streaming && (
        <InfoRow title={t('License.streaming')}>
          <StreamingRow streaming={license.streaming} />
        </InfoRow>
      )}
      {releaseDate && <Text variant="caption">{t('web.publish_at', { date: formatReleaseDate(releaseDate) })}</Text>}
    </View>
  );
}
