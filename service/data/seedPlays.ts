/*
 * Makes the sample play records and the characters that sit in them. Characters come first,
 * because each player's seat picks one of its user's own; then come a few fixed plays around the
 * reader, two open invitations, and two loops of random ones. The inner add builds each play in
 * the order seats, sessions, play, as the sessions list the seats. At the end every play is handed
 * to markPlayed, which gets the caller's playMarks.
 */
import type { PlaySeatRole, PlayStatus } from '@/contract/play';
import { markPlayed } from './markPlayed';
import { isListed, type Mod } from './mods';
import type { PlayMarks } from './playMarks';
import { createSeat, sortSessions, type Character, type Play, type Seat } from './plays';
import type { Sample } from './sample';
import { sampleAccount, type User } from './users';

const CHARACTER_NAMES = [
  'Bartholomew Finch', '阿七', '水無月 透', 'Ottilie Brandt', '한서린', '林晚舟', 'Dr. Imogen Vale', '鴉', 'Casimir', '白石 栞', '윤도하', 'Old Tom',
] as const;
const OUTSIDE_NAMES = ['The Salt Road (home-made)', '朋友写的短团', '自作シナリオ「夜釣り」'] as const;
const RESULTS = [null, null, 'Survived', 'Lost', '生還', '永久疯狂', '탈출'] as const;
/**
 * The repeated null makes a missing note likelier than any single text.
 */
const NOTES = [null, null, null, 'Ended at the third bell. Somebody still has the key.', '第二幕开始前休息。', 'ダイス目がひどい回。'] as const;

