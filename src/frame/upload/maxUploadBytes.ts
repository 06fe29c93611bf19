/** The largest document that people may upload: 50 MB. */
export const MAX_UPLOAD_BYTES = 50 * 1024 * 1024;
