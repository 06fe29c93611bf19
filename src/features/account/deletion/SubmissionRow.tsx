import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { AccountDeletionCheckOutput } from '@/contract/user';
import { Button } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { useWithdraw } from '../queries';

/** A scenario of the member's own, which the community takes over when it is withdrawn. */
export function SubmissionRow({ submission }: { submission: AccountDeletionCheckOutput['submissions'][number] }) {
  const router = useRouter();
  const { t } = useTranslation('account');
  const withdraw = useWithdraw();
  const { _id: id, title } = submission;
  return (
    <View className="min-h-14 flex-row flex-wrap items-center justify-end gap-x-3 gap-y-2 border-t border-border py-2">
      <Pressable
        role="link"
        hitSlop={8}
        onPress={() => router.push({ pathname: '/scenario/[id]', params: { id } })}
        className="max-w-full grow basis-36 active:opacity-70"
      >
        <Text size="sm" weight="medium" numberOfLines={1}>
          {title}
        </Text>
      </Pressable>
      <Button size="sm" variant="outline" isLoading={withdraw.isPending} onPress={() => withdraw.mutate({ id })}>
        {t('settings_delete_account_withdraw')}
      </Button>
    </View>
  );
}
