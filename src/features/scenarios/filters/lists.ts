/** Without the entry; a list that would be empty is none. */
export function removed(list: readonly string[], entry: string) {
  const rest = list.filter((other) => other !== entry);
  return rest.length ? rest : undefined;
}
