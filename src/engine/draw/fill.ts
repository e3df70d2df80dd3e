import { type Area, MeshBuilder } from './MeshBuilder';
import type { Mesh } from './Pen';
import type { SpriteFrame } from './SpriteFrame';

export interface Fill {
  fillType: 'horizontal' | 'vertical' | 'radial';
  fillStart: number;
  fillRange: number;
  fillCenter: [number, number];
}

/** The visible part of a filled picture, such as a progress bar or a gauge. */
export function fillMesh(frame: SpriteFrame, area: Area, fill: Fill): Mesh | null {
  const mesh = new MeshBuilder();
  const add = (polygon: [number, number][]) => {
    mesh.polygon(
      polygon.map(([s, t]) =>
        mesh.corner(
          area.left + area.width * s,
          area.bottom + area.height * t,
          frame.u0 + (frame.u1 - frame.u0) * s,
          frame.v1 + (frame.v0 - frame.v1) * t,
        ),
      ),
    );
  };
  if (fill.fillType === 'radial') for (const slice of slices(fill)) add(slice);
  else {
    const end = fill.fillStart + fill.fillRange;
    const from = clamp(Math.min(fill.fillStart, end));
    const to = clamp(Math.max(fill.fillStart, end));
    if (to <= from) return null;
    add(fill.fillType === 'horizontal' ? rectangle(from, 0, to, 1) : rectangle(0, from, 1, to));
  }
  return mesh.build(frame.texture);
}

/** Cuts the unit square into slices between two angles around the centre. The angles start at the right and go anticlockwise. */
function slices(fill: Fill): [number, number][][] {
  const range = Math.max(-1, Math.min(1, fill.fillRange));
  const from = (range < 0 ? fill.fillStart + range : fill.fillStart) * Math.PI * 2;
  const to = from + Math.abs(range) * Math.PI * 2;
  if (to <= from) return [];
  const [cx, cy] = fill.fillCenter;
  // Where a slice contains a corner of the square, it is cut there in two; otherwise the corner would be missing.
  const corners = rectangle(0, 0, 1, 1).map(([x, y]) => Math.atan2(y - cy, x - cx));
  const cuts = [from, to];
  for (const corner of corners) {
    for (let angle = corner - Math.PI * 4; angle < to; angle += Math.PI * 2) if (angle > from) cuts.push(angle);
  }
  cuts.sort((a, b) => a - b);
  return cuts.slice(1).map((angle, i) => [[cx, cy], edge(cx, cy, cuts[i] as number), edge(cx, cy, angle)]);
}

/** The point where a ray from the centre leaves the unit square. */
function edge(cx: number, cy: number, angle: number): [number, number] {
  const dx = Math.cos(angle);
  const dy = Math.sin(angle);
  const reachX = Math.abs(dx) < 1e-9 ? Number.POSITIVE_INFINITY : ((dx > 0 ? 1 : 0) - cx) / dx;
  const reachY = Math.abs(dy) < 1e-9 ? Number.POSITIVE_INFINITY : ((dy > 0 ? 1 : 0) - cy) / dy;
  const reach = Math.min(reachX, reachY);
  return [cx + dx * reach, cy + dy * reach];
}

function rectangle(x0: number, y0: number, x1: number, y1: number): [number, number][] {
  return [
    [x0, y0],
    [x1, y0],
    [x1, y1],
    [x0, y1],
  ];
}

function clamp(value: number): number {
  return Math.max(0, Math.min(1, value));
}
