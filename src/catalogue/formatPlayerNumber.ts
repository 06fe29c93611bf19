import type { ModListItem } from '@/contract/mod';

/** "2-4", "4", or nothing where no number is known. */
export function formatPlayerNumber(players: ModListItem['playerNumber']) {
  return [...new Set(players.filter(Boolean))].join('-');
}
