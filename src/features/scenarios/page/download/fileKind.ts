/**
 * The first kind that knows the extension, or a part of the media type, is the file's. Spreadsheets come before
 * documents: the media types of office files all contain "document".
 */
const FILE_KINDS = [
  { kind: 'archive', extensions: 'zip rar 7z tar gz bz2', types: ['archive', 'zip'] },
  { kind: 'pdf', extensions: 'pdf', types: ['pdf'] },
  { kind: 'spreadsheet', extensions: 'xls xlsx csv ods', types: ['excel', 'spreadsheet'] },
  { kind: 'document', extensions: 'doc docx odt rtf', types: ['word', 'document'] },
  { kind: 'image', extensions: 'jpg jpeg png gif webp svg bmp', types: ['image'] },
  { kind: 'audio', extensions: 'mp3 wav ogg flac aac m4a', types: ['audio'] },
  { kind: 'video', extensions: 'mp4 avi mkv mov wmv webm', types: ['video'] },
  { kind: 'text', extensions: 'txt md json xml html css js ts', types: ['text'] },
] as const;

type FileKind = (typeof FILE_KINDS)[number]['kind'] | 'other';

export function fileKind(name: string, type: string): FileKind {
  const extension = name.slice(name.lastIndexOf('.') + 1).toLowerCase();
  const mediaType = type.toLowerCase();
  const known = FILE_KINDS.find(
    ({ extensions, types }) =>
      extensions.split(' ').includes(extension) || types.some((part) => mediaType.includes(part)),
  );
  return known?.kind ?? 'other';
}
