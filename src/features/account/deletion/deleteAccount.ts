import { apiClient } from '@/frame/api/apiClient';
import { httpStatus, isWithheld } from '@/frame/api/apiError';
import { useAuthStore } from '@/frame/session/authStore';
import { doOnce } from '@/frame/write/doOnce';

const { user: users } = apiClient.v2;

/** After a lost answer nobody is there any more who could delete the account: then it is looked up whether it has gone. */
export function deleteAccount() {
  const { user } = useAuthStore.getState();
  return doOnce<unknown>(users.deleteAccount.mutate(), async () => {
    if (!user || !(await isSignedOut())) return undefined;
    return (await isNamed(user._id, user.nickName)) ? undefined : true;
  });
}

const isSignedOut = () =>
  users.profile.query().then(
    () => false,
    (error: unknown) => httpStatus(error) === 401 || isWithheld(error),
  );

/** What a deleted member wrote stays, without the name. */
async function isNamed(userId: string, nickName: string) {
  try {
    return (await users.publicProfile.query({ userId })).nickName === nickName;
  } catch (error) {
    if (isWithheld(error)) return false;
    throw error;
  }
}
