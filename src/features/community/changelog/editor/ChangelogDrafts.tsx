import Plus from 'lucide-react-native/icons/plus';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { Changelog } from '@/contract/changelog';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { Text } from '@/ui/Text';
import { useChangelogDrafts } from '../queries';
import { ChangelogDraftForm } from './ChangelogDraftForm';
import { DraftCard } from './DraftCard';
import { useOpenEditor } from './useOpenEditor';

/** The updates that moderators are writing. One at a time is open, in the place of its card. */
export function ChangelogDrafts() {
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  const drafts = useChangelogDrafts().data?.data ?? [];
  const { editor, open, markChanged, keepAs, close, closePublished } = useOpenEditor();

  // A new draft has no card yet, and one that somebody else has published or deleted none any more: its text stays.
  const isPlaced = drafts.some(({ id }) => id === editor?.draft?.id);
  const places: (Changelog | undefined)[] = editor && !isPlaced ? [editor.draft, ...drafts] : drafts;
  return (
    <View className="gap-3">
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
      {places.map((draft) =>
        editor && draft?.id === editor.draft?.id ? (
          <ChangelogDraftForm
            key={editor.key}
            draft={editor.draft}
            onChange={() => markChanged(editor.key)}
            onSaved={keepAs}
            onClose={close}
            onPublished={closePublished}
          />
        ) : (
          draft && <DraftCard key={draft.id} draft={draft} onEdit={() => open(draft)} onPublished={closePublished} />
        ),
      )}
    </View>
  );
}
