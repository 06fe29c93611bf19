import type { ReactNode } from 'react';
import { REPLY_MAX } from '@/contract/limitRules';
import type { TextDraft } from '@/richtext/editor/textDrafts';
import { useDraftedText } from '@/richtext/editor/useDraftedText';
import { useStoredTextDraft } from '@/richtext/editor/useStoredTextDraft';
import { Input } from '@/ui/fields/Input';
import { Skeleton } from '@/ui/Skeleton';
import { replyDraftKey } from './queries';

interface ReplyBoxProps {
  itemKey: string;
  label: string;
  /** The buttons that send the reply. */
  children: (reply: string) => ReactNode;
}

/** What people are told about a decision. It waits there for whoever looks at the other queue meanwhile. */
export function ReplyBox(props: ReplyBoxProps) {
  const { data, isPending } = useStoredTextDraft(replyDraftKey(props.itemKey));
  if (isPending) return <Skeleton width="100%" height={124} borderRadius={12} />;
  return <Reply {...props} stored={data ?? null} />;
}

function Reply({ itemKey, label, children, stored }: ReplyBoxProps & { stored: TextDraft | null }) {
  const { text, change } = useDraftedText(replyDraftKey(itemKey), '', stored);
  return (
    <>
      <Input label={label} multiline maxLength={REPLY_MAX} value={text} onChangeText={change} />
      {children(text)}
    </>
  );
}
