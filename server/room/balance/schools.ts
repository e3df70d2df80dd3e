import type { FishRow } from '#rules/Tables';
import { table } from '../../tables';

/** Between neighbours, in lengths of the fish: along the way, and across it. */
const apart = { along: 1.25, across: 0.95 };
/** By how much each keeps its own place, in lengths. */
const stray = 0.3;
/** A school is so many times as long as it is wide. */
const slender = 1.6;

/** Where the members of a school swim, from its middle. `heading` is that of their way, in degrees. */
export function placesInSchool(kind: number, count: number, heading: number, random: () => number): { x: number; y: number }[] {
  const length = lengthOf(kind);
  const rows = Math.max(1, Math.round(Math.sqrt(count / slender)));
  const turn = (heading * Math.PI) / 180;
  return Array.from({ length: count }, (_, i) => {
    const row = i % rows;
    // Every other row swims in the gaps of the one before.
    const column = Math.floor(i / rows) + (row % 2) / 2;
    const along = length * (apart.along * (column - (count / rows - 1) / 2) + stray * (random() - 0.5));
    const across = length * (apart.across * (row - (rows - 1) / 2) + stray * (random() - 0.5));
    return {
      x: Math.round(along * Math.cos(turn) - across * Math.sin(turn)),
      y: Math.round(along * Math.sin(turn) + across * Math.cos(turn)),
    };
  });
}

/** As large as on screen, by the area in which the fish can be hit. */
function lengthOf(kind: number): number {
  const row = table('CfgFish').find(({ kindId }) => kindId === kind);
  return row ? row.scale * Math.max(extent(row, 0), extent(row, 1)) : 0;
}

function extent({ vertex, circle }: FishRow, axis: 0 | 1): number {
  const corners = vertex.filter((_, i) => i % 2 === axis);
  const [, , radius = 0] = circle;
  return corners.length > 0 ? Math.max(...corners) - Math.min(...corners) : 2 * radius;
}
