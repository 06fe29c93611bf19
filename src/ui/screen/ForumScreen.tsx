import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useGoBack } from '@/frame/links/useGoBack';
import { ScreenHeader } from './ScreenHeader';

interface ForumScreenProps {
  title: string;
  right?: ReactNode;
  children?: ReactNode;
}

/** A whole screen: title bar with a way back, and the content under it. */
export function ForumScreen({ title, right, children }: ForumScreenProps) {
  const goBack = useGoBack();
  const { t } = useTranslation('forum');
  return (
    <View className="flex-1 bg-background pt-safe">
      <ScreenHeader title={title} right={right} onBackPress={goBack} backLabel={t('back')} />
      {children}
    </View>
  );
}
