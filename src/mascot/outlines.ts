/** A drop with its tip at (x, tip) and a half circle of radius r, centred at (x, y), for its lower end. */
export function dropOutline(x: number, tip: number, y: number, r: number) {
  const h = y - tip;
  const right = `c${0.4 * r} ${0.4 * h} ${r} ${0.6 * h} ${r} ${h}`;
  const left = `c0 ${-0.4 * h} ${0.6 * r} ${-0.6 * h} ${r} ${-h}`;
  return `M${x} ${tip}${right}a${r} ${r} 0 0 1 ${-2 * r} 0${left}z`;
}

/** Two diagonals across a square around (x, y). */
export function crossOutline(x: number, y: number, size: number) {
  const half = size / 2;
  return `M${x - half} ${y - half}l${size} ${size}M${x + half} ${y - half}l${-size} ${size}`;
}
