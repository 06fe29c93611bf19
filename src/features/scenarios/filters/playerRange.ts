import type { ScenarioFilters } from '../filterStore';

export type PlayerRange = Pick<ScenarioFilters, 'minPlayer' | 'maxPlayer'>;

/** The other bound gives way, so that the range never turns round. */
export function withMin({ maxPlayer }: PlayerRange, minPlayer: number | undefined): PlayerRange {
  const isCrossed = minPlayer !== undefined && maxPlayer !== undefined && minPlayer > maxPlayer;
  return { minPlayer, maxPlayer: isCrossed ? minPlayer : maxPlayer };
}

export function withMax({ minPlayer }: PlayerRange, maxPlayer: number | undefined): PlayerRange {
  const isCrossed = minPlayer !== undefined && maxPlayer !== undefined && maxPlayer < minPlayer;
  return { minPlayer: isCrossed ? maxPlayer : minPlayer, maxPlayer };
}

/** "2-6", "3", "2+" or "≤5". */
export function rangeText({ minPlayer, maxPlayer }: PlayerRange) {
  if (maxPlayer === undefined) return `${minPlayer}+`;
  if (minPlayer === undefined) return `≤${maxPlayer}`;
  return minPlayer === maxPlayer ? String(minPlayer) : `${minPlayer}-${maxPlayer}`;
}
