export const PLAY_LOG_EXTENSIONS = [
  'txt',
  'log',
  'md',
  'json',
  'csv',
  'doc',
  'docx',
  'odt',
  'rtf',
  'pdf',
  'zip',
  '7z',
  'rar',
] as const;

export function isPlayLogFileName(name: string): boolean {
  const extension = fileExtension(name);
  return PLAY_LOG_EXTENSIONS.some((accepted) => accepted === extension);
}

/** In lower case, without its dot; null when the name has no dot. */
export function fileExtension(name: string): string | null {
  const dot = name.lastIndexOf('.');
  return dot < 0 ? null : name.slice(dot + 1).toLowerCase();
}
