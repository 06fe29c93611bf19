export type PlayMarkChange = { want?: boolean; played?: boolean };
type PlayMarkFlags = Required<PlayMarkChange>;

/**
 * Who has just played a scenario no longer wants to, unless the same change says so.
 * A flag that is null counts as left out.
 */
export function applyPlayMarkChange(
  current: PlayMarkFlags,
  change: { [Flag in keyof PlayMarkFlags]?: boolean | null },
): PlayMarkFlags {
  const played = change.played ?? current.played;
  const newlyPlayed = played && !current.played;
  return { played, want: change.want ?? (newlyPlayed ? false : current.want) };
}

type PlayMarkTimes = { wantAt: string | null; playedAt: string | null };

/** The same rule on the stored times: a mark that stays set keeps the time at which it was set. */
export function changePlayMarkTimes(
  current: PlayMarkTimes,
  change: PlayMarkChange,
  now: Date,
): PlayMarkTimes {
  const flags = { want: current.wantAt !== null, played: current.playedAt !== null };
  const next = applyPlayMarkChange(flags, change);
  return {
    wantAt: next.want ? (current.wantAt ?? now.toISOString()) : null,
    playedAt: next.played ? (current.playedAt ?? now.toISOString()) : null,
  };
}
