import type { FishRow } from '#rules/Tables';
import { table } from '../../tables';

/** The distance between neighbours, along their way and across it, in lengths of the fish. */
const apart = { along: 1.25, across: 0.95 };
/** By how much the places vary at random, in lengths of the fish. */
const stray = 0.3;
/** How many times as long as wide a school is. */
const slender = 1.6;

/** The places of a school's fish, measured from its middle. `heading` is the direction in which they swim, in degrees. */
export function placesInSchool(kind: number, count: number, heading: number, random: () => number): { x: number; y: number }[] {
  const length = lengthOf(kind);
  const rows = Math.max(1, Math.round(Math.sqrt(count / slender)));
  const turn = (heading * Math.PI) / 180;
  return Array.from({ length: count }, (_, i) => {
    const row = i % rows;
    // Every other row is moved by half a place, so that its fish swim in the gaps of the row before.
    const column = Math.floor(i / rows) + (row % 2) / 2;
    const along = length * (apart.along * (column - (count / rows - 1) / 2) + stray * (random() - 0.5));
    const across = length * (apart.across * (row - (rows - 1) / 2) + stray * (random() - 0.5));
    return {
      x: Math.round(along * Math.cos(turn) - across * Math.sin(turn)),
      y: Math.round(along * Math.sin(turn) + across * Math.cos(turn)),
    };
  });
}

/** The length of a fish on the screen, taken from the area in which it can be hit. */
function lengthOf(kind: number): number {
  const row = table('CfgFish').find(({ kindId }) => kindId === kind);
  return row ? row.scale * Math.max(extent(row, 0), extent(row, 1)) : 0;
}

function extent({ vertex, circle }: FishRow, axis: 0 | 1): number {
  const corners = vertex.filter((_, i) => i % 2 === axis);
  const [, , radius = 0] = circle;
  return corners.length > 0 ? Math.max(...corners) - Math.min(...corners) : 2 * radius;
}
