import { coveredSides } from '#common/screen/coveredSides';
import type { Chair } from '#data/room/state';
import { type Corner, getPlayerViewTag } from '#data/room/viewChairs';
import type { Point } from '#engine/Matrix';
import { stage } from '#engine/Stage';

// The places of the seats on the screen. The origin of all points is the lower left corner.

/** The distance of a seat's node from the nearer side of the screen, and from its nearer edge at the top or bottom. */
const seat = { aside: 305, inward: 37 };
/** The same distances for the point around which the cannon turns. */
const cannon = { ...seat, inward: seat.inward + 49 };
/** By how much plates and signs are closer to the cannon at upper seats, because there are buttons below them at the left. */
const nearerAtTop = 28;
/** How much further into the sea things beside an upper seat are, so that they don't cover its plate. */
const moreAtTop = 30;

/** How much of the screen's sides is covered, for example by a phone's notch. Everything at the sides keeps clear of it. */
export const covered: Readonly<ReturnType<typeof coveredSides>> = { left: 0, right: 0, bottom: 0 };

/** Must be called at the start, and whenever the screen has been turned or has changed its size. */
export function measureSides(): void {
  Object.assign(covered, coveredSides());
}

export interface SeatPlace {
  isLeft: boolean;
  /** Whether the seat is at the top of the screen, where everything is upside down. */
  isTop: boolean;
}

const places: Readonly<Record<Corner, SeatPlace>> = {
  leftbottom: { isLeft: true, isTop: false },
  rightbottom: { isLeft: false, isTop: false },
  righttop: { isLeft: false, isTop: true },
  lefttop: { isLeft: true, isTop: true },
};

/** Returns the corner in which the player sees a chair. */
export function placeOf(chair: Chair): SeatPlace {
  return places[getPlayerViewTag(chair)];
}

/** Whether there are buttons below what is shown at a seat's cannon. Words then belong beside it. */
export function isAboveButtons(chair: Chair): boolean {
  return getPlayerViewTag(chair) === 'lefttop';
}

/** Returns the point that is `aside` from the seat's side of the screen, and `inward` from its upper or lower edge. */
export function fromEdges({ isLeft, isTop }: SeatPlace, aside: number, inward: number): Point {
  return { x: isLeft ? covered.left + aside : stage.width - covered.right - aside, y: isTop ? stage.height - inward : inward };
}

export function seatPlace(chair: Chair): Point {
  return fromEdges(placeOf(chair), seat.aside, seat.inward);
}

/** Returns the point around which a chair's cannon turns. */
export function cannonPlace(chair: Chair): Point {
  return fromEdges(placeOf(chair), cannon.aside, cannon.inward);
}

/** Returns the point that is `dx` from a chair's cannon towards the middle of the screen, and `dy` further into the sea. */
export function besideCannon(chair: Chair, dx: number, dy: number): Point {
  const place = placeOf(chair);
  return fromEdges(place, cannon.aside + dx, cannon.inward + dy + (place.isTop ? moreAtTop : 0));
}

/**
 * Returns the point that is `lower` above the cannon of a lower seat, or `upper` below the cannon of an upper seat. Plates and results are
 * there.
 */
export function overCannon(chair: Chair, upper: number, lower: number): Point {
  const place = placeOf(chair);
  return fromEdges(place, cannon.aside, cannon.inward + (place.isTop ? upper : lower));
}

/** Returns the point at that distance from a chair's cannon where a plate or a sign is shown. */
export const plateAt = (chair: Chair, distance: number): Point => overCannon(chair, distance - nearerAtTop, distance);
