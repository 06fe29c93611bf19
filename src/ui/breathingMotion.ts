/** Milliseconds from one breath to the next. */
export const PASS = 1400;

export const BREATHE = {
  '0%': { opacity: 0.84 },
  '50%': { opacity: 1 },
  '100%': { opacity: 0.84 },
};

export const SWEEP = {
  '0%': { opacity: 0, transform: [{ translateX: '-100%' }] },
  '18%': { opacity: 0.18 },
  '50%': { opacity: 0.36 },
  '82%': { opacity: 0.18 },
  '100%': { opacity: 0, transform: [{ translateX: '100%' }] },
} as const;
