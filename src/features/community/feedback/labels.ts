import type { GithubLabel, GithubLabelObject } from '@/contract/feedback';

export type NamedLabel = GithubLabelObject & { name: string };

/** Put on whatever comes from here, and news to nobody. */
const OWN_LABEL = 'from:site';

export const visibleLabels = (labels: readonly GithubLabel[]): NamedLabel[] =>
  labels.filter(
    (label): label is NamedLabel => typeof label !== 'string' && !!label.name && label.name !== OWN_LABEL,
  );

/** Black or white, whichever reads better on a colour of six hexadecimal digits. */
export function textColorOn(ground: string) {
  const [red = 0, green = 0, blue = 0] = [0, 2, 4].map((start) => Number.parseInt(ground.slice(start, start + 2), 16));
  return (0.299 * red + 0.587 * green + 0.114 * blue) / 255 > 0.5 ? '#000000' : '#ffffff';
}
