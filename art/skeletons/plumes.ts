import { across, clipped, line, oval, type Point, pointsOf, shape, smooth, tube } from '../draw';
import { cut } from './cut';
import type { Part } from './swimmer';

const ink = '#5c0a1e';

/** A burning feather, 130 long. It is drawn lying flat from (0,0) to the right. The colours are those from its root to its tip. */
export const flameFeather = (...colours: string[]) => {
  const d = smooth(
    '0,-4 0,-4 26,-10 58,-17 76,-24 76,-24 74,-15 100,-22 100,-22 97,-11 136,-8 136,-8 108,3 116,13 116,13 92,11 86,20 86,20 68,14 34,10 0,4 0,4',
  );
  const heart = smooth('4,0 40,-6 78,-9 112,-4 84,6 40,6');
  return (
    line(d, ink, 6.4) +
    shape(d, across(...colours)) +
    clipped(d, shape(heart, '#ffe87a90') + line('M8 -2L96 -4', '#8f102c', 2.6)) +
    gem(84, -1, 1)
  );
};

/** A long tail feather with a flame and an eye at its end, 230 long. */
export const tailPlume = (() => {
  const stem = smooth(tube('0,0,5 60,10,4.4 120,10,3.6 170,-2,3'));
  const end = smooth(
    '128,8 146,-14 168,-24 184,-36 184,-36 186,-24 208,-34 208,-34 204,-20 246,-26 246,-26 216,-6 232,2 232,2 206,6 208,18 208,18 186,14 160,20 142,16',
  );
  return (
    line(stem + end, ink, 6.4) +
    shape(stem, across('#9c1238', '#ff7a2a')) +
    shape(end, across('#f0302e', '#ff9a2a 45%', '#ffee8a')) +
    clipped(end, shape(smooth('140,8 164,-10 212,-20 188,4 160,12'), '#ffe87a90')) +
    gem(180, -7, 1.5)
  );
})();

function gem(x: number, y: number, size: number) {
  return (
    oval(x, y, 8.4 * size, 6.6 * size, '#8f102c') +
    oval(x, y, 5.6 * size, 4.2 * size, '#4ff0e0') +
    oval(x - 1.4 * size, y - 1.4 * size, 1.8 * size, 1.4 * size, '#fff')
  );
}

/** A flame that flies to the right and trails to the left. */
export const flame = (size: number) => {
  const tongue = (part: number) => {
    const points = pointsOf('-2.7,-.3 -1.2,-.55 -.2,-.95 .65,-.75 1,0 .65,.7 -.1,.85 -.8,.62 -1.9,.75 -1.3,.2');
    return smooth(points.map(([x, y]): Point => [x * size * part, y * size * part]));
  };
  return shape(tongue(1), '#ff4a1a') + shape(tongue(0.74), '#ff9f2a') + shape(tongue(0.44), '#fff2a0');
};

interface Fan extends Pick<Part, 'behind' | 'flap'> {
  /** The joint, the angle in degrees and the size of the first and of the last feather. */
  from: readonly [joint: Point, angle: number, scale: number];
  to: readonly [joint: Point, angle: number, scale: number];
  /** The name of the part whose picture the feathers show, or a picture of their own. */
  like?: string;
  feather?: string;
  lag?: number;
}

/** Feathers side by side. Each swings a little later than the one before. */
export function fan(name: string, count: number, { from, to, like, feather = '', lag = 0, ...look }: Fan): Record<string, Part> {
  return Object.fromEntries(
    Array.from({ length: count }, (_, i): [string, Part] => {
      const between = (a: number, b: number) => a + ((b - a) * i) / Math.max(1, count - 1);
      const joint: Point = [between(from[0][0], to[0][0]), between(from[0][1], to[0][1])];
      const source = like ?? (i > 0 ? `${name}0` : undefined);
      return [
        `${name}${i}`,
        {
          ...look,
          joint,
          angle: between(from[1], to[1]),
          scale: between(from[2], to[2]),
          lag: lag + i * 0.07,
          ...(source ? { like: source } : { picture: cut(feather) }),
        },
      ];
    }),
  );
}
