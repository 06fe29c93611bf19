const pictureFile = (content: BlobPart[]) => new File(content, 'picture.png', { type: 'image/png' });

/** Most browsers on a desk have no share sheet, and some have one that takes links only. */
export const canSharePictures = async () => !!navigator.canShare?.({ files: [pictureFile([])] });

export async function sharePicture(uri: string, title: string): Promise<void> {
  const picture = await (await fetch(uri)).blob();
  await navigator.share({ title, files: [pictureFile([picture])] }).catch((error: Error) => {
    if (error.name !== 'AbortError') throw error; // people may turn back
  });
}
