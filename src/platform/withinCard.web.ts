/** For a link on a card that is itself pressed. Browsers allow no button within another: keys reach the card alone. */
export const withinCard = { role: undefined, tabIndex: -1 as const };
