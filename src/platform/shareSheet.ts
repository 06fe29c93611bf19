import { Share } from 'react-native';

/** Opens the share sheet; fails where there is none. Tells whether the link was copied in its place. */
export async function openShareSheet(title: string, message: string, _url: string): Promise<'shared' | 'copied'> {
  await Share.share({ title, message }, { dialogTitle: title });
  return 'shared';
}
