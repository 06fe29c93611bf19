import FileText from 'lucide-react-native/icons/file-text';
import Upload from 'lucide-react-native/icons/upload';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { PLAY_LIMITS } from '@/contract/limitRules';
import type { PlayDetail } from '@/contract/play';
import { useLanguageStore } from '@/i18n/languageStore';
import { openWithSystem } from '@/platform/openWithSystem';
import { useTheme } from '@/theme/ThemeContext';
import { useUploadGuard } from '@/ui/fields/unsaved/useUploadGuard';
import { formatFileSize } from '@/ui/format/formatFileSize';
import { showError } from '@/ui/overlay/showError';
import { SectionCard } from '@/ui/SectionCard';
import { SmallButton } from '@/ui/SmallButton';
import { Text } from '@/ui/Text';
import { DeleteButton } from './DeleteButton';
import { useLogFiles } from './useLogFiles';

type LogFile = PlayDetail['logFiles'][number];

/** The written record of a play, as files. */
export function LogsSection({ play }: { play: PlayDetail }) {
  const { t } = useTranslation('people');
  const { pickAndAdd, isUploading, remove, removed } = useLogFiles(play);
  useUploadGuard();
  const { logFiles, viewer } = play;
  if (logFiles.length === 0 && !viewer.canEdit) return null;
  return (
    <SectionCard
      title={t('play.logs')}
      extra={logFiles.length || undefined}
      action={
        viewer.canEdit && (
          <SmallButton
            icon={Upload}
            label={t(isUploading ? 'play.log_uploading' : 'play.upload_log')}
            disabled={isUploading || logFiles.length >= PLAY_LIMITS.logFiles}
            onPress={pickAndAdd}
          />
        )
      }
    >
      {logFiles.length === 0 && (
        <Text size="sm" className="text-muted-foreground">
          {t('play.logs_empty')}
        </Text>
      )}
      {logFiles.map((file) => (
        <LogRow
          key={file.url}
          file={file}
          isGoing={file.url === removed}
          onRemove={viewer.canEdit ? () => remove(file.url) : undefined}
        />
      ))}
      <Text variant="caption">{t('play.logs_hint')}</Text>
    </SectionCard>
  );
}

interface LogRowProps {
  file: LogFile;
  isGoing: boolean;
  onRemove?: () => void;
}

function LogRow({ file, isGoing, onRemove }: LogRowProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const language = useLanguageStore((state) => state.language);
  return (
    <View className="flex-row items-center gap-2.5 rounded-xl border border-border px-3 py-2">
      <FileText size={20} color={colors.mutedForeground} />
      <Pressable
        role="link"
        onPress={() => openWithSystem(file.url, showError)}
        className="min-h-11 min-w-0 flex-1 justify-center"
      >
        <Text size="sm" weight="medium" numberOfLines={1}>
          {file.name}
        </Text>
        <Text variant="caption">{formatFileSize(language, file.size)}</Text>
      </Pressable>
      {onRemove && <DeleteButton question={t('play.remove_log_confirm')} isPending={isGoing} onConfirm={onRemove} />}
    </View>
  );
}
