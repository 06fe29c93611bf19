import type { GithubIssue } from '@/contract/feedback';

export const votes = ({ reactions }: GithubIssue) => reactions?.['+1'] ?? 0;

/** The issues with the most thumbs up. Equal ones keep their order. */
export const mostWanted = (issues: readonly GithubIssue[], count: number) =>
  [...issues].sort((a, b) => votes(b) - votes(a)).slice(0, count);
