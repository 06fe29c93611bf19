import type { ComponentProps } from 'react';
import type { StatusAccount } from '@/contract/status';
import { firstCharacter } from '@/ui/format/textHelpers';
import { Avatar, AvatarFallback, AvatarImage } from '@/ui/people/Avatar';
import { Text } from '@/ui/Text';
import { accountName } from '../statusFacts';

interface AccountAvatarProps {
  account: Pick<StatusAccount, 'displayName' | 'username' | 'avatarUrl'> | null;
  size?: ComponentProps<typeof Avatar>['size'];
}

/** The picture or first letter of whoever wrote something, here or elsewhere. Their name stands beside it. */
export function AccountAvatar({ account, size }: AccountAvatarProps) {
  return (
    <Avatar size={size}>
      <AvatarImage source={{ uri: account?.avatarUrl }} />
      <AvatarFallback>
        <Text weight="bold" className="text-ink-500">
          {account && firstCharacter(accountName(account)).toUpperCase()}
        </Text>
      </AvatarFallback>
    </Avatar>
  );
}
