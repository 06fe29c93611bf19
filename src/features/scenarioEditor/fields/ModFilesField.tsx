import FileText from 'lucide-react-native/icons/file-text';
import Upload from 'lucide-react-native/icons/upload';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Pressable, View } from 'react-native';
import type { ModFileInput } from '@/contract/mod';
import { useLanguageStore } from '@/i18n/languageStore';
import { useTheme } from '@/theme/ThemeContext';
import { formatFileSize } from '@/ui/format/formatFileSize';
import { SecondTapGuard } from '@/ui/SecondTapGuard';
import { Text } from '@/ui/Text';
import { useFormValue } from '../state/useScenarioFormState';
import { append } from './listEdits';
import { RemoveButton } from './RemoveButton';
import { MAX_MOD_FILES, useModFilesUpload } from './useModFilesUpload';

/** What players download. */
export function ModFilesField() {
  const [files, setFiles] = useFormValue('modFiles');
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  const upload = useModFilesUpload(files.length, (added) => setFiles(append(...added)));
  const remove = (url: string) => setFiles((list) => list.filter((file) => file.url !== url));
  return (
    <SecondTapGuard moved={files.length} className="gap-2">
      {files.map((file, index) => (
        <FileRow key={index} file={file} onRemove={() => remove(file.url)} />
      ))}
      {files.length < MAX_MOD_FILES && <UploadButton {...upload} />}
      <Text variant="caption">{t('files_limit', { max: MAX_MOD_FILES })}</Text>
    </SecondTapGuard>
  );
}

function FileRow({ file: { name, size }, onRemove }: { file: ModFileInput; onRemove: () => void }) {
  const { colors } = useTheme();
  const language = useLanguageStore((state) => state.language);
  return (
    <View
      className="min-h-11 flex-row items-center gap-2.5 rounded-xl px-3"
      style={{ backgroundColor: colors.tint5 }}
    >
      <FileText size={18} color={colors.textAccent} />
      <Text size="sm" numberOfLines={1} className="flex-1">
        {name}
      </Text>
      {size > 0 && <Text variant="caption">{formatFileSize(language, size)}</Text>}
      <RemoveButton onPress={onRemove} />
    </View>
  );
}

function UploadButton({ pick, isUploading }: ReturnType<typeof useModFilesUpload>) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  return (
    <Pressable
      role="button"
      aria-disabled={isUploading}
      aria-busy={isUploading}
      disabled={isUploading}
      onPress={() => void pick()}
      className="h-11 flex-row items-center justify-center gap-2 rounded-xl border border-dashed active:opacity-70"
      style={{ borderColor: colors.tintBorder }}
    >
      {isUploading ? (
        <ActivityIndicator size="small" color={colors.primary} />
      ) : (
        <Upload size={16} color={colors.textAccent} />
      )}
      <Text size="sm" weight="semibold" className="text-text-accent">
        {t(isUploading ? 'uploading' : 'add_files')}
      </Text>
    </Pressable>
  );
}
