import { ball, eye, line, oval, type Point, type Points, pointsOf, shape, smooth } from '../draw';

interface Look {
  ink: string;
  iris: string;
  /** The colour of the lid. */
  skin: string;
  /** The line of the brow, from the forehead to the nose. */
  brow?: Points;
}

/** An eye that can wink, and that spins when its owner is caught. */
export function eyes(x: number, y: number, r: number, { ink, iris, skin, brow }: Look) {
  const frown = brow ? line(smooth(brow, false), ink, r * 0.55) : '';
  const lid = oval(x, y, r * 1.22, r * 1.22, ink) + oval(x, y, r, r, skin);
  const white = oval(x, y, r * 1.22, r * 1.22, ink) + oval(x, y, r, r, ball('#fff', '#fff 50%', '#b9d3ea'));
  const spiral = Array.from({ length: 15 }, (_, i): Point => {
    const [turn, reach] = [i * 0.75, (i / 14) * r * 0.82];
    return [x + Math.cos(turn) * reach, y + Math.sin(turn) * reach];
  });
  return {
    drawing: eye(x, y, r, { iris, ink }) + frown,
    shut: lid + line(`M${x - r} ${y + r * 0.1}Q${x} ${y + r * 0.8} ${x + r} ${y + r * 0.1}`, ink, r * 0.3) + frown,
    caught: white + line(smooth(spiral, false), ink, r * 0.2),
    joint: [x, y] as Point,
  };
}

/** Teeth side by side between two points. Seen from the first point towards the second, they grow to the right. */
export function teeth(gum: Points, sizes: readonly number[], ink: string) {
  const [[x0, y0], [x1, y1]] = pointsOf(gum) as [Point, Point];
  const [dx, dy] = [(x1 - x0) / sizes.length, (y1 - y0) / sizes.length];
  const length = Math.hypot(dx, dy);
  return sizes
    .map((size, i) => {
      const [x, y] = [x0 + dx * i, y0 + dy * i];
      const tip: Point = [x + dx * 0.45 - (dy / length) * size, y + dy * 0.45 + (dx / length) * size];
      const d = smooth([[x, y], [x, y], tip, tip, [x + dx, y + dy], [x + dx, y + dy]]);
      return line(d, ink, 3) + shape(d, '#fffbe8');
    })
    .join('');
}
