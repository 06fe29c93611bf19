import { ActivityIndicator } from 'react-native';
import { useStoredTextDraft } from '@/richtext/editor/useStoredTextDraft';
import { useTheme } from '@/theme/ThemeContext';
import type { CommentComposerProps } from './CommentComposerProps';
import { ComposerBody } from './ComposerBody';

export function CommentComposer(props: CommentComposerProps) {
  const { colors } = useTheme();
  const { data, isPending } = useStoredTextDraft(props.draftKey);
  // On a slow line this takes a while for whoever has just sent a comment and comes back.
  if (isPending) return <ActivityIndicator size="small" color={colors.primary} className="py-4" />;
  return <ComposerBody key={props.draftKey} {...props} storedDraft={data ?? null} />;
}
