import type { AnimationSource } from '#engine/animation/SkeletonSource';
import { ease, sharp, wave } from '../skeletons/motion';

/** The movements in which a cannon differs from others, at rest and when it fires. */
export interface Way {
  stand?: Partial<AnimationSource>;
  fire?: Partial<AnimationSource>;
}

/** How many seconds the movement of a resting cannon takes until it repeats. */
export const rest = 2;
const both = (...numbers: number[]) => ({ scaleX: ease(...numbers), scaleY: ease(...numbers) });
/** Times and angles of the right side, upwards. The left side does the same, mirrored. */
const sides = (...numbers: number[]) => ({
  right: { angle: ease(...numbers) },
  left: { angle: ease(...numbers.map((number, i) => (i % 2 ? -number : number))) },
});
const stir = (size: number, beats: number) => ({
  right: { angle: wave(rest, size, { beats }) },
  left: { angle: wave(rest, -size, { beats }) },
});

/** Swells and spits, for trunks and spouts. */
export const spit: Way = {
  fire: {
    bones: {
      barrel: {
        y: sharp(0, 0),
        scaleX: sharp(0, 1, 0.04, 1.2, 0.08, 0.8, 0.16, 1.1, 0.34, 1),
        scaleY: sharp(0, 1, 0.04, 0.84, 0.08, 1.14, 0.16, 0.95, 0.34, 1),
      },
    },
  },
};
/** Strikes forwards with its beak or horn. */
export const peck: Way = {
  fire: { bones: { root: { y: sharp(0, 0, 0.03, -12, 0.06, 16, 0.12, -5, 0.2, 0) }, barrel: { y: sharp(0, 0, 0.05, 6, 0.2, 0) } } },
};
/** Claps its claws or hammers together. */
export const snap: Way = { fire: { bones: sides(0, 0, 0.03, -14, 0.07, 30, 0.14, -6, 0.34, 0) } };
/** Beats its wings all the time. */
export const flap: Way = { stand: { bones: stir(9, 4) }, fire: { bones: sides(0, 0, 0.05, -24, 0.14, 22, 0.34, 0) } };
/** Opens like a flower. */
export const bloom: Way = {
  stand: { bones: stir(6, 1) },
  fire: {
    bones: {
      ...sides(0, 0, 0.08, -18, 0.34, 0),
      aura: both(0, 1, 0.08, 1.22, 0.34, 1),
      housing: both(0, 1, 0.04, 0.88, 0.12, 1.12, 0.34, 1),
    },
  },
};
/** Roars, with the head coming forwards. */
export const roar: Way = {
  fire: { bones: { housing: both(0, 1, 0.03, 0.94, 0.08, 1.17, 0.34, 1), aura: both(0, 1, 0.08, 1.28, 0.34, 1) } },
};
/** Trembles like a struck bell. */
export const ring: Way = {
  fire: { bones: { root: { y: sharp(0, 0), angle: sharp(0, 0, 0.05, -5, 0.11, 5, 0.17, -4, 0.23, 3, 0.34, 0) } } },
};
/** Pushes its barrel together like a spyglass. */
export const slide: Way = { fire: { bones: { barrel: { y: sharp(0, 0, 0.04, 6, 0.08, -40, 0.16, -30, 0.34, 0) } } } };
/** Spins the needle or wheel in its middle. */
export const spin: Way = {
  stand: { bones: { core: { angle: wave(rest, 14) } } },
  fire: { bones: { core: { angle: ease(0, 0, 0.34, -360) } } },
};
/** Turns a somersault after the shot, about a point 30 above the one that cannons turn about. */
export const tumble: Way = {
  fire: {
    bones: {
      root: {
        angle: turnOver((turn) => turn * 180),
        x: turnOver((turn) => 30 * Math.sin(turn * Math.PI)),
        y: turnOver((turn) => 30 - 30 * Math.cos(turn * Math.PI)),
      },
      barrel: { y: sharp(0, 0), scaleX: sharp(0, 1) },
    },
    slots: { blast: { alpha: sharp(0.03, 0, 0.05, 1, 0.08, 0) }, light: { alpha: sharp(0.03, 0, 0.05, 1, 0.08, 0) } },
  },
};
function turnOver(value: (turn: number) => number) {
  return sharp(...[0, 1, 2, 3, 4, 5, 6].flatMap((step) => [0.08 + 0.015 * step, value(step / 6)]));
}
