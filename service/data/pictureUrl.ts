export const PICTURE_SIZES = {
  avatar: [400, 400],
  cover: [600, 800],
  banner: [1200, 400],
  wide: [1200, 600],
  square: [800, 800],
  pendant: [400, 400],
} as const;

export type PictureKind = keyof typeof PICTURE_SIZES;

/** The folder of the file host that holds drawn pictures; uploads lie beside it. */
export const PICTURE_FOLDER = 'files/sample';

export function pictureUrl(origin: string, kind: PictureKind, name: string) {
  return `${origin}/${PICTURE_FOLDER}/${kind}/${encodeURIComponent(name)}.svg`;
}

/** Files to download, made up from their names as well. */
export const SAMPLE_FILE_FOLDER = `${PICTURE_FOLDER}/file`;

export function sampleFileUrl(origin: string, name: string) {
  return `${origin}/${SAMPLE_FILE_FOLDER}/${name.split('/').map(encodeURIComponent).join('/')}`;
}
