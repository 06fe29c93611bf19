/** The header by which a browser saves the file, under a name in any script, instead of showing it. */
export const attachmentDisposition = (name: string) => `attachment; filename*=UTF-8''${encodeURIComponent(name)}`;
