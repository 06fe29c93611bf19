import { toast } from 'sonner-native';

export function showSuccess(message: string) {
  toast.success(message);
}
