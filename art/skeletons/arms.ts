import { chain } from './chain';
import type { Limb } from './figure';
import { wave } from './motion';

interface Shape {
  /** The arm lies flat and points to the left, with its joint at (0,0). */
  drawing: string;
  /** The line along which the arm was drawn: points with half the width there, as 'x,y,half'. */
  along: string;
  ink: string;
  /** The distances from the root at which the arm bends. */
  joints: readonly number[];
}

export interface Arm extends Pick<Limb, 'on' | 'at' | 'angle' | 'mirrored' | 'scale' | 'depth'> {
  /** The angles between the sections, in degrees: at the root, in between and at the tip. */
  curl: readonly number[];
}

/** How far outlines reach beyond the shape. */
const outline = 4;

/** Arms of the same shape that can bend everywhere. Each is a chain of sections, and all use the pictures of the first arm. */
export function arms({ drawing, along, ink, joints }: Shape, all: Record<string, Arm>) {
  const [first] = Object.keys(all);
  const places = joints.map((far, i) => [-far, i === 0 ? 0 : halfAt(along, -far)] as const);
  const limbs: Record<string, Limb> = {};
  for (const [name, { depth = 0, curl, ...root }] of Object.entries(all)) {
    const bends = joints.slice(1).map((_, i) => Math.round(between(curl, i / (joints.length - 2))));
    const like = name === first ? undefined : first;
    Object.assign(limbs, chain(name, { ...root, drawing, joints: places, ink, width: outline, curl: bends, depth, like }));
  }
  /** A wave that runs along each arm. The arms follow one after the other. */
  const swing = (duration: number, size: number, { beats = 1, lag = 0.12 } = {}) =>
    Object.fromEntries(
      Object.keys(all).flatMap((name, number) =>
        joints.map((_, i) => {
          const angle = wave(duration, size * (i === 0 ? 0.7 : 1), { beats, lag: lag * i + 0.37 * number });
          return [`${name}${i}`, { angle }];
        }),
      ),
    );
  return { limbs, swing };
}

/** Half the width at this place of a line that runs to the left. */
export function halfAt(along: string, x: number) {
  const points = along.split(' ').map((point) => point.split(',').map(Number));
  const i = points.findIndex(([next = 0]) => next <= x);
  const [fromX = 0, , from = 0] = points[i - 1] ?? [];
  const [toX = 0, , to = 0] = points[i] ?? [];
  return from + ((to - from) * (x - fromX)) / (toX - fromX);
}

/** The value at this part of a list of values, from 0 to 1. */
function between(values: readonly number[], part: number) {
  const at = Math.max(0, part) * (values.length - 1);
  const i = Math.min(values.length - 2, Math.floor(at));
  const [from = 0, to = from] = [values[i], values[i + 1]];
  return from + (to - from) * (at - i);
}
