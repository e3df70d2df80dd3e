import { down, line, type Point, pair, shape } from '../draw';

/**
 * A stripe around the body at x. It is curved forwards, because the body is round. It is 140 high, and the fish cuts it off at its edge.
 */
export function stripe(x: number, width: number, { bow = 8, lean = 0, paint = down('#fff', '#fff 60%', '#cfd9ea'), ink = '' } = {}) {
  const d = `M${x + lean} -70Q${x + bow} 0 ${x - lean} 70L${x + width - lean} 70Q${x + width + bow} 0 ${x + width + lean} -70Z`;
  return (ink ? line(d, ink, 5) : '') + shape(d, paint);
}

/** Scales all over a box, with their round ends towards the tail. */
export function scales([left, top]: Point, [right, bottom]: Point, size: number, colour: string) {
  let d = '';
  for (let column = 0; left + (column * size) / 2 < right; column++) {
    const x = left + (column * size) / 2;
    let y = top + (column % 2) * (size / 2);
    d += `M${pair([x, y])}`;
    for (; y < bottom; y += size) d += `Q${pair([x - size, y + size / 2])} ${pair([x, y + size])}`;
  }
  return line(d, colour, size * 0.1);
}
