import File from 'lucide-react-native/icons/file';
import FileArchive from 'lucide-react-native/icons/file-archive';
import FileCode from 'lucide-react-native/icons/file-code';
import FileImage from 'lucide-react-native/icons/file-image';
import FileMusic from 'lucide-react-native/icons/file-music';
import FileSpreadsheet from 'lucide-react-native/icons/file-spreadsheet';
import FileText from 'lucide-react-native/icons/file-text';
import FileType from 'lucide-react-native/icons/file-type';
import FileVideo from 'lucide-react-native/icons/file-video-camera';
import { useTheme } from '@/theme/ThemeContext';
import { fileKind } from './fileKind';

const ICONS = {
  archive: FileArchive,
  pdf: FileText,
  spreadsheet: FileSpreadsheet,
  document: FileType,
  image: FileImage,
  audio: FileMusic,
  video: FileVideo,
  text: FileCode,
  other: File,
};

export function FileKindIcon({ name, type }: { name: string; type: string }) {
  const { colors } = useTheme();
  const Icon = ICONS[fileKind(name, type)];
  return <Icon size={34} strokeWidth={1.5} color={colors.ink500} />;
}
