import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { StatusQuoteData } from '@/contract/status';
import { openExternal } from '@/platform/openExternal';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { QuoteBox } from '../QuoteBox';
import { StatusContent } from '../StatusContent';
import { StatusHeader } from '../StatusHeader';
import { statusPath } from '../statusPaths';

export function StatusQuote({ quote: { status, state, uri } }: { quote: StatusQuoteData }) {
  const { t } = useTranslation('social');
  const { colors } = useTheme();
  const router = useRouter();
  if (status) {
    return (
      <QuoteBox onPress={() => router.push(statusPath(status.id))}>
        <StatusHeader status={status} size="thread" />
        <View className="mt-1.5">
          <StatusContent status={status} />
        </View>
      </QuoteBox>
    );
  }
  return (
    <QuoteBox onPress={() => openExternal(uri)}>
      <Text color={colors.ink500} className="text-[14px] leading-5">
        {t(state === 'pending' ? 'status.quote.pending' : 'status.quote.unavailable')}{' '}
        <Text color={colors.primary} className="text-[14px]">
          {t('status.quote.viewOriginal')}
        </Text>
      </Text>
    </QuoteBox>
  );
}
