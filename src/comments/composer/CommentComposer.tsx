import { useStoredTextDraft } from '@/richtext/editor/useStoredTextDraft';
import type { CommentComposerProps } from './CommentComposerProps';
import { ComposerBody } from './ComposerBody';

export function CommentComposer(props: CommentComposerProps) {
  const { data, isPending } = useStoredTextDraft(props.draftKey);
  if (isPending) return null;
  return <ComposerBody key={props.draftKey} {...props} storedDraft={data ?? null} />;
}
