/** Stands in for the styling engine's colour library (see metro.config.js): nothing needs to be translated. */
export const parse = () => undefined;
