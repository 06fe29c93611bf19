import { fetchRequestHandler } from '@trpc/server/adapters/fetch';
import { readLanguage } from './api/language';
import type { Context } from './api/trpc';
import { addUser, type User } from './data/users';
import { appRouter } from './router';
import type { State } from './state';

export const API_PATH = '/api/v2/trpc';

let batches = 0;

export function handleApi(request: Request, state: State): Promise<Response> {
  return fetchRequestHandler({
    endpoint: API_PATH,
    req: request,
    router: appRouter,
    onError: ({ error, path }) => {
      if (error.code === 'INTERNAL_SERVER_ERROR' && error.cause) {
        console.error(`${path} failed:`, error.cause);
      }
    },
    async createContext({ info }): Promise<Context> {
      const viewer = await viewerOf(request, state);
      batches += 1;
      const batch = batches;
      for (const { path, getRawInput } of info.calls) {
        const input = await getRawInput().catch(() => undefined);
        state.calls.push({
          procedure: path,
          input,
          headers: loggedHeaders(request),
          userId: viewer?._id ?? null,
          batch,
        });
      }
      return {
        db: state.db,
        viewer,
        language: readLanguage(request.headers.get('accept-language')),
        accounts: {
          async update(userId, changes) {
            await (await state.auth.$context).internalAdapter.updateUser(userId, changes);
          },
          async endSessions(userId) {
            await (await state.auth.$context).internalAdapter.deleteUserSessions(userId);
          },
        },
        lendCredentials: (userId) => state.store.lend(userId),
        obeyRules: (procedure) => state.rules.obey(procedure),
      };
    },
  });
}

/** Whoever the token stands for. Without a valid one it is a guest; a new account gets its profile here. */
async function viewerOf(request: Request, { auth, db }: State): Promise<User | null> {
  const token = /^Bearer (.+)$/.exec(request.headers.get('authorization') ?? '')?.[1];
  if (!token) return null;
  const { payload } = await auth.api.verifyJWT({ body: { token } });
  if (!payload?.sub) return null;
  const user =
    db.users.get(payload.sub) ?? addUser(db.users, payload.sub, String(payload.email), String(payload.name));
  return user.deletedAt ? null : user;
}

/** Tests ask which of them were there; a token itself is nobody's business. */
function loggedHeaders({ headers }: Request) {
  const shown = ['x-trpc-source', 'accept-language', 'authorization'].flatMap((name) => {
    const value = headers.get(name);
    return value === null ? [] : [[name, value.replace(/^Bearer .+/, 'Bearer …')]];
  });
  return Object.fromEntries(shown) as Record<string, string>;
}
