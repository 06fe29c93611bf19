import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useGoBack } from '@/frame/links/useGoBack';
import { HeaderBackButton } from '@/ui/screen/HeaderBackButton';
import { TopGradient } from '@/ui/screen/TopGradient';

/** What stands over the cover: the way back, readable on any picture. */
export function OverCover({ bandStyle }: { bandStyle?: ComponentProps<typeof TopGradient>['style'] }) {
  const goBack = useGoBack();
  const { t } = useTranslation();
  return (
    <>
      <TopGradient style={bandStyle} />
      <View className="absolute top-safe-offset-2 left-4">
        <HeaderBackButton
          onPress={goBack}
          color="#ffffff"
          iconSize={22}
          accessibilityLabel={t('common.back')}
          className="bg-black/30 active:bg-black/50"
        />
      </View>
    </>
  );
}
