/** Scrolls a list as fast as a thumb flicks. Runs in the page. */
export async function scrollThrough(firstRow: Element, { rowCount, rows }: { rowCount: number; rows: string }) {
  let list = firstRow.parentElement!;
  while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement!;

  const longTasks: number[] = [];
  const observer = new PerformanceObserver((entries) =>
    entries.getEntries().forEach((task) => longTasks.push(task.duration)),
  );
  observer.observe({ entryTypes: ['longtask'] });

  const start = performance.now();
  const seen = new Set<string>();
  let places = new Map<string, number>();
  let mostMounted = 0;
  let jumps = 0;
  while (seen.size < rowCount) {
    list.scrollTop += 40;
    await new Promise((resolve) => requestAnimationFrame(resolve));
    const mounted = list.querySelectorAll(rows);
    mostMounted = Math.max(mostMounted, mounted.length);
    const now = new Map<string, number>();
    for (const row of mounted) {
      const { top, bottom } = row.getBoundingClientRect();
      if (bottom < 0 || top > innerHeight) continue;
      const text = row.textContent ?? '';
      const place = top + list.scrollTop;
      if (Math.abs((places.get(text) ?? place) - place) > 1) jumps += 1;
      now.set(text, place);
      seen.add(text);
    }
    places = now;
  }
  observer.disconnect();
  return { seconds: (performance.now() - start) / 1000, mostMounted, longTasks, jumps };
}

export function scrollReport(what: string, scroll: Awaited<ReturnType<typeof scrollThrough>>, slowdown = 4) {
  const { seconds, mostMounted, longTasks, jumps } = scroll;
  const longest = Math.max(0, ...longTasks);
  return [
    `${what} in ${seconds.toFixed(0)} s, with the processor ${slowdown === 1 ? 'at its full speed' : `slowed ${slowdown} times`}`,
    `Rows mounted at once: ${mostMounted} at most`,
    `Tasks over 50 ms: ${longTasks.length}${longest ? `, the longest ${longest.toFixed(0)} ms` : ''}`,
    `Rows that jumped: ${jumps}`,
  ].join('\n');
}
