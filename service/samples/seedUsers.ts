import { Relation } from '../data/Relation';
import type { Sample } from '../data/sample';
import type { User } from '../data/users';
import { languageIn } from './languageIn';
import type { TextLanguage } from './sentences';

export type AccountName = 'reader' | 'newcomer' | 'editor' | 'moderator' | 'admin' | 'deleted';

/** They sign in as NAME@example.com; the ids never change, so that tests can count on them. */
const ACCOUNTS: Record<AccountName, Partial<User> & { nickName: string }> = {
  reader: {
    nickName: 'Mira',
    username: 'mira',
    note: 'Reads everything, survives little.',
    notice: '## Looking for\n\n- quiet horror, **two to four** players\n- evenings after 20:00 (UTC+1)\n\nI write a review for every scenario I play.',
  },
  newcomer: { nickName: 'Nico', username: null, avatarUrl: '', backgroundUrl: '' },
  editor: { nickName: '青灯', username: 'qingdeng', note: '写剧本，也带团。' },
  moderator: { nickName: 'みなと', username: 'minato', note: '落ち着いて話しましょう。', roles: ['admin'] },
  admin: { nickName: 'Ada', username: 'ada', note: 'Keeps the lights on.', roles: ['superuser'] },
  deleted: {
    nickName: 'Old Lantern',
    username: 'lantern',
    note: '',
    avatarUrl: '',
    backgroundUrl: '',
    deletedAt: new Date('2026-01-01'),
  },
};

const NICK_NAMES = [
  '末班渡轮', '山月', '半盏茶', '雾都来客', '九命猫', '骰子又背叛了我', '窗外有雨', '守秘人阿澈', '冷锅冷灶', '鲸落',
  '霧島', '紙鳶', '骰運不佳', '燈火闌珊', '貓又', '旧校舎の幽霊', 'ほたる', '夜更かし卓', 'すずらん', 'ダイスの女神に嫌われた人',
  'さざなみ', '黒猫のしっぽ', 'KPのたまご', '月見うどん', '달토끼', '주사위요정', '새벽감성', '안개숲', '하루', '비 오는 날의 탐사자',
  'Fern', 'Old Harbour', 'NatTwenty', 'Quill & Ink', 'Barrow', 'Jules', 'The Cartographer', 'moth', 'Saffron', 'Wren',
  'A Very Long Nickname Indeed, Yes', 'Tove', 'Marlow', 'Ines', 'Kestrel', 'Rook', 'Odile', 'Pim', 'Sable', 'Thistle',
  '🦊 Vix', '小满', '阿豆', 'ねむ', '도토리', 'Lumen', 'Brine', 'Hollis', 'Umber', 'Yarrow',
] as const;

const NOTES: Record<TextLanguage, readonly string[]> = {
  en: ['Forever GM.', 'Here for the maps.', 'Plays on Tuesdays. Loses on Tuesdays.'],
  zh: ['新人 KP，请多关照。', '只跑短团。', '骰子不够，运气来凑。'],
  'zh-Hant': ['週末限定玩家。', '慢慢寫，慢慢玩。'],
  ja: ['のんびり遊んでいます。', '週末のボイス卓が多めです。', '秘匿HOが好き。'],
  ko: ['주말에만 접속해요.', '텍스트 세션 환영합니다.'],
};

export function seedUsers(sample: Sample): Map<string, User> {
  const accounts = Object.entries(ACCOUNTS).map(([name, given], index): User => {
    return { ...member(sample, index + 1, given.nickName), email: `${name}@example.com`, ...given };
  });
  const others = NICK_NAMES.map((nickName, index) => member(sample, 101 + index, nickName));
  return new Map([...accounts, ...others].map((user) => [user._id, user]));
}

/** Whoever has lived here for a while: newcomers have done nothing yet, and the deleted nothing lately. */
export const settledMembers = (users: Map<string, User>) =>
  [...users.values()].filter((user) => !user.deletedAt && user.username);

/** Newcomers follow nobody yet; everybody else has found a few people. */
export function seedFollows(sample: Sample, users: Map<string, User>): Relation {
  const follows = new Relation();
  const members = settledMembers(users);
  for (const user of members) {
    for (const other of sample.some(members, sample.number(0, 40))) {
      if (other !== user) follows.add(user._id, other._id);
    }
  }
  return follows;
}

export function sampleAccount(users: Map<string, User>, name: AccountName): User {
  const user = [...users.values()].find(({ email }) => email === `${name}@example.com`);
  if (!user) throw new Error(`no sample account ${name}`);
  return user;
}

function member(sample: Sample, n: number, nickName: string): User {
  return {
    _id: sample.id(n),
    username: `player${n}`,
    nickName,
    note: sample.chance(0.7) ? sample.pick(NOTES[languageIn(nickName)]) : '',
    notice: '',
    avatarUrl: sample.chance(0.85) ? sample.picture('avatar', n) : '',
    pendantUrl: '',
    backgroundUrl: sample.chance(0.4) ? sample.picture('banner', n) : '',
    email: `player${n}@example.com`,
    roles: [],
    createdAt: sample.daysAgo(sample.number(30, 1500)),
    deletedAt: null,
  };
}
