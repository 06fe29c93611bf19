/** What a button is called, and the figure or choice that stands on it. In browsers only sliders have values. */
export const named = (label: string | undefined, value?: string) => ({
  'aria-label': label && value ? `${label} ${value}` : label,
});
