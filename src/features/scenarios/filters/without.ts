/** The list less one entry; one that would be empty is none. */
export function without(list: readonly string[], entry: string) {
  const rest = list.filter((other) => other !== entry);
  return rest.length ? rest : undefined;
}
