/*
 * Builds plays with their seats, sessions and characters, worded in the language of whoever
 * created them. Characters are made first, because every player's seat picks one from its user's
 * own. A few plays are then set up by hand for the reader, editor and moderator, and two loops add
 * the bulk at random. Some seats are pushed onto plays after these were built, so the play marks
 * are brought up to date only at the very end.
 */
import type { PlaySeatRole, PlayStatus } from '@/contract/play';
import { markPlayed } from '../data/markPlayed';
import { isListed, type Mod } from '../data/mods';
import type { PlayMarks } from '../data/playMarks';
import { createSeat, sortSessions, type Character, type Play, type Seat } from '../data/plays';
import type { Sample } from '../data/sample';
import type { User } from '../data/users';
import { languageOf, speaks, speakersOf } from './sampleTexts';
import type { TextLanguage } from './sentences';
import { sampleAccount, settledMembers } from './seedUsers';

interface Texts {
  title: string;
  /** A scenario that the catalogue lacks. */
  scenario: string;
  /** Somebody without an account. */
  guest: string;
  characters: readonly string[];
  results: readonly string[];
  notes: readonly string[];
}

/**
 * The order of the languages matters: the reader's twelve characters are the first twelve of all
 * lists joined, which is five from en, four from zh, two from zh-Hant and one from ja.
 */
const TEXTS: Record<TextLanguage, Texts> = {
  en: {
    title: 'Friday table',
    scenario: 'The Salt Road (home-made)',
    guest: 'Sam',
    characters: ['Bartholomew Finch', 'Ottilie Brandt', 'Dr. Imogen Vale', 'Casimir', 'Old Tom'],
    results: ['Survived', 'Lost'],
    notes: ['Ended at the third bell. Somebody still has the key.', 'Started late, because of the soup.'],
  },
  zh: {
    title: '周六长团',
    scenario: '朋友写的短团',
    guest: '表妹',
    characters: ['阿七', '林晚舟', '鸦', '沈半山'],
    results: ['生还', '永久疯狂'],
    notes: ['第二幕开始前休息。', '钥匙还在记者手里。'],
  },
  'zh-Hant': {
    title: '週日下午茶團',
    scenario: '自己寫的雨夜劇本',
    guest: '學弟',
    characters: ['溫晚', '白先生'],
    results: ['生還', '失蹤'],
    notes: ['下次從樓梯間開始。'],
  },
  ja: {
    title: '月例卓',
    scenario: '自作シナリオ「夜釣り」',
    guest: 'ゆうと',
    characters: ['水無月 透', '白石 栞', '真壁 灯'],
    results: ['生還', 'ロスト'],
    notes: ['ダイス目がひどい回。', '扉の前で解散。続きは来週。'],
  },
  ko: {
    title: '비밀 세션',
    scenario: '직접 쓴 단편',
    guest: '사촌 동생',
    characters: ['한서린', '윤도하'],
    results: ['생환', '탈출'],
    notes: ['열쇠는 아직 탐사자에게 있다.'],
  },
};

const textsOf = (user: User) => TEXTS[languageOf(user)];

