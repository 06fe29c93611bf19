import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CoverImage } from '@/catalogue/cards/CoverImage';
import type { ModDetail } from '@/contract/mod';
import { useGoBack } from '@/frame/links/useGoBack';
import { useTheme } from '@/theme/ThemeContext';
import { PageStatusBar } from '@/ui/screen/PageStatusBar';
import { TopGradient } from '@/ui/screen/TopGradient';
import { useShareScenario } from '../useShareScenario';
import { HeaderButtons, ON_COVER } from './HeaderButtons';
import { OverlayRow } from './OverlayRow';
import { PAGE_COVER_HEIGHT, PageCover } from './PageCover';
import { SolidHeader } from './SolidHeader';
import { useScenarioHeader } from './useScenarioHeader';

interface ScenarioFrameProps {
  scenario: ModDetail;
  onMore: () => void;
  /** The page itself. It comes from outside, so that a change of the header doesn't draw it anew. */
  children: ReactNode;
}

/** The stretching cover and the two headers, of which the scroll position chooses one. */
export function ScenarioFrame({ scenario, onMore, children }: ScenarioFrameProps) {
  const goBack = useGoBack();
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const header = useScenarioHeader();
  const buttons = { onMore, onShare: useShareScenario(scenario) };
  return (
    <>
      <PageStatusBar isOverCover={!header.headerSolid} />
      <Animated.ScrollView
        onScroll={header.scrollHandler}
        scrollEventThrottle={16}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + 96 }}
      >
        <PageCover>
          <Animated.View style={[StyleSheet.absoluteFill, header.coverAnimatedStyle]}>
            <CoverImage
              url={scenario.coverUrl ?? ''}
              width={width}
              height={PAGE_COVER_HEIGHT}
              fadeIn={300}
              startsSmall
            />
          </Animated.View>
        </PageCover>
        {children}
      </Animated.ScrollView>
      <TopGradient style={header.gradientAnimatedStyle} />
      <OverlayRow onBack={goBack} isReplaced={header.headerSolid} style={header.overlayButtonsStyle}>
        <HeaderButtons {...ON_COVER} {...buttons} />
      </OverlayRow>
      <SolidHeader title={scenario.title} onBack={goBack} isActive={header.headerSolid} style={header.solidHeaderStyle}>
        <HeaderButtons color={colors.foreground} {...buttons} />
      </SolidHeader>
    </>
  );
}
