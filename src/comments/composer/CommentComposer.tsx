import { useStoredTextDraft } from '@/richtext/editor/useStoredTextDraft';
import { Spinner } from '@/ui/Spinner';
import type { CommentComposerProps } from './CommentComposerProps';
import { ComposerBody } from './ComposerBody';

export function CommentComposer(props: CommentComposerProps) {
  const { data, isPending } = useStoredTextDraft(props.draftKey);
  // On a slow line this takes a while for whoever has just sent a comment and comes back.
  if (isPending) return <Spinner className="py-4" />;
  return <ComposerBody key={props.draftKey} {...props} storedDraft={data ?? null} />;
}
