import { table } from '../tables';
import type { Fish } from './Fish';

export interface Place {
  x: number;
  y: number;
}

/** The screen that the paths were laid out for. */
export const screen = { width: 1334, height: 750 };
const pathScale = 1.17;

/** Where a fish is, roughly, as the lower seats see it; the origin is the lower left corner. */
export function placeOf({ swimmer: { path, seconds, since, offset = { x: 0, y: 0 } } }: Fish, now: number): Place {
  const rows = path < 200 ? table('CfgFishPath', 'config2') : table('CfgFishArrayPath', 'config2');
  let points = rows.find(({ ID }) => ID === path)?.path.map(({ X, Y }) => ({ x: X * pathScale, y: Y * pathScale })) ?? [];
  const part = (now / 1000 - since) / seconds;
  while (points.length > 1) points = points.slice(1).map((to, i) => between(points[i] ?? to, to, part));
  const [place = { x: screen.width / 2, y: screen.height / 2 }] = points;
  return { x: place.x + offset.x, y: place.y + offset.y };
}

function between(from: Place, to: Place, part: number): Place {
  return { x: from.x + (to.x - from.x) * part, y: from.y + (to.y - from.y) * part };
}
