import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { UserDto } from '@/contract/user';
import { MarkdownEditor } from '@/richtext/MarkdownEditor';
import { Input } from '@/ui/fields/Input';
import { UnsavedChangesBar } from '@/ui/fields/unsaved/UnsavedChangesBar';
import { SettingsFrame } from '@/ui/settings/SettingsFrame';
import { Text } from '@/ui/Text';
import { ProfileBanner } from './ProfileBanner';
import { useProfileForm } from './useProfileForm';

const NOTICE_MAX = 2000;

export function ProfileForm({ user }: { user: UserDto }) {
  const { t } = useTranslation('account');
  const { values, initial, set, resets, isDirty, isSaving, canSave, save, reset } = useProfileForm(user);
  return (
    <SettingsFrame
      title={t('settings_profile_title')}
      footer={<UnsavedChangesBar dirty={isDirty} canSave={canSave} saving={isSaving} onReset={reset} onSave={save} />}
    >
      <View className="gap-3">
        <ProfileBanner user={user} backgroundUrl={values.backgroundUrl} onBackgroundChange={set('backgroundUrl')} />
        <View>
          <Text size="lg" weight="bold">
            {values.nickName || initial.nickName}
          </Text>
          {!!user.username && (
            <Text size="sm" variant="muted" numberOfLines={1}>
              @{user.username}
            </Text>
          )}
          {!!values.note && (
            <Text size="sm" numberOfLines={1} className="mt-1">
              {values.note}
            </Text>
          )}
        </View>
      </View>
      <Input label={t('nickname')} value={values.nickName} onChangeText={set('nickName')} maxLength={32} />
      <View className="gap-1.5">
        <Input label={t('profile_note_label')} value={values.note} onChangeText={set('note')} maxLength={140} />
        <Text variant="caption">{t('profile_note_hint')}</Text>
      </View>
      <View className="gap-2">
        <Text size="sm" weight="medium">
          {t('profile_notice_label')}
        </Text>
        <MarkdownEditor
          key={resets}
          value={values.notice}
          onChangeText={set('notice')}
          placeholder={t('profile_notice_placeholder')}
          maxLength={NOTICE_MAX}
        />
        <Text variant="caption">{t('profile_notice_hint')}</Text>
      </View>
      <Text variant="caption">{t('settings_profile_public_hint')}</Text>
    </SettingsFrame>
  );
}
