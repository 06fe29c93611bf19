import type { PresetColors } from './presets';
import type { ThemeColors } from './tokens';

/** Lays a preset over a base palette and lets inks, lines, tints and gradients follow the preset's colours. */
export function applyThemePreset(base: ThemeColors, preset: PresetColors): ThemeColors {
  // Our own look has finer inks and tints than the rules below would give it.
  if (Object.keys(preset).length === 0) return base;

  const merged = { ...base, ...preset };
  const { primary, secondary, card, background, foreground, mutedForeground, accent, border } = merged;
  const isWhiteOnWhite = merged.destructive === merged.destructiveForeground;
  return {
    ...merged,
    destructiveForeground: isWhiteOnWhite ? background : merged.destructiveForeground,
    brand400: primary,
    brand500: primary,
    brand600: primary,
    backgroundAlt: secondary,
    surface: card,
    ink700: foreground,
    ink500: mutedForeground,
    ink300: border,
    lineSoft: border,
    tint5: withAlpha(primary, 0.05),
    tint6: withAlpha(primary, 0.06),
    tint8: withAlpha(primary, 0.08),
    tint10: withAlpha(primary, 0.1),
    tintBorder: withAlpha(primary, 0.3),
    textAccent: primary,
    pastelPurple: accent,
    haloColor: withAlpha(primary, 0.16),
    btnGradientFrom: primary,
    btnGradientTo: primary,
    highlight: primary,
  };
}

/** A colour that is not written as six hexadecimal digits stays as it is, opaque. */
function withAlpha(color: string, alpha: number) {
  const digits = /^#([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i.exec(color)?.slice(1);
  return digits ? `rgba(${digits.map((pair) => parseInt(pair, 16)).join(', ')}, ${alpha})` : color;
}
