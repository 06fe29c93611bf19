import { createHash, createHmac, timingSafeEqual } from 'node:crypto';

const AUTHORIZATION =
  /^AWS4-HMAC-SHA256 Credential=([^/,]+)\/(\d{8})\/([^/,]+)\/s3\/aws4_request, ?SignedHeaders=([^,]+), ?Signature=([0-9a-f]{64})$/;

const MUST_BE_SIGNED = ['content-type', 'host', 'x-amz-content-sha256', 'x-amz-date', 'x-amz-security-token'];
const MAX_AGE = 15 * 60_000;

interface Signature {
  accessKeyId: string;
  dateStamp: string;
  region: string;
  signedHeaders: string[];
  value: string;
}

/** What the request claims to be signed with (AWS Signature Version 4); null when it isn't signed so. */
export function readSignature(request: Request): Signature | null {
  const [, accessKeyId, dateStamp, region, headers, value] =
    AUTHORIZATION.exec(request.headers.get('authorization') ?? '') ?? [];
  if (!accessKeyId || !dateStamp || !region || !headers || !value) return null;
  return { accessKeyId, dateStamp, region, signedHeaders: headers.split(';'), value };
}

/** Why the signature doesn't hold, or null when it does. */
export function signatureProblem(request: Request, signature: Signature, secret: string): string | null {
  const { dateStamp, region, signedHeaders, value } = signature;
  const unsigned = MUST_BE_SIGNED.find((name) => !signedHeaders.includes(name));
  if (unsigned) return `The header ${unsigned} must be signed.`;

  const date = request.headers.get('x-amz-date') ?? '';
  const signedAt = Date.parse(
    date.replace(/^(\d{4})(\d\d)(\d\d)T(\d\d)(\d\d)(\d\d)Z$/, '$1-$2-$3T$4:$5:$6Z'),
  );
  if (!date.startsWith(dateStamp) || !(Math.abs(Date.now() - signedAt) < MAX_AGE)) {
    return 'The signature is too old.';
  }

  const canonicalRequest = [
    request.method,
    canonicalPath(new URL(request.url).pathname),
    '',
    ...signedHeaders.map((name) => `${name}:${request.headers.get(name) ?? ''}`),
    '',
    signedHeaders.join(';'),
    request.headers.get('x-amz-content-sha256'),
  ].join('\n');
  const scope = `${dateStamp}/${region}/s3/aws4_request`;
  const text = [
    'AWS4-HMAC-SHA256',
    date,
    scope,
    createHash('sha256').update(canonicalRequest).digest('hex'),
  ].join('\n');
  const key = [dateStamp, region, 's3', 'aws4_request'].reduce<string | Buffer>(hmac, `AWS4${secret}`);
  return timingSafeEqual(hmac(key, text), Buffer.from(value, 'hex')) ? null : 'The signature does not match.';
}

const hmac = (key: string | Buffer, text: string) => createHmac('sha256', key).update(text).digest();

/** Encoded afresh, so that a client which encodes a key differently from the store is refused here too. */
function canonicalPath(pathname: string) {
  return pathname
    .split('/')
    .map((piece) => encodePiece(decodeURIComponent(piece)))
    .join('/');
}

const encodePiece = (piece: string) =>
  encodeURIComponent(piece).replace(
    /[!'()*]/g,
    (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`,
  );
