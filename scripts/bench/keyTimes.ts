import type { Locator } from '@playwright/test';

export const KEYS = 40;

/** How long keys take to show at the end of what stands in the field. */
export async function keyTimes(field: Locator) {
  const page = field.page();
  await field.press('End');
  await page.evaluate(PAINTS);
  await field.pressSequentially('k'.repeat(KEYS), { delay: 150 });
  const times = await page.evaluate<number[]>('window.paints');
  const sorted = times.toSorted((a, b) => a - b);
  const at = (share: number) => Math.round(sorted[Math.floor((sorted.length - 1) * share)] ?? NaN);
  return `after ${at(0.5)} ms, the slowest of ${sorted.length} after ${at(1)} ms`;
}

/** From the press to the frame after the one that draws the letter. Fields keep their keys to themselves. */
const PAINTS = `
  if (!window.paints) {
    addEventListener('keydown', ({ timeStamp }) => {
      requestAnimationFrame(() => setTimeout(() => window.paints.push(performance.now() - timeStamp)));
    }, true);
  }
  window.paints = [];
`;
