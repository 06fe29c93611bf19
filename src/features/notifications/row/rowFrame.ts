/** The card of a notification, and of what holds its place. */
export const ROW_FRAME = 'mx-4 mb-2.5 flex-row gap-3 overflow-hidden rounded-2xl py-3.5 pr-3.5 pl-4';
