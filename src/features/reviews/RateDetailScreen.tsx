import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import { useRef, useState, type ComponentRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View, type ScrollView } from 'react-native';
import { CommentSection } from '@/comments/CommentSection';
import type { Rate } from '@/contract/rate';
import { failureKind } from '@/frame/api/apiError';
import { useGoBack } from '@/frame/links/useGoBack';
import { useLeaveScreen } from '@/frame/links/useLeaveScreen';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { FormScroll } from '@/ui/fields/FormScroll';
import { IconButton } from '@/ui/IconButton';
import { RefreshControl } from '@/ui/lists/RefreshControl';
import { useRefresh } from '@/ui/lists/useRefresh';
import { LoadError } from '@/ui/screen/LoadError';
import { ScreenHeader } from '@/ui/screen/ScreenHeader';
import { Text } from '@/ui/Text';
import { RateActions } from './actions/RateActions';
import { RateAuthorBlock } from './detail/RateAuthorBlock';
import { RateDetailBody } from './detail/RateDetailBody';
import { RateDetailSkeleton } from './detail/RateDetailSkeleton';
import { RateFloatingBar } from './detail/RateFloatingBar';
import { RateScenarioStrip } from './detail/RateScenarioStrip';
import { useRate, useReadRateAgain } from './queries';

/** One review in full, with its comments. */
export function RateDetailScreen({ id }: { id: string }) {
  const goBack = useGoBack();
  const { t } = useTranslation();
  const query = useRate(id);
  // Also one that was here a moment ago: its author may have deleted it in the editor.
  if (!id || (query.isError && failureKind(query.error) === 'notFound')) return <NotFound />;
  if (query.data) return <LoadedRate key={id} rate={query.data} />;
  return (
    <View className="flex-1 bg-background pt-safe">
      <ScreenHeader title={t('rate.title')} onBackPress={goBack} backLabel={t('common.back')} />
      {query.isError ? (
        <LoadError error={query.error} onRetry={() => void query.refetch()} />
      ) : (
        <RateDetailSkeleton />
      )}
    </View>
  );
}

function LoadedRate({ rate }: { rate: Rate }) {
  const goBack = useGoBack();
  const leaveScreen = useLeaveScreen();
  const { t } = useTranslation();
  const { colors } = useTheme();
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const commentsAt = useRef(0);
  const [isRefreshing, refresh] = useRefresh(useReadRateAgain(rate._id));
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  return (
    <View className="flex-1 bg-background pt-safe">
      <ScreenHeader
        title={t('rate.title')}
        onBackPress={goBack}
        backLabel={t('common.back')}
        right={
          <IconButton aria-label={t('common.more')} onPress={() => setIsMenuOpen(true)}>
            <EllipsisVertical size={20} color={colors.foreground} />
          </IconButton>
        }
      />
      <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
        <FormScroll
          ref={scroll}
          refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
          // The last comment can be scrolled clear of the bar, and a browser does so with the focused field.
          className="web:scroll-pb-[92px]"
          contentContainerClassName="pb-safe-offset-[92px]"
        >
          <RateScenarioStrip mod={rate.mod} />
          <RateAuthorBlock rate={rate} />
          <RateDetailBody rate={rate} />
          <View
            className="border-t border-border p-4"
            onLayout={({ nativeEvent }) => {
              commentsAt.current = nativeEvent.layout.y;
            }}
          >
            <CommentSection targetName="Rate" targetId={rate._id} count={rate.commentCount} />
          </View>
        </FormScroll>
      </KeyboardAvoidingView>
      <RateFloatingBar
        rate={rate}
        onComments={() => scroll.current?.scrollTo({ y: commentsAt.current, animated: true })}
      />
      <RateActions
        rate={rate}
        visible={isMenuOpen}
        onClose={() => setIsMenuOpen(false)}
        showShare
        onDeleted={leaveScreen}
      />
    </View>
  );
}

function NotFound() {
  const goBack = useGoBack();
  const { t } = useTranslation();
  return (
    <View className="flex-1 items-center justify-center gap-4 bg-background px-6">
      <Text className="text-muted-foreground">{t('rate.notFound')}</Text>
      <Button variant="outline" onPress={goBack}>
        {t('common.back')}
      </Button>
    </View>
  );
}
