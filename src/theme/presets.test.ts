import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { applyThemePreset } from './applyThemePreset';
import { THEME_PRESET_ORDER, THEME_PRESETS, type PresetColors } from './presets';
import { colors, PRESET_TOKENS, themeStyleVariables, type ColorScheme, type ThemeColors } from './tokens';

const SCHEMES: ColorScheme[] = ['light', 'dark'];

// Their colours were handed to us as they are.
const GIVEN = ['modern-minimal', 'twitter', 'neo-brutalism'];

describe('preset table', () => {
  test('lists 43 presets in their order, ours first, each under the slug of its name', () => {
    expect(THEME_PRESET_ORDER.join(' ')).toBe(
      'orvanel modern-minimal violet-bloom t3-chat twitter mocha-mousse bubblegum amethyst-haze notebook doom-64 ' +
        'catppuccin graphite perpetuity kodama-grove cosmic-night tangerine quantum-rose nature bold-tech ' +
        'elegant-luxury amber-minimal supabase neo-brutalism solar-dusk claymorphism cyberpunk pastel-dreams ' +
        'clean-slate caffeine ocean-breeze retro-arcade midnight-bloom candyland northern-lights vintage-paper ' +
        'sunset-horizon starry-night claude vercel darkmatter mono soft-pop sage-garden',
    );
    const slugs = Object.values(THEME_PRESETS).map(({ label }) => label.toLowerCase().replaceAll(' ', '-'));
    expect(slugs).toEqual(THEME_PRESET_ORDER);
  });

  test('every preset but ours gives all 16 colours as six lower-case digits', () => {
    // Tints are made of these texts, and of no other way to write a colour.
    const faults = everyPalette().flatMap(({ name, palette }) => [
      ...PRESET_TOKENS.filter((token) => !/^#[\da-f]{6}$/.test(palette[token] ?? '')).map((token) => `${name} ${token}`),
      ...Object.keys(palette).filter((token) => !PRESET_TOKENS.some((known) => known === token)),
    ]);
    expect(faults).toEqual([]);
  });

  test('texts can be read on everything they stand on', () => {
    const pairs: [text: keyof ThemeColors, ground: keyof ThemeColors, ratio: number][] = [
      ['foreground', 'background', 7],
      ['foreground', 'secondary', 4.5],
      ['foreground', 'accent', 4.5],
      ['cardForeground', 'card', 7],
      ['primaryForeground', 'primary', 4.5],
      ['secondaryForeground', 'secondary', 4.5],
      ['accentForeground', 'accent', 4.5],
      ['mutedForeground', 'background', 4.5],
      ['mutedForeground', 'card', 4.5],
      ['mutedForeground', 'muted', 4.5],
      ['mutedForeground', 'secondary', 4.5],
      ['primary', 'background', 4.5],
      ['primary', 'card', 4.5],
      ['destructive', 'background', 4.5],
      ['destructive', 'card', 4.5],
      // White labels of buttons, large and bold.
      ['overlayForeground', 'primary', 3],
      ['destructiveForeground', 'destructive', 3],
      // Placeholders and empty tracks, which are no texts but have to show.
      ['muted', 'card', 1.12],
    ];
    const faults = everyPalette()
      .filter(({ key }) => !GIVEN.includes(key))
      .flatMap(({ name, scheme, palette }) => {
        const shown = applyThemePreset(colors[scheme], palette);
        return pairs
          .map(([text, ground, ratio]) => ({ text, ground, ratio, found: contrast(shown[text], shown[ground]) }))
          .filter(({ ratio, found }) => found < ratio)
          .map(({ text, ground, ratio, found }) => `${name}: ${text} on ${ground} ${found.toFixed(2)} < ${ratio}`);
      });
    expect(faults).toEqual([]);
  });

  test('links and what is chosen can be told from the words around them', () => {
    const faults = everyPalette()
      .filter(({ key }) => !GIVEN.includes(key))
      .flatMap(({ name, palette: { primary, foreground, mutedForeground } }) =>
        [foreground!, mutedForeground!].map((words) => ({ name, words, apart: distance(primary!, words) })),
      )
      .filter(({ apart }) => apart < 36);
    expect(faults).toEqual([]);
  });
});

describe('applyThemePreset', () => {
  const minimal = THEME_PRESETS['modern-minimal']!;

  test.each(SCHEMES)('our own preset leaves the %s base palette as it is', (scheme) => {
    expect(applyThemePreset(colors[scheme], THEME_PRESETS.orvanel![scheme])).toEqual(colors[scheme]);
  });

  test.each(SCHEMES)('the style sheet begins with the %s base palette', (scheme) => {
    const css = readFileSync(join(__dirname, 'global.css'), 'utf8');
    const [, block] = new RegExp(`@variant ${scheme} \\{([^}]*)\\}`).exec(css)!;
    for (const [name, color] of Object.entries(themeStyleVariables(colors[scheme]))) {
      expect(block).toContain(`${name}: ${color};`);
    }
  });

  test('derives what the preset does not name and keeps the rest of the base', () => {
    const before = { ...colors.light };
    expect(applyThemePreset(colors.light, minimal.light)).toEqual({
      ...colors.light,
      ...minimal.light,
      brand400: '#3b82f6',
      brand500: '#3b82f6',
      brand600: '#3b82f6',
      backgroundAlt: '#f3f4f6',
      surface: '#ffffff',
      ink700: '#333333',
      ink500: '#6b7280',
      ink300: '#e5e7eb',
      lineSoft: '#e5e7eb',
      tint5: 'rgba(59, 130, 246, 0.05)',
      tint6: 'rgba(59, 130, 246, 0.06)',
      tint8: 'rgba(59, 130, 246, 0.08)',
      tint10: 'rgba(59, 130, 246, 0.1)',
      tintBorder: 'rgba(59, 130, 246, 0.3)',
      textAccent: '#3b82f6',
      pastelPurple: '#e0f2fe',
      haloColor: 'rgba(59, 130, 246, 0.16)',
      btnGradientFrom: '#3b82f6',
      btnGradientTo: '#3b82f6',
      highlight: '#3b82f6',
    });
    expect(colors.light).toEqual(before);
  });

  test('a preset that marks dangers in white leaves their words readable', () => {
    const { light, dark } = THEME_PRESETS['neo-brutalism']!;
    expect(dark.destructive).toBe('#ffffff');
    expect(applyThemePreset(colors.dark, dark).destructiveForeground).toBe('#000000');
    expect(applyThemePreset(colors.light, light).destructiveForeground).toBe('#ffffff');
  });

  test.each([
    ['#3B82F6', 'rgba(59, 130, 246, 0.1)'],
    ['#000a0f', 'rgba(0, 10, 15, 0.1)'],
    ['#38f', '#38f'],
    ['rgba(1, 2, 3, 0.5)', 'rgba(1, 2, 3, 0.5)'],
  ])('a primary written %s tints as %s, in the dark scheme too', (primary, tint10) => {
    expect(applyThemePreset(colors.dark, { ...minimal.dark, primary })).toMatchObject({ tint10 });
  });
});

function everyPalette() {
  return THEME_PRESET_ORDER.filter((key) => key !== 'orvanel').flatMap((key) =>
    SCHEMES.map((scheme) => {
      const palette: PresetColors = THEME_PRESETS[key]![scheme];
      return { key, scheme, name: `${key} ${scheme}`, palette };
    }),
  );
}

/** Contrast ratio of the web accessibility guidelines, 1 to 21. */
function contrast(a: string, b: string) {
  const [dark, light] = [luminance(a), luminance(b)].toSorted((x, y) => x - y);
  return (light! + 0.05) / (dark! + 0.05);
}

function luminance(color: string) {
  const [red, green, blue] = channels(color).map((value) => {
    const channel = value / 255;
    return channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue!;
}

/** Between two colours of like brightness, which have no contrast and may still differ. */
function distance(a: string, b: string) {
  const other = channels(b);
  return Math.round(Math.hypot(...channels(a).map((value, index) => value - other[index]!)));
}

const channels = (color: string) => [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16));
