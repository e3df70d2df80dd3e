import { bentDrawing, clipped, line, type Point, type Points, pair, pointsOf, shape, smooth } from '../draw';
import { turn } from './turn';

export interface Fin {
  /** The line on the body where the fin grows, and the tips of its rays in the same order. */
  root: Points;
  tips: Points;
  /** How deep the skin falls back between the rays: 0 gives a smooth edge, 1 bare spines. */
  notch?: number;
  /** How far the fin beats, in degrees, and when (0 to 1) within the swim. */
  beat?: number;
  phase?: number;
  paint?: string;
  border?: string;
  rays?: string;
  /** A drawing in place of the rays. */
  marks?: string;
}

export function drawFin(fin: Fin, paint: string, ink: string, width: number) {
  const d = outline(fin);
  return (
    line(d, ink, width * 2) +
    shape(d, fin.paint ?? paint) +
    (fin.border ? clipped(d, line(d, fin.border, width * 3)) : '') +
    (fin.marks ?? line(rays(fin), fin.rays ?? `${ink}66`, width * 0.55))
  );
}

/** The fin's drawing at a moment. The fin turns about its root, and its tips follow later. */
export function beatFin(drawing: string, { root, tips, beat = 8, phase = 0 }: Fin, time: number) {
  const [x, y] = along(pointsOf(root), 0.5);
  const reach = Math.max(...pointsOf(tips).map((tip) => Math.hypot(tip[0] - x, tip[1] - y)));
  return bentDrawing(drawing, ([px, py]) => {
    const far = Math.hypot(px - x, py - y) / reach;
    return turn([x, y], beat * far * Math.sin(2 * Math.PI * (time + phase - far * 0.25)))([px, py]);
  });
}

function outline(fin: Fin) {
  const [root, tips] = [pointsOf(fin.root), pointsOf(fin.tips)];
  const [start, end] = [root[0], root[root.length - 1]] as [Point, Point];
  if (!fin.notch) return smooth([start, start, ...tips, end, end]);
  const notch = fin.notch;
  const [first, last] = [tips[0], tips[tips.length - 1]] as [Point, Point];
  const middle = mix(start, end, 0.5);
  const skin = tips.slice(1).map((tip, i) => `Q${pair(mix(mix(tips[i] as Point, tip, 0.5), middle, notch))} ${pair(tip)}`);
  return `M${pair(start)}Q${pair(bulge(start, first, middle))} ${pair(first)}${skin.join('')}Q${pair(bulge(end, last, middle))} ${pair(end)}Z`;
}

function rays(fin: Fin) {
  const [root, tips] = [pointsOf(fin.root), pointsOf(fin.tips)];
  return tips
    .map((tip, i) => {
      const from = along(root, (i + 0.5) / tips.length);
      return `M${pair(mix(from, tip, 0.12))}L${pair(mix(from, tip, 0.82))}`;
    })
    .join('');
}

export const mix = (a: Point, b: Point, t: number): Point => [a[0] + (b[0] - a[0]) * t, a[1] + (b[1] - a[1]) * t];

/** The point at this part of a line of points, from 0 to 1. */
export function along(points: readonly Point[], t: number) {
  const at = t * (points.length - 1);
  const i = Math.min(points.length - 2, Math.floor(at));
  return mix(points[i] as Point, points[i + 1] as Point, at - i);
}

/** The point through which a side of the fin curves outwards. */
function bulge(from: Point, to: Point, middle: Point): Point {
  const half = mix(from, to, 0.5);
  const [nx, ny] = [(to[1] - from[1]) * 0.14, (from[0] - to[0]) * 0.14];
  const outwards = (half[0] - middle[0]) * nx + (half[1] - middle[1]) * ny > 0 ? 1 : -1;
  return [half[0] + nx * outwards, half[1] + ny * outwards];
}
