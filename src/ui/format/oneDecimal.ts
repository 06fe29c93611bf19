/** 7.8 of 7.75: halves go up, also where the binary number lies a hair below them, as 8.35 does. */
export const oneDecimal = (value: number) => (Math.round(value * 10 + 1e-9) / 10).toFixed(1);
