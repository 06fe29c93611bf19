import { randomBytes } from 'node:crypto';
import type { FileAssumeOutput } from '@/contract/file';
import { PICTURE_FOLDER, SAMPLE_FILE_FOLDER } from '../data/pictureUrl';
import { drawPicture } from './drawPicture';
import { makeSampleFile } from './makeSampleFile';
import { paintThumbnail } from './paintThumbnail';
import { resizePicture } from './resizePicture';
import { readSignature, signatureProblem } from './signature';

const BUCKET = 'orvanel-files';
const REGION = 'local';
const LENT_FOR = 60 * 60_000;

/** Every public file lies below it. */
export const FILE_PATH = '/files/';
/** Where files are put. */
export const BUCKET_PATH = `/${BUCKET}/`;

interface StoredFile {
  content: ArrayBuffer;
  headers: Record<string, string>;
}

/** Takes signed uploads and serves them to everybody, as the real service's object store does. */
export class ObjectStore {
  private readonly files = new Map<string, StoredFile>();
  private readonly lent = new Map<string, FileAssumeOutput>();

  constructor(private readonly origin: string) {}

  lend(userId: string): FileAssumeOutput {
    const credentials: FileAssumeOutput = {
      AccessKeyId: randomBytes(10).toString('hex'),
      SecretAccessKey: randomBytes(20).toString('hex'),
      SessionToken: randomBytes(32).toString('base64'),
      Expiration: new Date(Date.now() + LENT_FOR).toISOString(),
      Endpoint: this.origin,
      Domain: new URL(this.origin).host,
      Path: `files/user/${userId}`,
      Secure: false,
      Bucket: BUCKET,
      Region: REGION,
    };
    this.lent.set(credentials.AccessKeyId, credentials);
    return credentials;
  }

  async put(request: Request): Promise<Response> {
    const key = decodeURIComponent(new URL(request.url).pathname.slice(BUCKET_PATH.length));
    const problem = this.refusal(request, key);
    if (problem) return new Response(problem, { status: 403 });

    const disposition = request.headers.get('content-disposition');
    this.files.set(key, {
      content: await request.arrayBuffer(),
      headers: {
        'content-type': request.headers.get('content-type') ?? 'application/octet-stream',
        ...(disposition && { 'content-disposition': disposition }),
      },
    });
    return new Response(null, { status: 200 });
  }

  async get(url: URL): Promise<Response> {
    if (url.pathname.startsWith(`/${SAMPLE_FILE_FOLDER}/`)) {
      const { content, type } = makeSampleFile(url.pathname);
      return fileResponse(content, { 'content-type': type, 'content-disposition': 'attachment' });
    }
    const thumbnail = url.searchParams.get('fit') === 'cover' && (await paintThumbnail(url));
    if (thumbnail) return fileResponse(thumbnail, { 'content-type': 'image/png' });
    const picture = url.pathname.startsWith(`/${PICTURE_FOLDER}/`) && drawPicture(url);
    if (picture) return fileResponse(picture, { 'content-type': 'image/svg+xml' });
    const file = this.files.get(decodeURIComponent(url.pathname.slice(1)));
    if (!file) return new Response('There is no such file.', { status: 404 });
    const content = await resizePicture(file.content, file.headers['content-type']!, url.searchParams);
    return fileResponse(content, file.headers);
  }

  private refusal(request: Request, key: string): string | null {
    const signature = readSignature(request);
    if (!signature) return 'The upload is not signed.';
    const credentials = this.lent.get(signature.accessKeyId);
    if (!credentials || request.headers.get('x-amz-security-token') !== credentials.SessionToken) {
      return 'These credentials are unknown.';
    }
    if (new Date(credentials.Expiration) < new Date()) return 'These credentials have expired.';
    if (!key.startsWith(`${credentials.Path}/`)) return 'These credentials are for another folder.';
    return signatureProblem(request, signature, credentials.SecretAccessKey);
  }
}

function fileResponse(content: string | ArrayBuffer, headers: Record<string, string>) {
  return new Response(content, {
    headers: {
      ...headers,
      // Cards are drawn from pictures, which a browser allows only with this.
      'access-control-allow-origin': '*',
      'cache-control': 'public, max-age=31536000, immutable',
      // Files lie on the app's own origin here; what somebody uploaded must not run as part of the app.
      'content-security-policy': "sandbox; default-src 'none'; style-src 'unsafe-inline'",
      'x-content-type-options': 'nosniff',
    },
  });
}
