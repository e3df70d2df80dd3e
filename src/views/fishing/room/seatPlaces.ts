import { coveredSides } from '#common/screen/coveredSides';
import { GameSceneData } from '#data/room/GameSceneData';
import type { Chair } from '#data/room/state';
import { type Corner, getPlayerViewTag } from '#data/room/viewChairs';
import type { Point } from '#engine/Matrix';
import { stage } from '#engine/Stage';

// Where the seats are. Points are the screen's: the origin is its lower left corner.

/** Of a seat's node: from the nearer side, and from the nearer of top and bottom. */
const seat = { aside: 305, inward: 37 };
/** Of the point that its cannon turns about. */
const cannon = { ...seat, inward: seat.inward + 49 };
/** What stands beside an upper seat keeps clear of its plate. */
const moreAtTop = 30;

const covered = { left: 0, right: 0 };

/** For the start, and for a screen that was turned or has another size. */
export function measureSides(): void {
  Object.assign(covered, coveredSides());
}

/** On narrower screens the cannons stand close together. */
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
  /** At the top of the screen everything is turned over. */
  isTop: boolean;
}

const places: Readonly<Record<Corner, SeatPlace>> = {
  leftbottom: { isLeft: true, isTop: false },
  rightbottom: { isLeft: false, isTop: false },
  righttop: { isLeft: false, isTop: true },
  lefttop: { isLeft: true, isTop: true },
};

/** Where the player sees a chair. */
export function placeOf(chair: Chair): SeatPlace {
  return places[getPlayerViewTag(chair)];
}

/** A point so far from the place's own side, and so far from its top or bottom into the sea. */
export function fromEdges({ isLeft, isTop }: SeatPlace, aside: number, inward: number): Point {
  return { x: isLeft ? covered.left + aside : stage.width - covered.right - aside, y: isTop ? stage.height - inward : inward };
}

export function seatPlace(chair: Chair): Point {
  return fromEdges(placeOf(chair), seat.aside, seat.inward);
}

/** What a chair's cannon turns about. */
export function cannonPlace(chair: Chair): Point {
  return fromEdges(placeOf(chair), cannon.aside, cannon.inward);
}

/** So far from a chair's cannon towards the screen's middle, and so far into the sea. */
export function besideCannon(chair: Chair, dx: number, dy: number): Point {
  const place = placeOf(chair);
  return fromEdges(place, cannon.aside + dx, cannon.inward + dy + (place.isTop ? moreAtTop : 0));
}

/** Above a lower seat's cannon by `lower`, below an upper one's by `upper`: plates and results stand there. */
export function overCannon(chair: Chair, upper: number, lower: number): Point {
  const place = placeOf(chair);
  return fromEdges(place, cannon.aside, cannon.inward + (place.isTop ? upper : lower));
}

/** The nearest point that lies so far from the screen's sides, and so far from its top and bottom. */
export function onScreen(x: number, y: number, aside: number, inward: number): Point {
  return {
    x: Math.max(aside, Math.min(x, stage.width - aside)),
    y: Math.max(inward, Math.min(y, stage.height - inward)),
  };
}
