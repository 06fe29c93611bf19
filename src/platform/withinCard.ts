/** For a link on a card that is itself pressed. */
export const withinCard = {};
