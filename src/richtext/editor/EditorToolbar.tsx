import ImagePlus from 'lucide-react-native/icons/image-plus';
import { memo, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, ScrollView, View } from 'react-native';
import { keepKeyboard } from '@/platform/keepKeyboard';
import { useTheme } from '@/theme/ThemeContext';
import { ToolButton } from './ToolButton';
import { EDITOR_NAMESPACE } from './editorTexts';
import { editorTools } from './editorTools';
import type { EditorInput } from './useEditorInput';
import type { ImageInsert } from './useImageInsert';

interface EditorToolbarProps {
  editor: EditorInput;
  image: ImageInsert;
}

export function EditorToolbar({ editor, image }: EditorToolbarProps) {
  const { colors } = useTheme();
  const { t } = useTranslation(EDITOR_NAMESPACE);
  const { insert, isUploading } = image;
  return (
    <View {...keepKeyboard}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="always">
        <ToolButton label={t(isUploading ? 'uploading' : 'insert_image')} disabled={isUploading} onPress={insert}>
          {isUploading ? (
            <ActivityIndicator size="small" color={colors.primary} />
          ) : (
            <ImagePlus size={20} color={colors.ink500} />
          )}
        </ToolButton>
        <EditTools apply={editor.apply} disabled={isUploading} />
      </ScrollView>
    </View>
  );
}

/** On its own, because it has nothing to do with what is typed. */
const EditTools = memo(function EditTools({ apply, disabled }: { apply: EditorInput['apply']; disabled: boolean }) {
  const { colors } = useTheme();
  const { t } = useTranslation(EDITOR_NAMESPACE);
  const tools = useMemo(() => editorTools(t), [t]);
  return tools.map(({ key, Icon, edit }) => (
    <ToolButton key={key} label={t(key)} disabled={disabled} onPress={() => apply(edit)}>
      <Icon size={20} color={colors.ink500} />
    </ToolButton>
  ));
});
