import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useStore } from 'zustand';
import { useContentLocale } from '@/catalogue/contentLocale';
import { formatPlayerNumber } from '@/catalogue/formatPlayerNumber';
import { gameSystemName } from '@/catalogue/gameSystemName';
import { SmallCover } from '@/catalogue/SmallCover';
import type { ModDetail } from '@/contract/mod';
import { RelatedLinks } from '@/features/scenarios/RelatedLinks';
import { ScenarioAlbum } from '@/features/scenarios/ScenarioAlbum';
import { ScenarioInfo } from '@/features/scenarios/ScenarioInfo';
import { useGameSystems } from '@/features/systems/queries';
import { useAuthStore } from '@/frame/session/authStore';
import { getLanguageLabel } from '@/i18n/getLanguageLabel';
import { useTheme } from '@/theme/ThemeContext';
import { nameInLine } from '@/ui/format/nameInLine';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { Text } from '@/ui/Text';
import { useScenarioForm } from '../state/useScenarioFormState';
import { previewScenario } from './previewScenario';
import { StepHeading } from './StepHeading';

/** The entry as its page will show it, to be looked over before it goes out. */
export function StepPreview({ isForeign }: { isForeign: boolean }) {
  const { t } = useTranslation('scenario', { keyPrefix: 'publish' });
  const values = useStore(useScenarioForm().store, (state) => state.values);
  const user = useAuthStore((state) => state.user);
  const query = useGameSystems();
  const system = query.data?.find(({ id }) => id === values.gameSystemId);
  return (
    <>
      <StepHeading title={t('wizard_preview_heading')} hint={t('wizard_preview_description')} />
      <Loaded query={query} skeleton={<LoadingBlock />}>
        {() => user && system && <PreviewBody scenario={previewScenario(values, isForeign, user, system)} />}
      </Loaded>
    </>
  );
}

function PreviewBody({ scenario }: { scenario: ModDetail }) {
  return (
    <View
      className="gap-5 overflow-hidden rounded-2xl border border-border p-4"
      style={{ borderCurve: 'continuous', pointerEvents: 'none' }}
    >
      <PreviewHeader scenario={scenario} />
      <ScenarioAlbum urls={scenario.imageUrls} />
      {!!scenario.description && <Text className="leading-[26px]">{scenario.description}</Text>}
      <RelatedLinks scenario={scenario} />
      <ScenarioInfo scenario={scenario} />
    </View>
  );
}

function PreviewHeader({ scenario }: { scenario: ModDetail }) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  const locale = useContentLocale();
  const { title, alias, coverUrl, gameSystem, playerNumber, languages, authors } = scenario;
  const players = formatPlayerNumber(playerNumber);
  const facts = [
    gameSystemName(gameSystem, locale),
    players && players + t('scenario.playerSuffix'),
    languages[0] && getLanguageLabel(languages[0], t),
  ];
  return (
    <View className="flex-row gap-4">
      <SmallCover url={coverUrl} width={96} radius={10} ground={colors.tint10} missing="box" />
      <View className="flex-1 gap-1.5">
        <Text size="lg" weight="bold">
          {title}
        </Text>
        {!!alias && <Text variant="caption">{alias}</Text>}
        <Text className="text-[13px] text-ink-500">{facts.filter(Boolean).join(' · ')}</Text>
        <Text numberOfLines={2} className="text-[13px] text-ink-500">
          {authors.map(({ nickName }) => nameInLine(nickName)).join(' · ')}
        </Text>
      </View>
    </View>
  );
}
