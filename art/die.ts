import { dots, faded, line, type Point, polygon, shape, short, slant } from './draw';
import { star } from './items';

type Vector = readonly [x: number, y: number, z: number];

export interface DieLook {
  ink: string;
  shade: string;
  /** The colours of a side, from the light to the shade. */
  body: readonly [string, string];
  pips: string;
  /** The colour of the star, which stands for a one. */
  star: string;
}

/** The places of the pips on each side, from -1 to 1. */
const pips: readonly Point[][] = (
  ['', '-1,-1 1,1', '-1,-1 0,0 1,1', '-1,-1 1,-1 -1,1 1,1', '-1,-1 1,-1 0,0 -1,1 1,1', '-1,-1 1,-1 -1,0 1,0 -1,1 1,1'] as const
).map((places) => (places ? places.split(' ').map((place) => place.split(',').map(Number) as unknown as Point) : []));

/** The direction in which each side faces, and the two directions along it. Opposite sides have seven pips together. */
const sides: readonly (readonly [out: Vector, right: Vector, up: Vector])[] = [
  [
    [0, 0, 1],
    [1, 0, 0],
    [0, 1, 0],
  ],
  [
    [0, 1, 0],
    [1, 0, 0],
    [0, 0, -1],
  ],
  [
    [1, 0, 0],
    [0, 0, -1],
    [0, 1, 0],
  ],
  [
    [-1, 0, 0],
    [0, 0, 1],
    [0, 1, 0],
  ],
  [
    [0, -1, 0],
    [1, 0, 0],
    [0, 0, 1],
  ],
  [
    [0, 0, -1],
    [-1, 0, 0],
    [0, 1, 0],
  ],
];

/** Turns a vector about the three axes, one after the other, by angles in degrees. */
function turned([x, y, z]: Vector, [ax, ay, az]: Vector): Vector {
  const turn = (a: number, b: number, angle: number) => {
    const [sin, cos] = [Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180)];
    return [a * cos - b * sin, a * sin + b * cos] as const;
  };
  const [y1, z1] = turn(y, z, ax);
  const [z2, x1] = turn(z1, x, ay);
  const [x2, y2] = turn(x1, y1, az);
  return [x2, y2, z2];
}

const plane = 'M-62 -90L62 -90Q90 -90 90 -62L90 62Q90 90 62 90L-62 90Q-90 90 -90 62L-90 -62Q-90 -90 -62 -90Z';

/** A die centred on (0,0). `half` is the distance from the middle to each side. The die is turned by each of the `turns` in order. */
export function die(half: number, turns: readonly Vector[], { ink, shade, body, pips: dark, star: red }: DieLook): string {
  const seen = sides
    .map((side, i) => ({ i, axes: side.map((axis) => turns.reduce(turned, axis)) as [Vector, Vector, Vector] }))
    .filter(({ axes: [[, , out]] }) => out > 0.02);
  const outlines = seen.map(({ axes: [out, right, up] }) => {
    const corner = (x: number, y: number): Point => [
      half * (out[0] + x * right[0] + y * up[0]) * 0.9,
      -half * (out[1] + x * right[1] + y * up[1]) * 0.9,
    ];
    const side = 0.92;
    return polygon([corner(-side, -side), corner(side, -side), corner(side, side), corner(-side, side)]);
  });
  const faces = seen.map(({ i, axes: [out, right, up] }) => {
    const matrix = [right[0], -right[1], -up[0], up[1], 100 * out[0], -100 * out[1]].map((value) => short((value * half) / 100, 4));
    const places = (pips[i] ?? []).map(([x, y]): Point => [x * 48, y * 48]);
    const marks = i === 0 ? shape(star(72), red) : dots(places, dark, 36);
    // The light comes from above left.
    const shadow = 0.46 - out[2] * 0.46 - out[1] * 0.26 + out[0] * 0.24;
    return `<g transform="matrix(${matrix.join(' ')})">${shape(plane, slant(...body))}${marks}${faded(Math.max(0, shadow), shape(plane, shade))}</g>`;
  });
  const round = half * 0.2;
  return (
    outlines.map((d) => line(d, ink, round + half * 0.18)).join('') +
    outlines.map((d) => line(d, body[1], round) + shape(d, body[1])).join('') +
    faces.join('')
  );
}

/** The turns that make each side face the viewer. The list begins with side 0. */
export const showing: readonly Vector[] = [
  [0, 0, 0],
  [90, 0, 0],
  [0, -90, 0],
  [0, 90, 0],
  [-90, 0, 0],
  [0, 180, 0],
];
