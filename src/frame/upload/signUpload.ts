import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import type { FileAssumeOutput } from '@/contract/file';

const CONTENT_HASH = 'UNSIGNED-PAYLOAD';

interface SignedContent {
  mimeType: string;
  contentDisposition?: string;
}

/** The headers that a PUT to the object store needs: AWS Signature Version 4, with the content left unsigned. */
export function signUpload(credentials: FileAssumeOutput, path: string, content: SignedContent, now: Date) {
  const { AccessKeyId, SecretAccessKey, SessionToken, Endpoint, Region } = credentials;
  const date = now.toISOString().replace(/[-:]|\.\d+/g, '');
  const dateStamp = date.slice(0, 8);
  const { mimeType, contentDisposition } = content;

  // In the order of their names, as the signature wants them.
  const headers = {
    ...(contentDisposition && { 'content-disposition': contentDisposition }),
    'content-type': mimeType,
    host: Endpoint.replace(/^https?:\/\//, ''),
    'x-amz-content-sha256': CONTENT_HASH,
    'x-amz-date': date,
    'x-amz-security-token': SessionToken,
  };
  const signedHeaders = Object.keys(headers).join(';');
  const lines = Object.entries(headers).map(([name, value]) => `${name}:${value}`);
  const request = ['PUT', path, '', ...lines, '', signedHeaders, CONTENT_HASH].join('\n');

  const scope = `${dateStamp}/${Region}/s3/aws4_request`;
  const text = ['AWS4-HMAC-SHA256', date, scope, bytesToHex(sha256(utf8ToBytes(request)))].join('\n');
  const secret = utf8ToBytes(`AWS4${SecretAccessKey}`);
  const signature = [dateStamp, Region, 's3', 'aws4_request', text].reduce(
    (key, part) => hmac(sha256, key, utf8ToBytes(part)),
    secret,
  );

  const { host: _, ...sent } = headers; // the system sends that one itself
  const proof = [
    `Credential=${AccessKeyId}/${scope}`,
    `SignedHeaders=${signedHeaders}`,
    `Signature=${bytesToHex(signature)}`,
  ];
  return { ...sent, authorization: `AWS4-HMAC-SHA256 ${proof.join(', ')}` };
}

/** Stricter than `encodeURIComponent`, which leaves five signs alone that the signature wants encoded. */
export const encodePath = (path: string) => path.split('/').map(encodePiece).join('/');

const encodePiece = (piece: string) =>
  encodeURIComponent(piece).replace(/[!'()*]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`);
