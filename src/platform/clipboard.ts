import { setStringAsync } from 'expo-clipboard';

/** Fails where the text didn't get to the clipboard, so that nobody is told it did. */
export async function copyText(text: string): Promise<void> {
  if (!(await setStringAsync(text))) throw new Error('The clipboard took nothing.');
}
