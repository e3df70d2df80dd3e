import { bounds, dice, line, type Point, pair, picture } from '../draw';

/** A jagged bolt of lightning between two points. It gets thinner towards its end, and smaller bolts branch off. */
export function bolt(from: Point, to: Point, width: number, seed: number, branches = 4): string {
  const roll = dice(seed);
  const strike = (a: Point, b: Point): Point[] => {
    const long = Math.hypot(b[0] - a[0], b[1] - a[1]);
    if (long < width * 4.4) return [b];
    const aside = (roll() - 0.5) * 0.62 * long;
    const part = 0.35 + roll() * 0.3;
    const middle: Point = [
      a[0] + (b[0] - a[0]) * part - ((b[1] - a[1]) / long) * aside,
      a[1] + (b[1] - a[1]) * part + ((b[0] - a[0]) / long) * aside,
    ];
    return [...strike(a, middle), ...strike(middle, b)];
  };
  const path = (points: Point[]) => `M${points.map(pair).join('L')}`;
  const trunk = [from, ...strike(from, to)];
  const twigs = Array.from({ length: branches }, (_, i) => {
    const start = trunk[Math.floor(((i + 0.5 + roll() * 0.5) / (branches + 1)) * trunk.length)] ?? from;
    const reach = 0.12 + roll() * 0.12;
    const [dx, dy] = [(to[0] - from[0]) * reach, (to[1] - from[1]) * reach];
    const side = i % 2 ? 0.75 : -0.75;
    return path([start, ...strike(start, [start[0] + dx - dy * side, start[1] + dy + dx * side])]);
  }).join('');
  const half = Math.ceil(trunk.length * 0.6);
  // White inside, with violet and blue around it.
  return (
    [
      [7, '#5a3aff1c'],
      [4.6, '#6a5aff30'],
      [2.9, '#7a9aff60'],
    ]
      .map(
        ([times, colour]) =>
          line(path(trunk), String(colour), width * Number(times)) + line(twigs, String(colour), width * Number(times) * 0.5),
      )
      .join('') +
    line(path(trunk.slice(0, half + 1)) + path(trunk.slice(half)), '#a8e0ff', width * 1.3) +
    line(twigs, '#a8e0ff', width * 0.62) +
    line(path(trunk.slice(0, half + 1)), '#ffffff', width) +
    line(path(trunk.slice(half)), '#ffffff', width * 0.66) +
    line(twigs, '#ffffff', width * 0.3)
  );
}

/** Makes a picture of a drawing, with a margin for the light around its lines. (0,0) stays where it is. */
export function lit(drawing: string, margin: number): string {
  const { left, right, top, bottom } = bounds(drawing);
  return picture(Math.ceil(right - left + 2 * margin), Math.ceil(bottom - top + 2 * margin), drawing, [margin - left, margin - top]);
}
