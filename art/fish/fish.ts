import {
  bentDrawing,
  bounds,
  clipped,
  down,
  edge,
  eye,
  fitted,
  line,
  type Point,
  type Points,
  palette,
  pointsOf,
  shade,
  shape,
  smooth,
} from '../draw';
import { beatFin, drawFin, type Fin } from './fin';
import { type Sway, sway } from './sway';

export interface Fish extends Partial<Sway> {
  /** The body's outline, from the nose along the back to the tail, and back along the belly. */
  body: Points;
  /** The colours from the back to the belly. */
  skin: readonly string[];
  ink: string;
  rim?: string;
  /** The thickness of the outline. */
  width?: number;
  /** Fins behind the body. */
  fins: readonly Fin[];
  finPaint: string;
  /** Fins on the side that faces the viewer. */
  side?: readonly Fin[];
  /** A drawing behind the fins and the body. */
  behind?: string;
  /** Stripes, spots and scales, cut off at the body's edge. */
  marks?: string;
  eye: readonly [x: number, y: number, r: number];
  iris?: string;
  /** Drawings on the body, such as the mouth, a cheek or whiskers. */
  face?: string;
}

/** The frames of a fish that swims to the right, in a picture that is just large enough. */
export function fish(kind: Fish) {
  const { ink, width = 2.6 } = kind;
  const body = smooth(kind.body);
  const fins = kind.fins.map((fin) => drawFin(fin, kind.finPaint, ink, width));
  const side = (kind.side ?? []).map((fin) => drawFin(fin, kind.finPaint, ink, width * 0.8));
  const trunk =
    line(body, ink, width) +
    shape(body, down(...kind.skin)) +
    clipped(body, kind.marks ?? '') +
    shape(body, shade(ink)) +
    edge(body, 'below', width * 1.2, `${kind.rim ?? palette.rim}c0`) +
    gloss(pointsOf(kind.body));
  const head = eye(...kind.eye, { iris: kind.iris, ink }) + (kind.face ?? '');
  const back = (kind.behind ?? '') + line(body, ink, width * 2);

  const all = bounds(back + fins.join('') + side.join('') + head);
  const move = { nose: all.right, tail: all.left, swing: 0.2, ...kind };
  const beat = (drawings: string[], kinds: readonly Fin[], time: number) =>
    drawings.map((drawing, i) => beatFin(drawing, kinds[i] as Fin, time)).join('');
  const draw = (time: number) =>
    bentDrawing(back + beat(fins, kind.fins, time) + trunk + head + beat(side, kind.side ?? [], time), sway(move, time));

  return fitted(draw, width + 1);
}

/** The light along the back, with a point at both ends. */
function gloss(body: readonly Point[]) {
  const ys = body.map((p) => p[1]);
  const axis = (Math.min(...ys) + Math.max(...ys)) / 2;
  const tail = body.reduce((least, p, i) => (p[0] < (body[least]?.[0] ?? 0) ? i : least), 0);
  const back = body.slice(1, tail).filter((p) => p[1] < axis);
  const inside = (depth: number) => back.map(([x, y]): Point => [x, y + (axis - y) * depth]);
  const [upper, lower] = [inside(0.2), inside(0.46).slice(1, -1).reverse()];
  const [start, end] = [upper[0] as Point, upper[upper.length - 1] as Point];
  return shape(smooth([start, ...upper, end, ...lower]), down('#ffffffa0', '#ffffff18'));
}
