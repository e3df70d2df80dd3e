import { coveredSides } from '#common/screen/coveredSides';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Chair } from '#data/room/state';
import { type Corner, getPlayerViewTag } from '#data/room/viewChairs';
import type { Point } from '#engine/Matrix';
import { stage } from '#engine/Stage';

// Where the seats are on the screen. The origin of all points is the lower left corner.

/** The distance of a seat's node from the nearer side of the screen, and from its nearer edge at the top or bottom. */
const seat = { aside: 305, inward: 37 };
/** The same for the point about which its cannon turns. */
const cannon = { ...seat, inward: seat.inward + 49 };
/** So much further into the sea is whatever stands beside an upper seat, to keep clear of its plate. */
const moreAtTop = 30;

const covered = { left: 0, right: 0 };

/** To be called at the start, and whenever the screen has been turned or has changed its size. */
export function measureSides(): void {
  Object.assign(covered, coveredSides());
}

/** On narrower screens the cannons are close together. */
export const isWideScreen = () => stage.width >= 1160;

/** The items lie between the lower cannons: in one line on wide screens, in two on narrow ones. In the temple a line of weapons lies above them. */
export const secondLine = (): number => (isWideScreen() ? 0 : 84);
const weaponLine = (): number => (GameSceneData.isRoom('temple') ? 90 : 0);
/** What is told above the items stands so much higher where there is more than one line. */
export const overItems = (): number => secondLine() + weaponLine();
/** What stands beside a lower cannon makes room for the weapons only on narrow screens: on wide ones they don't reach that far. */
export const overWeapons = (): number => (isWideScreen() ? 0 : weaponLine());

export interface SeatPlace {
  isLeft: boolean;
  /** At the top of the screen everything is upside down. */
  isTop: boolean;
}

const places: Readonly<Record<Corner, SeatPlace>> = {
  leftbottom: { isLeft: true, isTop: false },
  rightbottom: { isLeft: false, isTop: false },
  righttop: { isLeft: false, isTop: true },
  lefttop: { isLeft: true, isTop: true },
};

/** The corner in which the player sees a chair. */
export function placeOf(chair: Chair): SeatPlace {
  return places[getPlayerViewTag(chair)];
}

/** The point that lies `aside` from the seat's side of the screen, and `inward` from its edge at the top or bottom. */
export function fromEdges({ isLeft, isTop }: SeatPlace, aside: number, inward: number): Point {
  return { x: isLeft ? covered.left + aside : stage.width - covered.right - aside, y: isTop ? stage.height - inward : inward };
}

export function seatPlace(chair: Chair): Point {
  return fromEdges(placeOf(chair), seat.aside, seat.inward);
}

/** The point about which the cannon of a chair turns. */
export function cannonPlace(chair: Chair): Point {
  return fromEdges(placeOf(chair), cannon.aside, cannon.inward);
}

/** The point that lies `dx` from a chair's cannon towards the middle of the screen, and `dy` further into the sea. */
export function besideCannon(chair: Chair, dx: number, dy: number): Point {
  const place = placeOf(chair);
  return fromEdges(place, cannon.aside + dx, cannon.inward + dy + (place.isTop ? moreAtTop : 0));
}

/** The point `lower` above the cannon of a lower seat, or `upper` below that of an upper one. Plates and results stand there. */
export function overCannon(chair: Chair, upper: number, lower: number): Point {
  const place = placeOf(chair);
  return fromEdges(place, cannon.aside, cannon.inward + (place.isTop ? upper : lower));
}

/** The nearest point that is at least `aside` from the sides of the screen, and `inward` from its top and bottom. */
export function onScreen(x: number, y: number, aside: number, inward: number): Point {
  return {
    x: Math.max(aside, Math.min(x, stage.width - aside)),
    y: Math.max(inward, Math.min(y, stage.height - inward)),
  };
}
