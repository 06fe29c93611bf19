import { useAge } from './useAge';

/** A part of a text: "3 hours ago". It alone is drawn anew when that has changed. */
export const Age = ({ time }: { time: Date | string }) => useAge(time);
