import { useQuery } from '@tanstack/react-query';
import { inDraft } from '@/frame/write/inDraft';
import { readTextDraft } from './textDrafts';

/** Reads a draft once for each opening of its editor. Editors wait until it is no longer pending. */
export function useStoredTextDraft(key: string) {
  return useQuery({
    queryKey: ['text-draft', key],
    queryFn: () => inDraft(key, readTextDraft),
    staleTime: 'static',
    gcTime: 0,
    // A file that can't be read now won't be readable in a second either.
    retry: false,
  });
}
