/** At most `max` characters, the last three of them dots when something was cut. */
export function truncateText(text: string, max: number) {
  return text.length <= max ? text : `${text.slice(0, Math.max(0, max - 3))}...`;
}

export function getInitials(name: string) {
  const letters = name.split(' ').map((word) => firstCharacter(word));
  return Array.from(letters.join('').toUpperCase()).slice(0, 2).join('');
}

/** The first whole character: names may begin with an emoji, which is longer than one code unit. */
export function firstCharacter(text: string) {
  return Array.from(text)[0] ?? '';
}

/** The first `length` code units, without the half of a character that the cut may leave. */
export function cutText(text: string, length: number) {
  return text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '');
}
