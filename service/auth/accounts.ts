import type { User } from '../data/users';
import type { Auth } from './createAuth';

/** The password of all sample accounts. */
const PASSWORD = 'orvanel-demo';

/**
 * Gives every sample account a password. Its address counts as proven, or the first mailed link would remove
 * that again.
 */
export async function addSampleAccounts(auth: Auth, users: Map<string, User>) {
  const { internalAdapter, password } = await auth.$context;
  passwordHash ??= password.hash(PASSWORD);
  for (const { _id: id, email, nickName, avatarUrl, roles } of users.values()) {
    await internalAdapter.createUser(
      { id, email, emailVerified: true, name: nickName, nickName, avatarUrl, roles },
      { method: 'admin' },
    );
    await internalAdapter.linkAccount({
      userId: id,
      accountId: id,
      providerId: 'credential',
      password: await passwordHash,
    });
  }
}

// Hashing is slow on purpose, and a reset should not be.
let passwordHash: Promise<string> | undefined;
