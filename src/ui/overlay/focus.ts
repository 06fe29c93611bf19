// The phone's screen reader moves by itself when what it read goes out of reach.

export function rememberFocus(): () => void {
  return () => undefined;
}

export function moveFocusInto(_box: unknown): void {}
