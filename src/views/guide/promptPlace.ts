import { d } from '#common/nodes/d';
import type { Point } from '#engine/Matrix';

/** The distance between a hand's fingertip and its other end. */
const handLength = 170;
const handWidth = 110;
/** The height of the captain, who stands on the prompt. */
const captainHeight = 156;
/** The smallest distance between the prompt and the edge of the screen. The prompt's pointer fits into it. */
const margin = 46;

/** Whether the target is so low that the hand must point from above. */
export function isLow(target: Point): boolean {
  return target.y < -d.cy / 3;
}

/** Whether the hand's arm would be outside the screen. It is to the right of the target, or to the left of a low one. */
export function isArmOutside(target: Point): boolean {
  return (isLow(target) ? -target.x : target.x) > d.cx - 100;
}

/**
 * Returns the position for the middle of a prompt with a text of this size. This is above the target to its right, unless the screen ends
 * or the hand is there.
 */
export function promptPlace(target: Point, textWidth: number, textHeight: number): Point {
  const halfWidth = (textWidth + 60) / 2;
  const halfHeight = (textHeight + 30) / 2;
  let x = target.x + halfWidth + 40;
  if (x > 500) x -= 150;
  else if (x > 400) x -= 100;
  x = Math.min(x, d.cx - margin - halfWidth);
  let y = target.y + textHeight + 70;
  if (isLow(target) && (isArmOutside(target) || x - halfWidth < target.x + 40)) y = target.y + handLength + halfHeight;
  const highest = d.cy - captainHeight - halfHeight;
  if (y <= highest) return { x, y };
  // The target is too high for this. The prompt goes beside it or, on a narrow screen, below the hand.
  const aside = target.x + (target.x > 0 ? -1 : 1) * (halfWidth + handWidth);
  const edge = d.cx - margin - halfWidth;
  if (Math.abs(aside) <= edge) return { x: aside, y: highest };
  return { x: Math.max(-edge, Math.min(edge, target.x)), y: target.y - handLength - captainHeight - halfHeight };
}
