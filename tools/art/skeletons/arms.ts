import { line, short } from '../draw';
import { cut } from './cut';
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
  const sections = joints.map((far, i) => section(drawing, far, joints[i + 1], i === 0 ? 0 : halfAt(along, -far), ink));
  const limbs: Record<string, Limb> = {};
  const [first] = Object.keys(all);
  for (const [name, { depth = 0, curl, ...root }] of Object.entries(all)) {
    sections.forEach((picture, i) => {
      const step = (joints[i - 1] ?? 0) - (joints[i] ?? 0);
      limbs[`${name}${i}`] = {
        ...(i === 0 ? root : { on: `${name}${i - 1}`, at: step, angle: Math.round(between(curl, (i - 1) / (joints.length - 2))) }),
        ...(name === first ? { picture } : { like: `${first}${i}` }),
        // The thin end lies below the thick one.
        depth: depth - i * 0.01,
      };
    });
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

/**
 * The drawing between two joints. About the first one it is round, with an outline of its own, and lies under the section
 * before: so a bend shows neither a gap nor a corner. The root, whose half is 0, has its own end.
 */
function section(drawing: string, from: number, to = 999, half: number, ink: string) {
  const r = short(half + outline / 2);
  const cap = half ? `M0-${r}A${r} ${r} 0 0 1 0 ${r}` : 'M999-999V999';
  const clip = `<clipPath id="part"><path d="${cap}L0 999H${from - to}V-999H0Z"/></clipPath>`;
  return cut(drawing, [-from, 0])
    .replace('</defs>', `${clip}</defs><g clip-path="url(#part)">`)
    .replace('</svg>', `</g>${half ? line(cap, ink, outline) : ''}</svg>`);
}

/** Half the width at a place of a line that runs to the left. */
function halfAt(along: string, x: number) {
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
