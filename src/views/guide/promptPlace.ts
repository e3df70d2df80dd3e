import { d } from '#common/nodes/d';
import type { Point } from '#engine/Matrix';

/** How far a hand reaches from its fingertip. */
const handLength = 170;
const handWidth = 110;
/** The captain stands on the prompt. */
const captainHeight = 156;
/** Between the prompt and the screen's edge: its pointer fits in. */
const margin = 46;

/** Targets that low have the hand above them. */
export function isLow(target: Point): boolean {
  return target.y < -d.cy / 3;
}

/** The hand's arm would lie outside the screen: to the right of the target, or of a low one to the left. */
export function isArmOutside(target: Point): boolean {
  return (isLow(target) ? -target.x : target.x) > d.cx - 100;
}

/** Where the middle of a prompt with a text of that size goes: above the target to its right, as far as the screen has room and the hand isn't there. */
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
  // Beside a target that high, or under the hand where the screen is too narrow.
  const aside = target.x + (target.x > 0 ? -1 : 1) * (halfWidth + handWidth);
  const edge = d.cx - margin - halfWidth;
  if (Math.abs(aside) <= edge) return { x: aside, y: highest };
  return { x: Math.max(-edge, Math.min(edge, target.x)), y: target.y - handLength - captainHeight - halfHeight };
}
