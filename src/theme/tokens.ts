/**
 * Holds the app's design values: two base palettes, the list of colours a preset supplies, and the
 * scales for spacing, corners and text. Types derived from the palettes and lists let the compiler
 * catch a misspelt token. A palette, either a base one or one of the same shape, goes through
 * `themeStyleVariables`, which picks the styled tokens and turns each name into a CSS-style
 * variable name. Nothing here keeps state, so the same palette gives the same variables.
 */
export type ColorScheme = 'light' | 'dark';

/** The two base palettes. A colour preset replaces 16 of these colours and derives others from them. */
export const colors = {
  light: {
    primary: '#5a5fd8',
    primaryForeground: '#ffffff',
    brand300: '#b9bcff',
    brand400: '#9396f7',
    brand500: '#7b7ff0',
    brand600: '#5a5fd8',
    background: '#faf9fc',
    backgroundAlt: '#f3f2fa',
    foreground: '#1c1a24',
    card: '#ffffff',
    cardForeground: '#1c1a24',
    surface: '#ffffff',
    secondary: '#f1f1ff',
    secondaryForeground: '#1c1a24',
    muted: '#f1f1ff',
    mutedForeground: '#74708b',
    accent: '#e7e7ff',
    accentForeground: '#1c1a24',
    ink700: '#3c3950',
    ink500: '#6f6b88',
    ink300: '#c9c5dd',
    border: '#e9e6f2',
    input: '#e9e6f2',
    lineSoft: '#efecf6',
    tint5: 'rgba(90, 95, 216, 0.05)',
    tint6: 'rgba(90, 95, 216, 0.06)',
    tint8: 'rgba(90, 95, 216, 0.08)',
    tint10: 'rgba(90, 95, 216, 0.1)',
    tintBorder: 'rgba(90, 95, 216, 0.3)',
    textAccent: '#5a5fd8',
    pastelPurple: '#e7e7ff',
    pastelPeach: '#ffe9df',
    pastelGreen: '#e2f0e5',
    glass: 'rgba(255, 255, 255, 0.82)',
    glassBorder: 'rgba(28, 26, 36, 0.06)',
    haloColor: 'rgba(147, 150, 247, 0.16)',
    btnGradientFrom: '#7b7ff0',
    btnGradientTo: '#5a5fd8',
    destructive: '#ef4444',
    destructiveForeground: '#ffffff',
    success: '#22c55e',
    warning: '#f59e0b',
    info: '#3b82f6',
    ring: '#5a5fd8',
    highlight: '#5a5fd8',
    rating: '#f4a93f',
    ratingForeground: '#ffffff',
    overlay: 'rgba(0, 0, 0, 0.5)',
    overlayStrong: 'rgba(0, 0, 0, 0.72)',
    overlayForeground: '#ffffff',
  },
  dark: {
    primary: '#9396f7',
    primaryForeground: '#161927',
    brand300: '#b9bcff',
    brand400: '#9396f7',
    brand500: '#7b7ff0',
    brand600: '#5a5fd8',
    background: '#161927',
    backgroundAlt: '#1a1726',
    foreground: '#eceefd',
    card: '#1f2233',
    cardForeground: '#eceefd',
    surface: 'rgba(255, 255, 255, 0.05)',
    secondary: '#242739',
    secondaryForeground: '#eceefd',
    muted: 'rgba(255, 255, 255, 0.12)',
    mutedForeground: '#8c90ad',
    accent: '#2c2f47',
    accentForeground: '#eceefd',
    ink700: 'rgba(236, 238, 253, 0.85)',
    ink500: '#aeb2d6',
    ink300: '#5d6a80',
    border: 'rgba(255, 255, 255, 0.08)',
    input: 'rgba(255, 255, 255, 0.08)',
    lineSoft: 'rgba(255, 255, 255, 0.06)',
    tint5: 'rgba(147, 150, 247, 0.08)',
    tint6: 'rgba(147, 150, 247, 0.08)',
    tint8: 'rgba(147, 150, 247, 0.12)',
    tint10: 'rgba(147, 150, 247, 0.15)',
    tintBorder: 'rgba(147, 150, 247, 0.45)',
    textAccent: '#b9bcff',
    pastelPurple: '#3a3d5c',
    pastelPeach: '#4a3d3c',
    pastelGreen: '#39494a',
    glass: 'rgba(22, 25, 39, 0.85)',
    glassBorder: 'rgba(255, 255, 255, 0.1)',
    haloColor: 'rgba(147, 150, 247, 0.22)',
    btnGradientFrom: '#a9acff',
    btnGradientTo: '#5a5fd8',
    destructive: '#ef4444',
    destructiveForeground: '#ffffff',
    success: '#22c55e',
    warning: '#f59e0b',
    info: '#3b82f6',
    ring: '#9396f7',
    highlight: '#9396f7',
    rating: '#f4c95d',
    ratingForeground: '#161927',
    overlay: 'rgba(0, 0, 0, 0.7)',
    overlayStrong: 'rgba(0, 0, 0, 0.82)',
    overlayForeground: '#ffffff',
  },
} as const satisfies Record<ColorScheme, Record<string, string>>;

