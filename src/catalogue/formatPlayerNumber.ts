import type { ModListItem } from '@/contract/mod';

/** "2-4", "4", or nothing where no number is known. */
export function formatPlayerNumber(players: ModListItem['playerNumber']) {
  return [...new Set(players.filter(Boolean))].join('-');
}

/** What a word after the range agrees with: "1 player", "1-2 players". */
export function mostPlayers(players: ModListItem['playerNumber']) {
  return Math.max(...players.map(Number));
}