export function seedPlays(sample: Sample, users: Map<string, User>, mods: Map<string, Mod>, playMarks: PlayMarks) {
  const members = [...users.values()].filter((user) => !user.deletedAt && user.username);
  const reader = sampleAccount(users, 'reader');
  const editor = sampleAccount(users, 'editor');
  const moderator = sampleAccount(users, 'moderator');
  const listed = [...mods.values()].filter(isListed);
  const lighthouse = listed.find(({ title }) => title === 'The Lighthouse');
  let records = 0;
  // Characters, seats, sessions and plays share this one counter, so no two of them get the same
  // number.
  const nextId = () => sample.id((records += 1));

  const characters = new Map<string, Character>();
  const charactersOf = (user: User) => {
    const count = user === reader ? 12 : 2;
    const names = user === reader ? CHARACTER_NAMES : sample.some(CHARACTER_NAMES, count);
    const own = names.map((name, index): Character => {
      const id = nextId();
      return { id, name, avatarUrl: index % 4 === 3 ? null : sample.picture('avatar', id), ownerId: user._id };
    });
    for (const character of own) characters.set(character.id, character);
    return own;
  };
  // Keyed by the user object and not by its id. Whoever takes a player's seat must be one of these
  // members, or the lookup in add finds no characters.
  const owned = new Map(members.map((user) => [user, charactersOf(user)]));

  const plays = new Map<string, Play>();
  const add = (creator: User, role: PlaySeatRole, others: User[], weeksAgo: number, given: Partial<Play> = {}) => {
    const mod = given.modId === undefined ? sample.pick(listed) : mods.get(given.modId ?? '');
    // The creator sits first and takes the role asked for. If that isn't the game master's, the
    // second seat gets it: 'pl' with two others gives pl, kp, pl, while 'kp' gives kp, pl, pl.
    const seats = [creator, ...others].map((user, index): Seat => {
      // One game master a table.
      const seatRole = index === 0 ? role : index === 1 && role !== 'kp' ? 'kp' : 'pl';
      // Only players get a handout, dealt by seat index and starting again when they run out: with
      // two handouts, seats 1, 2 and 3 get the second, the first and the second. Without any, the
      // key is null.
      const handouts = seatRole === 'pl' ? (mod?.handouts ?? []) : [];
      return createSeat({
        id: nextId(),
        role: seatRole,
        userId: user._id,
        status: 'confirmed',
        canEdit: index === 0,
        characterId: seatRole === 'pl' ? sample.pick(owned.get(user)!).id : null,
        handoutKey: handouts[index % Math.max(1, handouts.length)]?.key ?? null,
        result: seatRole === 'pl' ? sample.pick(RESULTS) : null,
      });
    });
    // A guest with a name but no account. The seat has to be added before the sessions are made,
    // since they copy their attendees from the seats.
    if (sample.chance(0.25)) seats.push(createSeat({ id: nextId(), role: 'pl', displayName: sample.pick(['Sam', '表妹', 'ゆうと']) }));

    const status: PlayStatus = given.status ?? 'finished';
    // Sessions lie a week apart and move towards today. Four of them from three weeks ago fall 21,
    // 14, 7 and 0.2 days back, the last one held at 0.2 so that it isn't later than now. Plays of
    // two weeks or less get a single session.
    const sessions = Array.from({ length: sample.number(1, weeksAgo > 2 ? 4 : 1) }, (_, index) => ({
      id: nextId(),
      playedAt: sample.daysAgo(Math.max(0.2, weeksAgo * 7 - index * 7)),
      datePrecision: weeksAgo > 100 ? ('month' as const) : ('day' as const),
      durationMinutes: sample.chance(0.9) ? sample.number(4, 14) * 30 : null,
      note: sample.pick(NOTES),
      attendees: seats.map(({ id, characterId }) => ({ seatId: id, characterId })),
    }));
    const play: Play = {
      id: nextId(),
      creatorId: creator._id,
      title: sample.chance(0.3) ? sample.pick(['Friday table', '周六长团', '月例卓', '비밀 세션']) : '',
      status,
      accessLevel: 'public',
      createdAt: sample.daysAgo(Math.max(0.1, weeksAgo * 7 - 7)),
      modId: mod?._id ?? null,
      scenarioName: mod ? null : sample.pick(OUTSIDE_NAMES),
      systemName: mod ? null : 'Call of Cthulhu',
      imageUrls: sample.chance(0.3) ? [1, 2, 3].map((n) => sample.picture('wide', `${records}-${n}`)) : [],
      logFiles: sample.chance(0.2) ? [{ url: sample.file(`play-${records}/log.txt`), name: 'log.txt', size: 48_210 }] : [],
      seats,
      sessions: sortSessions(sessions),
      ...given,
    };
    plays.set(play.id, play);
    return play;
  };

  const lighthouseId = lighthouse?._id;
  add(reader, 'pl', [editor, moderator], 0.3, { modId: lighthouseId, title: 'The Lighthouse, by candlelight' });
  add(reader, 'kp', [moderator, ...sample.some(members.slice(6), 2)], 1.2, { modId: lighthouseId, status: 'ongoing', title: '' });
  add(editor, 'kp', sample.some(members.slice(6), 3), 5, { modId: lighthouseId });
  add(reader, 'pl', [editor], 3, { modId: null, accessLevel: 'private', title: 'Nobody may know' });
  add(reader, 'kp', [editor, moderator], 4, { status: 'abandoned' });
  add(reader, 'pl', [moderator], 0.5, { status: 'planned' });
  // Two that wait for the reader's answer.
  for (const host of [editor, moderator]) {
    const play = add(host, 'kp', sample.some(members.slice(6), 2), 0.6, host === editor ? { modId: lighthouseId } : {});
    // Added after the play is finished, so the invited reader has a seat but is in no session's
    // attendees.
    play.seats.push(createSeat({ id: nextId(), role: 'pl', userId: reader._id, invitedBy: host._id }));
  }

  // Spread over about a year, from 2 to 54.5 weeks ago.
  for (let n = 0; n < 26; n += 1) {
    add(reader, sample.chance(0.3) ? 'kp' : 'pl', sample.some(members.slice(1), sample.number(1, 4)), 2 + n * 2.1);
  }
  for (let n = 0; n < 90; n += 1) {
    const [host, ...others] = sample.some(members.slice(1), sample.number(2, 5));
    add(host!, sample.chance(0.6) ? 'kp' : 'pl', others, sample.number(1, 120));
  }
  // Runs last so that the invitation seats pushed above are passed on too. The date is that of the
  // final session in the order sortSessions gives.
  for (const play of plays.values()) markPlayed(playMarks, play, play.seats, play.sessions.at(-1)?.playedAt);
  return { plays, characters };
}
