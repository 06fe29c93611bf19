/*
 * Runs the platform helpers for files, pictures, links and haptics from buttons and shows what
 * they return. Each button goes through one helper, which prints the result as JSON or hands a
 * failure to showError.
 */
import { useState } from 'react';
import { Image } from 'react-native';
import { copyText } from '@/platform/clipboard';
import { documentFiles } from '@/platform/documentFiles';
import { hapticLight, hapticSelection, hapticSuccess } from '@/platform/haptics';
import { openExternal } from '@/platform/openExternal';
import { pickDocuments } from '@/platform/pickDocuments';
import { pickImage } from '@/platform/pickImage';
import { Button } from '@/ui/Button';
import { showError } from '@/ui/overlay/showError';
import { shareLink } from '@/ui/shareLink';
import { Text } from '@/ui/Text';
import { Page, Sample } from '../Page';

const PAGE = 'https://www.orvanel.example/en/scenario/lighthouse';

/** What the phone and the browser do in different ways, to be tried on both. */
export default function DevicePage() {
  const [result, setResult] = useState('');
  const [picture, setPicture] = useState<string>();
  // JSON.stringify gives undefined for undefined, so a call without a result prints Done, while
  // null prints as null and text keeps its quotes. After a failure the previous result stays on
  // screen. Since run must return a promise, the haptics and openExternal are wrapped in async
  // functions, which also turn a thrown error into a rejection.
  const action = (title: string, run: () => Promise<unknown>) => (
    <Button variant="outline" onPress={() => run().then((value) => setResult(JSON.stringify(value) ?? 'Done'), showError)}>
      {title}
    </Button>
  );
  // Passing no aspect leaves the choice of crop to pickImage; [3, 4] asks for 3:4.
  const pick = async (aspect?: [number, number]) => {
    const file = await pickImage({ aspect });
    // Prefers the address that prepare returns and falls back to the file's own uri. If no file
    // comes back, both sides are undefined and the picture shown before is cleared.
    setPicture((await file?.prepare?.()) ?? file?.uri);
    return file && { name: file.name, mimeType: file.mimeType };
  };

  return (
    <Page>
      <Sample title="A text file that outlives a restart" row>
        {action('Write', () => documentFiles.write('gallery.json', `Written at ${new Date().toISOString()}`))}
        {action('Read', () => documentFiles.read('gallery.json'))}
        {action('List', documentFiles.list)}
        {action('Remove', () => documentFiles.remove('gallery.json'))}
      </Sample>
      <Sample title="Pictures and documents" row>
        {action('Pick a picture', () => pick())}
        {action('Cut to 3:4', () => pick([3, 4]))}
        {action('Pick documents', pickDocuments)}
      </Sample>
      <Sample title="Links" row>
        {action('Share', () => shareLink('The Lighthouse', PAGE))}
        {action('Copy', () => copyText(PAGE))}
        {action('Open', async () => openExternal(PAGE))}
      </Sample>
      <Sample title="Haptics" row>
        {action('Light', async () => hapticLight())}
        {action('Selection', async () => hapticSelection())}
        {action('Success', async () => hapticSuccess())}
      </Sample>
      <Text size="sm">{result}</Text>
      {picture && <Image source={{ uri: picture }} alt="Picked" resizeMode="contain" className="h-60 w-60 bg-muted" />}
    </Page>
  );
}
