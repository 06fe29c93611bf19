export interface PollDraft {
  options: string[];
  multiple: boolean;
  /** Seconds. */
  expiresIn: number;
}

export const POLL_LENGTHS = [300, 3600, 21_600, 86_400, 259_200, 604_800] as const;

export const EMPTY_POLL: PollDraft = { options: ['', ''], multiple: false, expiresIn: 86_400 };

export function isPollValid({ options }: PollDraft): boolean {
  const written = options.map((option) => option.trim());
  return !written.includes('') && new Set(written).size === written.length;
}
