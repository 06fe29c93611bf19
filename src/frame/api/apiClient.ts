import { createTRPCClient } from '@trpc/client';
import { useLanguageStore } from '@/i18n/languageStore';
import type { AppRouter } from '../../../service/router';
import { apiLink } from './apiLink';

/** For calls outside screens, past the query cache. */
export const apiClient = createTRPCClient<AppRouter>({
  links: [apiLink(() => useLanguageStore.getState().language)],
});
