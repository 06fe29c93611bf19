/** Whether one text came about by mending the other. Half of their pairs of letters are the same then. */
export function isVersionOf(one: string, other: string) {
  if (one === other) return true;
  const [left, right] = [pairsOf(one), pairsOf(other)];
  const shared = [...right].filter((pair) => left.has(pair)).length;
  return shared * 4 >= left.size + right.size;
}

const pairsOf = (text: string) => new Set(Array.from(text, (_letter, index) => text.slice(index, index + 2)));
