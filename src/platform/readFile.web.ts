/** The whole content of a picked file, which a browser knows by a "blob:" or "data:" address. */
export async function readFile(uri: string): Promise<Uint8Array<ArrayBuffer>> {
  const response = await fetch(uri);
  return new Uint8Array(await response.arrayBuffer());
}
