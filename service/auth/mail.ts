import { createAuthMiddleware } from 'better-auth/api';

export interface Mail {
  to: string;
  subject: string;
  url: string;
}

export const LINK_MINUTES = 30;

/**
 * Left to itself the library calls an old sign-in link unknown, and answers one of a deleted account with
 * bare JSON.
 */
export function explainDeadLinks(isDeleted: (userId: string) => boolean) {
  return createAuthMiddleware(async (ctx) => {
    if (ctx.path !== '/magic-link/verify') return;
    const { token, callbackURL = '/', errorCallbackURL = callbackURL } = ctx.query ?? {};
    const link = await ctx.context.adapter.findOne<{ value: string; expiresAt: Date }>({
      model: 'verification',
      where: [{ field: 'identifier', value: `magic-link:${token}` }],
    });
    // An address that we don't trust is left to the endpoint, which refuses it.
    if (!link || !ctx.context.isTrustedOrigin(errorCallbackURL, { allowRelativePaths: true })) return;

    const { email } = JSON.parse(link.value) as { email: string };
    const owner = await ctx.context.internalAdapter.findUserByEmail(email);
    const error =
      link.expiresAt < new Date()
        ? 'EXPIRED_TOKEN'
        : owner && isDeleted(owner.user.id)
          ? 'ACCOUNT_DELETED'
          : null;
    if (!error) return;
    const target = new URL(errorCallbackURL, ctx.context.baseURL);
    target.searchParams.set('error', error);
    throw ctx.redirect(target.href);
  });
}
