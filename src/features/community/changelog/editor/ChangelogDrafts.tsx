import Plus from 'lucide-react-native/icons/plus';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View, type LayoutChangeEvent } from 'react-native';
import type { Changelog } from '@/contract/changelog';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { LoadError } from '@/ui/screen/LoadError';
import { Text } from '@/ui/Text';
import { useChangelogDrafts } from '../queries';
import { ChangelogDraftForm } from './ChangelogDraftForm';
import { DraftCard } from './DraftCard';
import { useOpenEditor } from './useOpenEditor';

/** The updates that moderators are writing. One at a time is open, in the place of its card. */
export function ChangelogDrafts({ scrollTo }: { scrollTo: (offset: number) => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  const { data, error } = useChangelogDrafts();
  const drafts = data?.data ?? [];
  const { editor, open, markChanged, keepAs, close, closePublished } = useOpenEditor();
  const { noteTop, noteEditorTop } = useReturnToEditor(!!editor, scrollTo);

  // A new draft has no card yet, and one that somebody else has published or deleted none any more: its text stays, and
  // where it was, so that nobody presses the buttons of another one.
  const isPlaced = drafts.some(({ id }) => id === editor?.draft?.id);
  const place = drafts.filter(({ createdAt }) => editor?.draft && createdAt > editor.draft.createdAt).length;
  const places: (Changelog | undefined)[] =
    editor && !isPlaced ? [...drafts.slice(0, place), editor.draft, ...drafts.slice(place)] : drafts;
  return (
    <View className="gap-3" onLayout={noteTop}>
      <View className="min-h-9 flex-row items-center justify-between gap-2">
        <Text size="sm" weight="medium" className="shrink text-muted-foreground">
          {t('changelog_drafts')}
        </Text>
        {(!editor || editor.draft) && (
          <Button variant="outline" size="sm" className="gap-1.5" onPress={() => open()}>
            <Plus size={14} color={colors.foreground} />
            <Text>{t('changelog_form_new')}</Text>
          </Button>
        )}
      </View>
      {!data && error && <LoadError inline error={error} />}
      {places.map((draft) =>
        editor && draft?.id === editor.draft?.id ? (
          <View key={editor.key} onLayout={noteEditorTop}>
            <ChangelogDraftForm
              draft={editor.draft}
              onChange={() => markChanged(editor.key)}
              onSaved={keepAs}
              onClose={close}
              onPublished={closePublished}
            />
          </View>
        ) : (
          draft && <DraftCard key={draft.id} draft={draft} onEdit={() => open(draft)} onPublished={closePublished} />
        ),
      )}
    </View>
  );
}

/** The editor is many screens long, its buttons at the end. When it closes, people see what stands in its place. */
function useReturnToEditor(isOpen: boolean, scrollTo: (offset: number) => void) {
  const tops = useRef({ drafts: 0, editor: 0 });
  const goBack = useEffectEvent(() => scrollTo(tops.current.drafts + tops.current.editor));
  useEffect(() => (isOpen ? () => goBack() : undefined), [isOpen]);
  const note = (part: 'drafts' | 'editor') => (event: LayoutChangeEvent) => {
    tops.current[part] = event.nativeEvent.layout.y;
  };
  return { noteTop: note('drafts'), noteEditorTop: note('editor') };
}
