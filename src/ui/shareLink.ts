import i18n from '@/i18n/i18n';
import { openShareSheet } from '@/platform/shareSheet';
import { showSuccess } from './overlay/showSuccess';

/** Shares a page of the web site. Fails where it can neither be shared nor copied. */
export async function shareLink(title: string, url: string): Promise<void> {
  const way = await openShareSheet(title, `${title} - Orvanel\n${url}`, url);
  if (way === 'copied') showSuccess(i18n.t('scenario:quick_actions.link_copied'));
}
