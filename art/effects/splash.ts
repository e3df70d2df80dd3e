/*
 * Builds the limbs, bone tracks and slot tracks of one splash, for a caller to merge into its
 * skeleton and animation. The three records are matched by name, so splashes in one figure need
 * different values of `name`. A splash either draws its own pictures or, through `like`, refers to
 * the limbs of another.
 */
import { glow, type Point, picture, shape } from '../draw';
import type { Limb } from '../skeletons/figure';
import { both, ease, sharp } from '../skeletons/motion';
import { flare, halo, spikes } from './light';
import { seen } from './moves';
import { scatter } from './scatter';
import { bubble, foam } from './smoke';

interface Splash {
  at: Point;
  time: number;
  size?: number;
  depth?: number;
  seed?: number;
  /** The name of another splash whose pictures are used. */
  like?: string;
}

const light = '#a8e4ff';
/**
 * The full star is plain blue and a smaller one glows, so star(0.84) on top of star(1) leaves a
 * blue edge: 190 shrinks to 159.6 and 80 to 67.2.
 */
const star = (size: number) =>
  shape(spikes(13, 190 * size, 80 * size, 4), size < 1 ? glow('#ffffff 45%', '#d4f6ff 70%', '#5ac0ff') : '#1450b0');

/** A heavy thing hits the water: a star, rings that spread, foam and bubbles. */
export function splash(name: string, { at, time, size = 1, depth = 5, seed = 3, like = name }: Splash) {
  const own = like === name;
  // `make` is a function so that a splash that borrows does not draw the picture. `more` is spread
  // last, so it can replace the scale and depth set here.
  const part = (of: string, make: () => string, more: Partial<Limb>): Record<string, Limb> => ({
    [name + of]: { on: 'root', at, scale: size, alpha: 0, depth, ...(own ? { picture: make() } : { like: like + of }), ...more },
  });
  // A borrowed burst points at the first piece of the other one: `like` 'a' with 'Foam' gives
  // 'aFoam0'.
  const burst = (of: string, thing: string, count: number, reach: number, flight: number, grown: number) =>
    scatter(name + of, {
      ...(own ? { things: [thing] } : { like: `${like + of}0` }),
      count,
      start: time + 0.02,
      flight,
      reach: reach * size,
      sink: -60 * size,
      from: at,
      size: size * grown,
      depth: depth + 0.2,
      seed,
    });
  const [puffs, bubbles] = [burst('Foam', foam, 12, 240, 0.6, 0.6), burst('Bubble', bubble, 14, 380, 1, 0.9)];
  const [ring, second, flashed] = [`${name}Ring`, `${name}Second`, `${name}Flash`];
  // The rings grow wider than high, 2 by 1.1 for the first, as if they lay on the water. The
  // second starts 0.12 later.
  return {
    limbs: {
      ...part('Ring', () => picture(240, 240, halo(118, light, 0.24)), { glow: true, scale: 1.8 * size }),
      [second]: { on: 'root', at, like: `${like}Ring`, glow: true, scale: 1.8 * size, alpha: 0, depth } satisfies Limb,
      ...puffs.limbs,
      ...bubbles.limbs,
      ...part('Star', () => picture(400, 400, star(1) + star(0.84)), { depth: depth + 0.4 }),
      ...part('Flash', () => picture(240, 240, flare(118, light, 5, 11)), { glow: true, scale: 2.4 * size, depth: depth + 0.5 }),
    },
    bones: {
      [ring]: { scaleX: ease(time, 0.3, time + 0.6, 2), scaleY: ease(time, 0.16, time + 0.6, 1.1) },
      [second]: { scaleX: ease(time + 0.12, 0.3, time + 0.8, 1.7), scaleY: ease(time + 0.12, 0.16, time + 0.8, 0.9) },
      [`${name}Star`]: {
        ...both(sharp(time, 0.4, time + 0.05, 1.1, time + 0.14, 0.94, time + 0.2, 0.5)),
        angle: sharp(time, -8, time + 0.2, 10),
      },
      [flashed]: both(sharp(time, 0.3, time + 0.06, 1.1, time + 0.4, 0.7)),
      ...puffs.bones,
      ...bubbles.bones,
    },
    slots: {
      [ring]: seen(time, time + 0.6, { soft: 0.4 }),
      [second]: seen(time + 0.12, time + 0.8, { soft: 0.5, full: 0.8 }),
      [`${name}Star`]: seen(time, time + 0.2, { soft: 0.06 }),
      [flashed]: seen(time, time + 0.4, { soft: 0.3 }),
      ...puffs.slots,
      ...bubbles.slots,
    },
  };
}
