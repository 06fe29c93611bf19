import type { User } from './users';

export const isSuperuser = (user: User) => user.roles.includes('superuser');

export const isModerator = (user: User) => isSuperuser(user) || user.roles.includes('admin');
