import { chain } from './chain';
import type { Limb } from './figure';
import { wave } from './motion';

interface Shape {
  /** Lies flat, from its joint at (0,0) to the left. */
  drawing: string;
  /** The line that it was drawn along: points with half its width there, 'x,y,half'. */
  along: string;
  ink: string;
  /** How far from the root it bends. */
  joints: readonly number[];
}

export interface Arm extends Pick<Limb, 'on' | 'at' | 'angle' | 'mirrored' | 'scale' | 'depth'> {
  /** Degrees from one section to the next: at the root, on the way and at the tip. */
  curl: readonly number[];
}

/** Outlines reach so far over the shape. */
const outline = 4;

/** Arms of one shape that bend everywhere: each a chain of sections. The first one brings the pictures. */
export function arms({ drawing, along, ink, joints }: Shape, all: Record<string, Arm>) {
  const [first] = Object.keys(all);
  const places = joints.map((far, i) => [-far, i === 0 ? 0 : halfAt(along, -far)] as const);
  const limbs: Record<string, Limb> = {};
  for (const [name, { depth = 0, curl, ...root }] of Object.entries(all)) {
    const bends = joints.slice(1).map((_, i) => Math.round(between(curl, i / (joints.length - 2))));
    const like = name === first ? undefined : first;
    Object.assign(limbs, chain(name, { ...root, drawing, joints: places, ink, width: outline, curl: bends, depth, like }));
  }
  /** A wave runs along each arm, one after the other. */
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

/** Half the width at a place of a line that runs to the left. */
export function halfAt(along: string, x: number) {
  const points = along.split(' ').map((point) => point.split(',').map(Number));
  const i = points.findIndex(([next = 0]) => next <= x);
  const [fromX = 0, , from = 0] = points[i - 1] ?? [];
  const [toX = 0, , to = 0] = points[i] ?? [];
  return from + ((to - from) * (x - fromX)) / (toX - fromX);
}

/** The value at a part of the way through a few values. */
function between(values: readonly number[], part: number) {
  const at = Math.max(0, part) * (values.length - 1);
  const i = Math.min(values.length - 2, Math.floor(at));
  const [from = 0, to = from] = [values[i], values[i + 1]];
  return from + (to - from) * (at - i);
}
