import { prettifyError } from 'zod';
import { expireMailedLinks } from './auth/expireMailedLinks';
import { ruleInput } from './Rules';
import type { State } from './state';

export const CONTROL_PATH = '/control/';

/** What tests steer and watch the service with. */
export async function control(request: Request, state: State, reset: () => Promise<void>): Promise<Response> {
  const wish = `${request.method} ${new URL(request.url).pathname.slice(CONTROL_PATH.length)}`;
  switch (wish) {
    case 'POST reset':
      await reset();
      return OK();
    case 'GET requests':
      return Response.json(state.calls);
    case 'GET mail':
      return Response.json(state.mails);
    case 'POST expire':
      await expireMailedLinks(state.auth);
      return OK();
    case 'POST rules': {
      const rule = ruleInput.safeParse(await request.json().catch(() => undefined));
      if (!rule.success) return Response.json({ message: prettifyError(rule.error) }, { status: 400 });
      state.rules.add(rule.data);
      return OK();
    }
    default:
      return Response.json({ message: `There is no control "${wish}".` }, { status: 404 });
  }
}

const OK = () => Response.json({ ok: true });
