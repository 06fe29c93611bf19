import { isAvailableAsync, shareAsync } from 'expo-sharing';

/** Whether there is a share sheet that takes pictures. */
export const canSharePictures = isAvailableAsync;

export const sharePicture = (uri: string, title: string): Promise<void> =>
  shareAsync(uri, { mimeType: 'image/png', dialogTitle: title });
