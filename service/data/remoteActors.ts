/** An account on another server. */
export interface RemoteActor {
  id: string;
  username: string;
  domain: string;
  displayName: string;
  avatarUrl: string;
  headerUrl: string;
  /** HTML, as its server wrote it. */
  summary: string;
  fields: { name: string; value: string }[];
  /** Lets followers in one by one. */
  locked: boolean;
  statusesCount: number;
  followingCount: number;
  followerCount: number;
}

export const actorUri = ({ domain, username }: RemoteActor) => `https://${domain}/users/${username}`;