export function seedPlays(
  sample: Sample,
  users: Map<string, User>,
  mods: Map<string, Mod>,
  playMarks: PlayMarks,
) {
  const members = settledMembers(users);
  const reader = sampleAccount(users, 'reader');
  const editor = sampleAccount(users, 'editor');
  const moderator = sampleAccount(users, 'moderator');
  // Without the accounts that people sign in with.
  const others = members.filter(({ email }) => email.startsWith('player'));
  const listed = [...mods.values()].filter(isListed);
  const lighthouse = listed.find(({ title }) => title === 'The Lighthouse');
  let records = 0;
  // One counter numbers characters, seats, sessions and plays alike, so no two share an id, and an
  // extra call anywhere shifts all ids after it.
  const nextId = () => sample.id((records += 1));

  const characters = new Map<string, Character>();
  const charactersOf = (user: User) => {
    // The reader has had twelve, of all sorts.
    const names =
      user === reader
        ? Object.values(TEXTS)
            .flatMap(({ characters: all }) => all)
            .slice(0, 12)
        : sample.some(textsOf(user).characters, 2);
    // Positions 3, 7 and 11 go without a picture, which leaves three of the reader's twelve bare.
    const own = names.map((name, index): Character => {
      const id = nextId();
      return {
        id,
        name,
        avatarUrl: index % 4 === 3 ? null : sample.picture('avatar', id),
        ownerId: user._id,
      };
    });
    for (const character of own) characters.set(character.id, character);
    return own;
  };
  // Keyed by the user object and not by its id, so whoever takes a player's seat must be the very
  // object that members holds.
  const owned = new Map(members.map((user) => [user, charactersOf(user)]));

  /** People who can talk to one another. */
  const friendsOf = (host: User, count: number) =>
    sample.some(
      speakersOf(others, languageOf(host)).filter((user) => user !== host),
      count,
    );

  const plays = new Map<string, Play>();
  // Creates and stores one play, with the creator in seat 0 and the friends behind. The scenario
  // depends on given.modId: left out, it is a random listed one in a language the creator speaks;
  // an id takes that scenario; null takes none, and the play gets a scenario name and system name
  // instead.
  const add = (
    creator: User,
    role: PlaySeatRole,
    friends: User[],
    weeksAgo: number,
    given: Partial<Play> = {},
  ) => {
    const texts = textsOf(creator);
    const known = listed.filter(({ languages }) => speaks(creator, languages));
    const mod = given.modId === undefined ? sample.pick(known) : mods.get(given.modId ?? '');
    // A creator who plays leaves the first friend to run the game, so a reader as pl with two
    // friends gives pl, kp, pl. A creator who is kp has only players behind.
    const seats = [creator, ...friends].map((user, index): Seat => {
      // One game master a table.
      const seatRole = index === 0 ? role : index === 1 && role !== 'kp' ? 'kp' : 'pl';
      // Handouts go round by seat index: with two of them and the creator as kp, the players at 1,
      // 2 and 3 get the second, the first and the second again. Without handouts the key is null.
      const handouts = seatRole === 'pl' ? (mod?.handouts ?? []) : [];
      return createSeat({
        id: nextId(),
        role: seatRole,
        userId: user._id,
        status: 'confirmed',
        canEdit: index === 0,
        characterId: seatRole === 'pl' ? sample.pick(owned.get(user)!).id : null,
        handoutKey: handouts[index % Math.max(1, handouts.length)]?.key ?? null,
        result: seatRole === 'pl' && sample.chance(0.7) ? sample.pick(textsOf(user).results) : null,
      });
    });
    // This has to come before the sessions, which list every seat present so far as attending.
    // Seats pushed after add has returned are in no session.
    if (sample.chance(0.25)) seats.push(createSeat({ id: nextId(), role: 'pl', displayName: texts.guest }));

    const status: PlayStatus = given.status ?? 'finished';
    // Sessions lie a week apart and stop at 0.2 days ago: four of them from three weeks back fall
    // on 21, 14, 7 and 0.2 days. A play of two weeks or less has just one.
    const sessions = Array.from({ length: sample.number(1, weeksAgo > 2 ? 4 : 1) }, (_, index) => ({
      id: nextId(),
      playedAt: sample.daysAgo(Math.max(0.2, weeksAgo * 7 - index * 7)),
      datePrecision: weeksAgo > 100 ? ('month' as const) : ('day' as const),
      durationMinutes: sample.chance(0.9) ? sample.number(4, 14) * 30 : null,
      note: sample.chance(0.4) ? sample.pick(texts.notes) : null,
      attendees: seats.map(({ id }) => ({ seatId: id, characterId: null })),
    }));
    // The id is evaluated first, so records in the picture and log paths is this play's own
    // number. What is given comes last and overrides the drawn values; an empty title there keeps
    // a random one away.
    const play: Play = {
      id: nextId(),
      creatorId: creator._id,
      title: sample.chance(0.3) ? texts.title : '',
      status,
      accessLevel: 'public',
      createdAt: sample.daysAgo(Math.max(0.1, weeksAgo * 7 - 7)),
      modId: mod?._id ?? null,
      scenarioName: mod ? null : texts.scenario,
      systemName: mod ? null : 'Call of Cthulhu',
      imageUrls: sample.chance(0.3) ? [1, 2, 3].map((n) => sample.picture('wide', `${records}-${n}`)) : [],
      logFiles: sample.chance(0.2)
        ? [{ url: sample.file(`play-${records}/log.txt`), name: 'log.txt', size: 48_210 }]
        : [],
      seats,
      sessions: sortSessions(sessions),
      ...given,
    };
    plays.set(play.id, play);
    return play;
  };

  const lighthouseId = lighthouse?._id;
  add(reader, 'pl', [editor, moderator], 0.3, {
    modId: lighthouseId,
    title: 'The Lighthouse, by candlelight',
  });
  add(reader, 'kp', [moderator, ...friendsOf(reader, 2)], 1.2, {
    modId: lighthouseId,
    status: 'ongoing',
    title: '',
  });
  add(editor, 'kp', friendsOf(editor, 3), 5, { modId: lighthouseId });
  add(reader, 'pl', [editor], 3, { modId: null, accessLevel: 'private', title: 'Nobody may know' });
  add(reader, 'kp', [editor, moderator], 4, { status: 'abandoned' });
  add(reader, 'pl', [moderator], 0.5, { status: 'planned' });
  // Two that wait for the reader's answer.
  for (const host of [editor, moderator]) {
    const play = add(host, 'kp', friendsOf(host, 2), 0.6, host === editor ? { modId: lighthouseId } : {});
    play.seats.push(createSeat({ id: nextId(), role: 'pl', userId: reader._id, invitedBy: host._id }));
  }

  // These run from 2 to 54.5 weeks back in even steps, so the reader's history has no gaps.
  for (let n = 0; n < 26; n += 1) {
    add(reader, sample.chance(0.3) ? 'kp' : 'pl', friendsOf(reader, sample.number(1, 4)), 2 + n * 2.1);
  }
  // Only this loop reaches beyond 100 weeks, where sessions are dated by month instead of by day.
  for (let n = 0; n < 90; n += 1) {
    const host = sample.pick(others);
    add(host, sample.chance(0.6) ? 'kp' : 'pl', friendsOf(host, sample.number(1, 4)), sample.number(1, 120));
  }
  // Behind /play/invite/seat-by-the-window a chair is waiting.
  const [, open] = plays.values();
  // The second play added is the reader's ongoing one, so the order of the add calls above decides
  // which table holds the invitation. A negative number of days lies ahead: the code expires in
  // six days.
  open!.seats.push(
    createSeat({
      id: nextId(),
      role: 'pl',
      displayName: 'Sam',
      invite: { code: 'seat-by-the-window', expiresAt: sample.daysAgo(-6) },
    }),
  );
  // Has to wait until the last seats are pushed, since it is handed the seats of each play.
  for (const play of plays.values()) markPlayed(playMarks, play, play.seats, play.sessions.at(-1)?.playedAt);
  return { plays, characters };
}
