import type { BetterAuthPlugin } from 'better-auth';
import { APIError, createAuthEndpoint } from 'better-auth/api';
import { z } from 'zod';
import { PROVIDER_PATH } from './providers';

/**
 * What the app on a phone needs beyond a browser. The library's own plugin for this writes the whole session
 * into the links back to the app, where any other app could read it; here they carry a code that works once.
 */
export function appLinks() {
  return {
    id: 'app-links',

    // The app has no page, hence no origin of its own, and names its scheme instead.
    async onRequest(request) {
      const appOrigin = request.headers.get('expo-origin');
      if (!appOrigin || request.headers.has('origin')) return;
      const headers = new Headers(request.headers);
      headers.set('origin', appOrigin);
      return { request: new Request(request, { headers }) };
    },

    async onResponse(response) {
      const code = response.headers.get('set-ott');
      if (!code) return;
      const headers = new Headers(response.headers);
      headers.delete('set-ott');
      const location = headers.get('location');
      if (location?.startsWith('orvanel:')) {
        const target = new URL(location);
        target.searchParams.set('code', code);
        headers.set('location', target.href);
      }
      return { response: new Response(response.body, { status: response.status, headers }) };
    },

    endpoints: {
      /** Opens a provider's page in the phone's browser, with the cookie that its answer needs. */
      appAuthorizationPage: createAuthEndpoint(
        '/expo-authorization-proxy',
        { method: 'GET', query: z.object({ authorizationURL: z.url() }) },
        async (ctx) => {
          const page = new URL(ctx.query.authorizationURL);
          const state = page.searchParams.get('state');
          const isOurs = ctx.context.isTrustedOrigin(page.origin) && page.pathname.startsWith(PROVIDER_PATH);
          if (!isOurs || !state) throw new APIError('BAD_REQUEST', { message: 'This is no sign-in page.' });
          const cookie = ctx.context.createAuthCookie('state', { maxAge: 600 });
          await ctx.setSignedCookie(cookie.name, state, ctx.context.secret, cookie.attributes);
          throw ctx.redirect(page.href);
        },
      ),
    },
  } satisfies BetterAuthPlugin;
}
