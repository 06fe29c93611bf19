/** In the order in which they are offered. */
export const TIMELINE_KINDS = ['home', 'local', 'federated'] as const;

export type TimelineKind = (typeof TIMELINE_KINDS)[number];
