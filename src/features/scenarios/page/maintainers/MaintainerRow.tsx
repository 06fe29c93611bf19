import type { TFunction } from 'i18next';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { ModMaintainer } from '@/contract/contribution';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { UserCardTrigger } from '@/ui/people/UserCardTrigger';
import { Text } from '@/ui/Text';
import { modFieldList } from '../../modFieldList';

export function MaintainerRow({ maintainer }: { maintainer: ModMaintainer }) {
  const { t } = useTranslation('people');
  const { user } = maintainer;
  return (
    <UserCardTrigger userId={user._id}>
      <View className="flex-row items-center gap-2 py-0.5">
        <PersonAvatar size={20} uri={user.avatarUrl} name={user.nickName} />
        <Text numberOfLines={1} className="max-w-[45%] text-[13px] text-ink-700">
          {user.nickName}
        </Text>
        <Text size="xs" numberOfLines={1} className="flex-1 text-muted-foreground">
          {summary(maintainer, t)}
        </Text>
      </View>
    </UserCardTrigger>
  );
}

function summary({ created, editCount, changedKeys }: ModMaintainer, t: TFunction<'people'>) {
  const fields = modFieldList(t, changedKeys);
  if (created && (editCount === 1 || !fields)) return t('contribution.maintainerCreated');
  return fields
    ? t('contribution.maintainerEdited', { fields, count: editCount })
    : t('contribution.modEditCount', { count: editCount });
}
