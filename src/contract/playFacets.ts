/** How long a play took, in the order of the choices. */
export const PLAY_DURATIONS = ['lt3h', '3to6h', '6to12h', '12to24h', 'gt24h'] as const;
export type PlayDuration = (typeof PLAY_DURATIONS)[number];

export const PLAY_MODES = ['offline', 'voice', 'text'] as const;
export type PlayMode = (typeof PLAY_MODES)[number];
