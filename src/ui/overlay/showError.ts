import { toast } from 'sonner-native';
import i18n from '@/i18n/i18n';

/** Tells why an action failed, in the service's words where it has any. Fits as the `onError` of a mutation. */
export function showError(error: unknown) {
  toast.error((error instanceof Error ? error.message : String(error)) || i18n.t('common.error'));
}
