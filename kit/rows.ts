export interface Row {
  id: string;
  title: string;
  text: string;
}

export type Behaviour = 'rows' | 'empty' | 'failing' | 'breaking' | 'loading';

const TOTAL = 5000;
const PAGE = 500;
const SENTENCE = 'The keeper has not answered for three nights. ';

let readings = 0;

/**
 * Pages as a service gives them whose list grows meanwhile: each begins with the last row of the one before, and
 * the first has a new row at every reading.
 */
export async function readPage(behaviour: Behaviour, page: number) {
  await new Promise((resolve) => setTimeout(resolve, behaviour === 'loading' ? 3_600_000 : 300));
  if (behaviour === 'failing' || (behaviour === 'breaking' && page > 1)) throw new Error('Failed to fetch');
  if (behaviour === 'empty') return { data: [], nextCursor: 2, hasNext: false };

  if (page === 1) readings += 1;
  const first = (page - 1) * PAGE;
  const numbers = Array.from({ length: PAGE + 1 }, (_, index) => first + index).filter((number) => number > 0);
  const added = page === 1 ? Array.from({ length: readings - 1 }, (_, index) => newRow(readings - index)) : [];
  return { data: [...added, ...numbers.map(row)], nextCursor: page + 1, hasNext: first + PAGE < TOTAL };
}

const row = (number: number): Row => ({
  id: String(number),
  title: `Row ${number}`,
  text: SENTENCE.repeat((number % 3) + 1),
});

const newRow = (reading: number): Row => ({
  id: `new-${reading}`,
  title: `New at reading ${reading}`,
  text: 'Not there before.',
});
