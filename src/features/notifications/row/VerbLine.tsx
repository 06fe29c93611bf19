import { Pressable } from 'react-native';
import type { NotificationSender } from '@/contract/notification';
import { nameInLine } from '@/ui/format/nameInLine';
import { Text } from '@/ui/Text';
import type { NotificationView } from '../kinds/NotificationView';

interface VerbLineProps {
  sender: NotificationSender | null;
  view: NotificationView;
  onPress?: () => void;
}

/** "Mira liked your post". Screen readers and the Tab key open the notification here. */
export function VerbLine({ sender, view: { verb, suffix }, onPress }: VerbLineProps) {
  const words = [verb, suffix].filter(Boolean).join(' ');
  if (!sender && !words) return null;
  const line = (
    <Text className="pr-4 text-[14px] leading-5 text-balance">
      {sender && (
        <Text weight="semibold" className="text-[14px]">
          {`${nameInLine(sender.nickName)} `}
        </Text>
      )}
      {words}
    </Text>
  );
  if (!onPress) return line;
  return (
    <Pressable role="link" onPress={onPress}>
      {line}
    </Pressable>
  );
}