/**
 * The keys come from the light palette and the values widen from exact literals to `string`, so a
 * palette with other colours still fits. A key added to light but not to dark makes `colors.dark`
 * unassignable to this type.
 */
export type ThemeColors = Record<keyof typeof colors.light, string>;

/** The colours that a preset gives. The others follow them. */
export const PRESET_TOKENS = [
  'primary',
  'primaryForeground',
  'background',
  'foreground',
  'card',
  'cardForeground',
  'secondary',
  'secondaryForeground',
  'muted',
  'mutedForeground',
  'accent',
  'accentForeground',
  'border',
  'input',
  'destructive',
  'ring',
] as const satisfies readonly (keyof ThemeColors)[];

/** The colours that class names know, each as the style variable of its name. */
const STYLED_TOKENS = [...PRESET_TOKENS, 'destructiveForeground', 'ink700', 'ink500', 'textAccent'] as const;

/**
 * Gives one variable for each of the 20 styled tokens: the 16 preset ones and four more. Other
 * palette entries, such as `glass` or `tint5`, are left out, so a class name can use a new colour
 * only after it joins `STYLED_TOKENS`.
 */
export function themeStyleVariables(palette: ThemeColors): Record<`--${string}`, string> {
  return Object.fromEntries(STYLED_TOKENS.map((token) => [variableName(token), palette[token]]));
}

function variableName(token: string) {
  // Each capital letter and each whole run of digits gets a hyphen before it: `cardForeground`
  // becomes `--color-card-foreground`, and `ink700` becomes `--color-ink-700`, not
  // `--color-ink-7-0-0`. Renaming a token therefore renames its variable too.
  return `--color-${token.replace(/[A-Z]|\d+/g, (part) => `-${part.toLowerCase()}`)}`;
}

export const spacing = { xs: 4, sm: 8, md: 12, lg: 16, xl: 20, '2xl': 24, '3xl': 32, '4xl': 40 } as const;

/**
 * Some names share a number, such as `thumb` and `lg` at 12 or `card` and `xl` at 16, but they are
 * separate entries, so changing one leaves the other. `full` exceeds half the side of ordinary
 * elements, which rounds their ends completely.
 */
export const borderRadius = {
  none: 0,
  sm: 4,
  tag: 5,
  chip: 6,
  md: 8,
  quote: 9,
  thumb: 12,
  lg: 12,
  emphasis: 14,
  xl: 16,
  card: 16,
  hero: 20,
  '2xl': 20,
  full: 9999,
} as const;

/**
 * The step names match those of `spacing` but the numbers differ: `md` is 16 here and 12 there, so
 * the scales can't be swapped.
 */
export const fontSize = { xs: 12, sm: 14, md: 16, lg: 18, xl: 20, '2xl': 24, '3xl': 30, '4xl': 36 } as const;

/**
 * Weights are strings, a form that React Native's `fontWeight` style accepts; `as const` keeps
 * them as literals rather than plain `string`, which that style's type would reject.
 */
export const fontWeight = { normal: '400', medium: '500', semibold: '600', bold: '700' } as const;

/** What the floating tab dock covers: tab screens add it to the bottom inset of their scrolling content. */
export const DOCK_CLEARANCE = 112;
