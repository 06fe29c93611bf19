/** A browser has no photo library: pictures go where downloads go, and nobody need be asked. */
export const mayAddPhotos = async () => true;

export async function addPhoto(uri: string, name: string): Promise<void> {
  const link = document.createElement('a');
  link.href = uri;
  link.download = name;
  link.click();
}
