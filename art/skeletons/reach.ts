import type { Point } from '../draw';

/**
 * An arm of two parts: its joint, the lengths of both parts, and the side to which its elbow points. 1 means to the left, seen from the
 * shoulder towards the hand.
 */
export interface Reach {
  shoulder: Point;
  upper: number;
  fore: number;
  elbow: 1 | -1;
}

/** The angles of both parts when the hand is at a place, or as near to it as possible. They are in degrees on the whole figure. */
export function reach({ shoulder, upper, fore, elbow }: Reach, [x, y]: Point): { upper: number; fore: number } {
  const [dx, dy] = [x - shoulder[0], shoulder[1] - y];
  const far = Math.min(upper + fore - 1, Math.max(Math.abs(upper - fore) + 1, Math.hypot(dx, dy)));
  const way = Math.atan2(dy, dx);
  const bend = Math.acos((upper ** 2 + far ** 2 - fore ** 2) / (2 * upper * far));
  const turn = way + elbow * bend;
  const [toX, toY] = [Math.cos(way) * far - Math.cos(turn) * upper, Math.sin(way) * far - Math.sin(turn) * upper];
  return { upper: (turn * 180) / Math.PI, fore: (Math.atan2(toY, toX) * 180) / Math.PI };
}
