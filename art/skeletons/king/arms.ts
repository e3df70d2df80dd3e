import type { BoneTracks, Key } from '#engine/animation/SkeletonSource';
import type { Point } from '../../draw';
import { hundredth } from '../../rounding';
import { type Reach, reach } from '../reach';

const upper = 86;
const fore = 88;
const sides = {
  Left: { shoulder: [-112, -44], upper, fore, elbow: -1 },
  Right: { shoulder: [112, -44], upper, fore, elbow: 1 },
} satisfies Record<string, Reach>;
type Side = keyof typeof sides;

/** How the guitar is held: the place where the strings are struck, and the angle of its neck. */
export interface Hold {
  x: number;
  y: number;
  turn: number;
}
export const held: Hold = { x: -44, y: 74, turn: 15 };

/** Converts a place on the guitar, along its neck and across it, to a place on the figure. */
export function onGuitar({ x, y, turn }: Hold, [along, across]: Point): Point {
  const lean = (turn * Math.PI) / 180;
  return [x + along * Math.cos(lean) - across * Math.sin(lean), y - along * Math.sin(lean) - across * Math.cos(lean)];
}
/** The places of the wrists on the guitar while he plays. */
export const strings: Point = [-42, 30];
export const frets: Point = [178, -10];

export interface Pose {
  guitar: Hold;
  /** The places of the wrists on the figure, and the angles by which the hands are turned. */
  left: Point;
  right: Point;
  leftTurn?: number;
  rightTurn?: number;
}

const hands: Record<Side, number> = { Left: -10, Right: 22 };

const rest: Pose = { guitar: held, left: onGuitar(held, strings), right: onGuitar(held, frets) };

/** The angles of an arm's limbs in a pose. The upper arm's is the angle on the whole figure, the others' the angle to the limb before. */
function angles(side: Side, { left, right, leftTurn = 0, rightTurn = 0 }: Pose) {
  const arm = reach(sides[side], side === 'Left' ? left : right);
  const hand = hands[side] + (side === 'Left' ? leftTurn : rightTurn);
  return [arm.upper, arm.fore - arm.upper, hand - arm.fore] as const;
}

/** The angles of an arm's limbs at rest. */
export function armAngles(side: Side) {
  const [shoulder, elbow, wrist] = angles(side, rest);
  return { upper, fore, shoulder, elbow, wrist };
}

/** The movement of the guitar and the arms. The arms bend so that the hands are where the pose wants them. */
export function plays(duration: number, pose: (time: number) => Pose): Record<string, BoneTracks> {
  const count = Math.ceil(duration * 15);
  const poses = Array.from({ length: count + 1 }, (_, i) => [(duration * i) / count, pose((duration * i) / count)] as const);
  const keys = (value: (pose: Pose) => number) => poses.map(([time, at]): Key => [hundredth(time), hundredth(value(at))]);
  const bones: Record<string, BoneTracks> = {
    guitar: {
      x: keys(({ guitar }) => guitar.x - held.x),
      y: keys(({ guitar }) => held.y - guitar.y),
      angle: keys(({ guitar }) => guitar.turn - held.turn),
    },
  };
  for (const side of ['Left', 'Right'] as const) {
    const still = angles(side, rest);
    ['arm', 'fore', 'hand'].forEach((limb, part) => {
      let last = 0;
      bones[limb + side] = {
        angle: keys((at) => {
          // The limb turns the shorter way from the moment before.
          const turn = (angles(side, at)[part] ?? 0) - (still[part] ?? 0);
          last = turn - 360 * Math.round((turn - last) / 360);
          return last;
        }),
      };
    });
  }
  return bones;
}
