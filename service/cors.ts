const HEADERS = [
  'accept-language',
  'authorization',
  'content-disposition',
  'content-type',
  'x-amz-content-sha256',
  'x-amz-date',
  'x-amz-security-token',
  'x-trpc-source',
];

const LOOPBACK = /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

/** Lets pages of other ports on this machine use the service, with cookies. */
export function corsHeaders(request: Request): Record<string, string> {
  const origin = request.headers.get('origin');
  if (!origin || !LOOPBACK.test(origin)) return {};
  return {
    'access-control-allow-origin': origin,
    'access-control-allow-credentials': 'true',
    'access-control-allow-headers': HEADERS.join(', '),
    'access-control-allow-methods': 'GET, POST, PUT',
    'access-control-max-age': '600',
    vary: 'origin',
  };
}
