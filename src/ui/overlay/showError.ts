import { toast } from 'sonner-native';
import { messageOf } from '@/frame/api/messageOf';
import i18n from '@/i18n/i18n';

/** Tells why an action failed. Fits as the `onError` of a mutation. */
export function showError(error: unknown) {
  toast.error(messageOf(error, i18n.t));
}
