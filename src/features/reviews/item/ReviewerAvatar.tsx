import type { Rate } from '@/contract/rate';
import { firstCharacter } from '@/ui/format/textHelpers';
import { Avatar, AvatarFallback, AvatarImage } from '@/ui/people/Avatar';
import { Text } from '@/ui/Text';
import { useReviewerName } from './useReviewerName';

interface ReviewerAvatarProps {
  rate: Rate;
  size?: 'default' | 'lg';
}

export function ReviewerAvatar({ rate, size }: ReviewerAvatarProps) {
  const name = useReviewerName(rate);
  return (
    <Avatar size={size}>
      {!rate.isAnonymous && <AvatarImage source={{ uri: rate.user.avatarUrl }} />}
      <AvatarFallback>
        <Text size="sm" weight="semibold" className="text-muted-foreground">
          {firstCharacter(name).toUpperCase() || 'U'}
        </Text>
      </AvatarFallback>
    </Avatar>
  );
}
