import { createTRPCReact } from '@trpc/react-query';
import type { AppRouter } from '../../../service/router';

/** The service's procedures through the query cache: what screens read with. */
export const apiHooks = createTRPCReact<AppRouter>();
