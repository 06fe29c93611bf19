import { copyText } from './clipboard';

/** Most browsers on a desk have no share sheet: there the link goes to the clipboard. */
export async function openShareSheet(title: string, message: string, url: string): Promise<'shared' | 'copied'> {
  if (!navigator.share) {
    await copyText(url);
    return 'copied';
  }
  await navigator.share({ title, text: message }).catch((error: Error) => {
    if (error.name !== 'AbortError') throw error; // people may turn back
  });
  return 'shared';
}
