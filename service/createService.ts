import { createServer, type IncomingMessage, type Server } from 'node:http';
import { TRPCError } from '@trpc/server';
import { getHTTPStatusCodeFromError } from '@trpc/server/http';
import { toNodeHandler } from 'better-auth/node';
import { API_PATH, handleApi } from './apiHandler';
import { AUTH_PATH } from './auth/createAuth';
import { PROVIDER_PATH, providerPage } from './auth/providers';
import { control, CONTROL_PATH } from './control';
import { corsHeaders } from './cors';
import { passOn, passOnSocket } from './devServer';
import { PHONE_PATH, phonePage } from './phonePage';
import type { Settings } from './settings';
import { freshState } from './state';
import { BUCKET_PATH, FILE_PATH } from './storage/ObjectStore';
import { serveWebApp } from './webApp';

/** The whole service behind one address: sign-in, API, files, test controls and the built app. */
export async function createService(settings: Settings): Promise<Server> {
  let state = await freshState(settings);
  const reset = async () => {
    state = await freshState(settings);
  };

  async function answer(request: Request, url: URL): Promise<Response> {
    const { pathname } = url;
    if (pathname.startsWith(API_PATH)) return handleApi(request, state);
    if (pathname.startsWith(AUTH_PATH)) {
      await state.rules.obey(`auth${pathname.slice(AUTH_PATH.length)}`);
      return state.auth.handler(request);
    }
    if (pathname.startsWith(BUCKET_PATH) && request.method === 'PUT') {
      await state.rules.obey('storage');
      return state.store.put(request);
    }
    if (pathname.startsWith(FILE_PATH)) return state.store.get(url);
    if (pathname.startsWith(PROVIDER_PATH)) return providerPage(url);
    if (pathname.startsWith(CONTROL_PATH)) return control(request, state, reset);
    if (pathname === PHONE_PATH) return phonePage();
    return serveWebApp(
      url,
      request.headers.get('accept-encoding')?.includes('gzip') ?? false,
      settings.webRoot,
    );
  }

  const handler = toNodeHandler(async (request: Request) => {
    const preflight = request.method === 'OPTIONS' && new Response(null, { status: 204 });
    const url = new URL(request.url);
    const isCall = !preflight && url.pathname.startsWith('/api/');
    // All calls take the same time, so that they arrive in their order.
    if (isCall) await travel(settings.lagMs, 0.5);
    const response = preflight || (await answer(request, url).catch(errorResponse));
    if (isCall) await travel(settings.lagMs, Math.random());
    // Some answers come with headers that can't be changed.
    const headers = new Headers(response.headers);
    for (const [name, value] of Object.entries(corsHeaders(request))) headers.set(name, value);
    return new Response(response.body, { status: response.status, headers });
  });

  const server = createServer((incoming, outgoing) => {
    const { devServerPort } = settings;
    if (devServerPort && !isOurs(incoming)) passOn(devServerPort, incoming, outgoing);
    else void handler(incoming, outgoing);
  });
  // Callers end their idle connections. If this side did, a request on its way on a busy machine would meet a closed one.
  server.keepAliveTimeout = 0;
  server.on('upgrade', (incoming, socket, head) => {
    if (settings.devServerPort) passOnSocket(settings.devServerPort, incoming, socket, head);
    else socket.destroy();
  });
  return server;
}

const travel = (lagMs = 0, share: number) => lagMs && new Promise((resolve) => setTimeout(resolve, lagMs * share));

const OUR_PATHS = [API_PATH, AUTH_PATH, BUCKET_PATH, FILE_PATH, PROVIDER_PATH, CONTROL_PATH, PHONE_PATH];

const isOurs = ({ url = '/' }: IncomingMessage) => OUR_PATHS.some((path) => url.startsWith(path));

/** In the form in which the authentication client reads a failure. */
function errorResponse(error: unknown) {
  if (error instanceof TRPCError) {
    return Response.json(
      { code: error.code, message: error.message },
      { status: getHTTPStatusCodeFromError(error) },
    );
  }
  if (error instanceof URIError) {
    return Response.json({ message: 'This address is malformed.' }, { status: 400 });
  }
  console.error(error);
  return Response.json({ message: 'Something went wrong on our side.' }, { status: 500 });
}
