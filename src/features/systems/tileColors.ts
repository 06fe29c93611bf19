const SYSTEM_HUES: Record<string, number> = {
  coc: 175,
  dnd: 25,
  brp: 65,
  insane: 350,
  'sword-world': 235,
  'delta-green': 145,
  pathfinder: 45,
  magicalogia: 295,
  'one-page': 105,
  shinobigami: 5,
  'trail-of-cthulhu': 205,
  nechronica: 320,
  cathulhu: 85,
  gurps: 255,
  paranoia: 15,
  'unsung-duet': 270,
  ryuutama: 125,
  'yuuyake-koyake': 35,
  'world-of-darkness': 340,
  'call-of-catthulhu': 95,
  'infinite-terror': 195,
};

/** Each system has a colour of its own, in which people find it again. */
export function tileColors(systemId: string, isDark: boolean) {
  const hue = gameSystemHue(systemId);
  return isDark
    ? { background: `hsl(${hue}, 32%, 26%)`, foreground: '#f4f3fa', muted: 'rgba(244, 243, 250, 0.7)' }
    : { background: `hsl(${hue}, 52%, 86%)`, foreground: '#1c1a24', muted: 'rgba(28, 26, 36, 0.62)' };
}

export function gameSystemHue(systemId: string) {
  if (Object.hasOwn(SYSTEM_HUES, systemId)) return SYSTEM_HUES[systemId]!;
  let hue = 7;
  // By code point and then its first unit: the web site draws the same systems in the same colours.
  for (const character of systemId) hue = (hue * 31 + character.charCodeAt(0)) % 360;
  return hue;
}
