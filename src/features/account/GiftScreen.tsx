import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SettingsFrame } from '@/ui/settings/SettingsFrame';
import { CodeForm } from './gift/CodeForm';
import { GiftContent } from './gift/GiftContent';

/** Looking a gift up is open to everybody; having it takes an account. */
export function GiftScreen({ code }: { code?: string }) {
  const { t } = useTranslation('account');
  return (
    <SettingsFrame title={t('gift_title')} requireAuth={false}>
      <View className="rounded-2xl bg-card p-5">{code ? <GiftContent key={code} code={code} /> : <CodeForm />}</View>
    </SettingsFrame>
  );
}
