export interface User {
  _id: string;
  username: string | null;
  nickName: string;
  note: string;
  /** Markdown. */
  notice: string;
  avatarUrl: string;
  pendantUrl: string;
  backgroundUrl: string;
  email: string;
  roles: string[];
  createdAt: Date;
  /** The record stays, so that neither the address nor the name can be used again. */
  deletedAt: Date | null;
}

/** The profile of an account that has just been created. */
export function addUser(users: Map<string, User>, id: string, email: string, name: string): User {
  const wanted = name || email.replace(/@.*/, '');
  const taken = new Set([...users.values()].map(({ nickName }) => nickName.toLowerCase()));
  let nickName = wanted;
  for (let n = 2; taken.has(nickName.toLowerCase()); n += 1) nickName = `${wanted} ${n}`;

  const user: User = {
    _id: id,
    username: null,
    nickName,
    note: '',
    notice: '',
    avatarUrl: '',
    pendantUrl: '',
    backgroundUrl: '',
    email,
    roles: [],
    createdAt: new Date(),
    deletedAt: null,
  };
  users.set(id, user);
  return user;
}
