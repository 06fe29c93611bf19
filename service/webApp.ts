import { readFile } from 'node:fs/promises';
import { extname, join, resolve, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

const BUILT_APP = resolve(__dirname, '../dist/web');

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};
const COMPRESSED = /text|javascript|json|svg|ttf/;

/** The built app. Any path that is no file is a screen of its, and gets the one page. */
export async function serveWebApp(url: URL, acceptsGzip: boolean, root = BUILT_APP): Promise<Response> {
  // Names of built files carry a hash of their content, so they can be kept for ever.
  const isBuilt = /^\/(_expo|assets)\//.test(url.pathname);
  const file = (await read(root, url.pathname)) ?? (isBuilt ? null : await read(root, '/index.html'));
  if (!file) {
    const message = isBuilt ? 'There is no such file.' : 'The app is not built yet. Run: npm run build';
    return new Response(message, { status: 404 });
  }
  const isZipped = acceptsGzip && file.zipped !== null;
  return new Response(isZipped ? file.zipped : file.content, {
    headers: {
      'content-type': file.type,
      'cache-control': isBuilt ? 'public, max-age=31536000, immutable' : 'no-cache',
      vary: 'accept-encoding',
      ...(isZipped && { 'content-encoding': 'gzip' }),
    },
  });
}

interface BuiltFile {
  type: string;
  content: Uint8Array<ArrayBuffer>;
  zipped: Uint8Array<ArrayBuffer> | null;
}

const kept = new Map<string, BuiltFile>();

async function read(root: string, pathname: string): Promise<BuiltFile | null> {
  const path = join(root, decodeURIComponent(pathname));
  if (!path.startsWith(root + sep)) return null;
  const content = await readFile(path).catch(() => null);
  if (!content) return null;
  const known = kept.get(path);
  if (known && content.equals(known.content)) return known;

  const type = TYPES[extname(path).toLowerCase()] ?? 'application/octet-stream';
  const file = { type, content, zipped: COMPRESSED.test(type) ? await promisify(gzip)(content) : null };
  kept.set(path, file);
  return file;
}
