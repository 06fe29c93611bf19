/** Browsers know a picked file by a "blob:" or "data:" address, and keep a large one outside the memory themselves. */
export async function openFile(uri: string) {
  const body = await (await fetch(uri)).blob();
  return {
    size: body.size,
    put: async (address: string, headers: Record<string, string>, signal: AbortSignal): Promise<number> =>
      (await fetch(address, { method: 'PUT', headers, body, signal })).status,
  };
}
