import { Share } from 'react-native';

/** Opens the share sheet for a page of the web site. Fails where there is none. */
export async function shareLink(title: string, url: string): Promise<void> {
  await Share.share({ title, message: `${title} - Orvanel\n${url}` });
}
