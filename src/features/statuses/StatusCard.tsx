import { useRouter } from 'expo-router';
import { Pressable, View } from 'react-native';
import type { StatusView } from '@/contract/status';
import { useTheme } from '@/theme/ThemeContext';
import { BoostLine, PinnedLine, ReplyLine } from './card/Prepend';
import { StatusActionBar } from './card/StatusActionBar';
import { StatusHeader, type StatusVariant } from './card/StatusHeader';
import { StatusLinkCard } from './card/StatusLinkCard';
import { StatusMeta } from './card/StatusMeta';
import { StatusPoll } from './card/StatusPoll';
import { StatusQuote } from './card/StatusQuote';
import { StatusContent } from './content/StatusContent';
import { statusPath } from './statusPaths';

interface StatusCardProps {
  status: StatusView;
  variant?: StatusVariant;
  /** Draws a line down to the next card of the thread. */
  connectNext?: boolean;
  /** Names who is answered. */
  showThread?: boolean;
  showPinned?: boolean;
  onReply?: () => void;
  onDeleted?: () => void;
}

const OUTSIDE: Record<StatusVariant, string> = {
  feed: 'border-b px-4 pt-3 pb-0.5',
  thread: 'pb-2',
  page: 'pb-0.5',
};
const BODY: Record<StatusVariant, string> = { feed: 'mt-1 pl-[52px]', thread: 'mt-1 pl-11', page: 'mt-3' };

/** A post, wherever posts appear. Of a boost only the line on top is the boost's own. */
export function StatusCard({
  status: outer,
  variant = 'feed',
  connectNext = false,
  showThread = true,
  showPinned = false,
  onReply,
  onDeleted,
}: StatusCardProps) {
  const router = useRouter();
  const { colors } = useTheme();
  const status: StatusView = outer.reblog ? { ...outer.reblog, reblog: null } : outer;
  const open = () => router.push(statusPath(status.id));
  return (
    <Pressable
      role="article"
      // Only what leads somewhere is for the Tab key.
      tabIndex={variant === 'page' ? -1 : 0}
      onPress={variant === 'page' ? undefined : open}
      className={OUTSIDE[variant]}
      style={({ pressed }) => ({
        borderColor: colors.border,
        backgroundColor: pressed && variant !== 'page' ? colors.tint5 : undefined,
      })}
    >
      {connectNext && (
        <View className="absolute top-[38px] bottom-0 left-[15px] w-0.5" style={{ backgroundColor: colors.border }} />
      )}
      {showPinned && <PinnedLine />}
      {outer.reblog && outer.account && <BoostLine status={outer} account={outer.account} />}
      {variant === 'feed' && showThread && status.replyId && <ReplyLine status={status} replyId={status.replyId} />}
      <StatusHeader status={status} size={variant} />
      <View className={BODY[variant]}>
        <StatusBody status={status} variant={variant} onReply={onReply} onDeleted={onDeleted} />
      </View>
    </Pressable>
  );
}

type StatusBodyProps = Pick<StatusCardProps, 'status' | 'onReply' | 'onDeleted'> & { variant: StatusVariant };

/** Lists use their rows again for other posts: by their keys these don't find the warning of the last one opened. */
function StatusBody({ status, variant, onReply, onDeleted }: StatusBodyProps) {
  const { id, poll, quote, card, attachments } = status;
  const isAlone = !attachments.length && !poll && !quote;
  return (
    <>
      <StatusContent key={`content ${id}`} status={status} collapsible={variant !== 'page'} />
      {poll && <StatusPoll key={`poll ${id}`} status={status} poll={poll} />}
      {quote && <StatusQuote key={`quote ${id}`} quote={quote} />}
      {card && isAlone && <StatusLinkCard card={card} />}
      {variant === 'page' && <StatusMeta status={status} />}
      <StatusActionBar status={status} onReply={onReply} onDeleted={onDeleted} />
    </>
  );
}
