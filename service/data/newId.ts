/** An id as the real service gives them: 24 hexadecimal digits, the time first. */
export function newId() {
  const random = Array.from(crypto.getRandomValues(new Uint8Array(8)), (byte) =>
    byte.toString(16).padStart(2, '0'),
  );
  return (
    Math.floor(Date.now() / 1000)
      .toString(16)
      .padStart(8, '0') + random.join('')
  );
}
