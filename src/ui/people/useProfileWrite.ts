import { useRefreshCurrentUser } from '@/frame/session/currentUser';
import { showError } from '../overlay/showError';
import { useWrite, type WriteOptions } from '../useWrite';

/** Changes one's own name, picture or profile. Busy until it shows everywhere, which it may also after a lost answer. */
export function useProfileWrite<Input, Answer>({
  onFailed = showError,
  ...options
}: Omit<WriteOptions<Input, Answer>, 'onWritten'>) {
  const refresh = useRefreshCurrentUser();
  return useWrite({
    ...options,
    onWritten: refresh,
    onFailed(error, input) {
      onFailed(error, input);
      void refresh();
    },
  });
}
