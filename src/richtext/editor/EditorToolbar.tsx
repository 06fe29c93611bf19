import ImagePlus from 'lucide-react-native/icons/image-plus';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, View } from 'react-native';
import { keepKeyboard } from '@/platform/keepKeyboard';
import { useTheme } from '@/theme/ThemeContext';
import { SideScroll } from '@/ui/lists/SideScroll';
import { TOOL_SIZE, ToolButton } from './ToolButton';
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
  const [gap, setGap] = useState(0);
  return (
    <View {...keepKeyboard}>
      <SideScroll
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        onLayout={({ nativeEvent }) => setGap(gapWithin(nativeEvent.layout.width))}
        contentContainerStyle={{ gap }}
      >
        <ToolButton label={t(isUploading ? 'uploading' : 'insert_image')} disabled={isUploading} onPress={insert}>
          {isUploading ? (
            <ActivityIndicator size="small" color={colors.foreground} />
          ) : (
            <ImagePlus size={20} color={colors.ink500} />
          )}
        </ToolButton>
        <EditTools apply={editor.apply} disabled={isUploading} />
      </SideScroll>
    </View>
  );
}

/** Cuts the last tool in half, which tells that more of them lie beyond the end. */
function gapWithin(width: number) {
  const whole = Math.max(1, Math.floor(width / TOOL_SIZE - 0.5));
  return Math.max(0, (width - (whole + 0.5) * TOOL_SIZE) / whole);
}

/** On its own, because it has nothing to do with what is typed. */
function EditTools({ apply, disabled }: { apply: EditorInput['apply']; disabled: boolean }) {
  const { colors } = useTheme();
  const { t } = useTranslation(EDITOR_NAMESPACE);
  return editorTools(t).map(({ key, Icon, edit }) => (
    <ToolButton key={key} label={t(key)} disabled={disabled} onPress={() => apply(edit)}>
      <Icon size={20} color={colors.ink500} />
    </ToolButton>
  ));
}
