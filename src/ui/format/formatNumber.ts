import { oneDecimal } from './oneDecimal';

/** A count for a card or a button: 999, 1.3K, 2.0M. */
export function formatNumber(value: unknown): string {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  if (typeof number !== 'number' || Number.isNaN(number)) return '0';
  if (number >= 999_950) return `${oneDecimal(number / 1_000_000)}M`;
  if (number >= 1000) return `${oneDecimal(number / 1000)}K`;
  return String(number);
}
