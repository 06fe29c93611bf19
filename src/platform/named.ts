/** What a button is called, and the figure or choice that stands on it. */
export const named = (label: string | undefined, value?: string) => ({ 'aria-label': label, 'aria-valuetext': value });
