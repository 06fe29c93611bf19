/** Changes of one entry of a list, for the `onChange` of its field. The other entries stay the very same records. */

export const changeAt =
  <Item>(index: number, changes: Partial<Item>) =>
  (list: Item[]) =>
    list.map((item, at) => (at === index ? { ...item, ...changes } : item));

export const removeAt =
  (index: number) =>
  <Item>(list: Item[]) =>
    list.filter((_, at) => at !== index);

export const moveTo =
  (from: number, to: number) =>
  <Item>(list: Item[]) => {
    const rest = removeAt(from)(list);
    return [...rest.slice(0, to), ...list.slice(from, from + 1), ...rest.slice(to)];
  };

export const append =
  <Item>(...items: Item[]) =>
  (list: Item[]) => [...list, ...items];
