import { GameSceneData } from '#data/room/GameSceneData';
import type { Point } from '#engine/Matrix';
import { stage } from '#engine/Stage';
import { middle } from '../effects/placeOfCatch';
import { covered } from './seatPlaces';

// What stands at the edges of the screen, and where that leaves room for everything else. The origin of all points is the lower left corner.

/** How much is covered at the side where a notch takes more. */
const notch = () => Math.max(covered.left, covered.right);

/** How far the buttons reach from the sides of the screen: the columns at the edges, and the longest row beside them. */
export const buttonsReach = {
  get column() {
    return notch() + 96;
  },
  get row() {
    return notch() + 180;
  },
};

/** How far the cannons reach from the sides of the screen, and from its upper and lower edge. */
export const cannons = {
  get aside() {
    return notch() + 390;
  },
  inward: 196,
};

export const fitsBetweenCannons = (width: number): boolean => width <= stage.width - 2 * cannons.aside;

/**
 * The items are between the lower cannons, in one line or, where there is less space than `needs`, in two. In the temple there is a line of
 * weapons above them. `top` is how high the first line reaches, `second` and `weapons` are how much higher the others do. The items' names
 * begin at the height `names`.
 */
const items = { needs: 380, top: 130, second: 84, weapons: 90, names: 16 };
/** How far a single line, two lines and the weapons reach from the middle of the screen. */
const itemsAside = { one: 168, two: 84, weapons: 98 };

/** The height of the items' second line, or 0 if all items are in one. */
export const secondLine = (): number => (fitsBetweenCannons(items.needs) ? 0 : items.second);

/** How much higher all items are where something covers the screen's lower edge, so that their names can be read. */
export const itemsRise = (): number => Math.max(0, covered.bottom - items.names);

/** Returns how high the items and weapons reach that are below a node, or 0. The node reaches `half` to each side of `x`. */
function itemsBelow(x: number, half: number): number {
  const away = Math.abs(x - stage.width / 2) - half;
  const second = secondLine();
  const top = items.top + itemsRise() + second;
  if (GameSceneData.isRoom('temple') && away < itemsAside.weapons) return top + items.weapons;
  return away < (second ? itemsAside.two : itemsAside.one) ? top : 0;
}

/** How far a node reaches to each side of its place, and below it. */
interface Reach {
  half: number;
  below: number;
}

/**
 * Returns the place of a node, moved up if the node would cover the items. If the node is a part of a seat, `seat` is the seat's place on the
 * screen, from which the node's is measured.
 */
export function aboveItems({ x, y }: Point, { half, below }: Reach, seat: Point = { x: 0, y: 0 }): Point {
  return { x, y: Math.max(y, itemsBelow(seat.x + x, half) + below - seat.y) };
}

/**
 * Returns the place and the size of a show. Shows are made for the sea above a single line of items. Where the items are higher, shows
 * shrink together with the sea above them.
 */
export function fitShow({ x, y }: Point = middle()): Point & { size: number } {
  const top = itemsBelow(stage.width / 2, 0);
  const size = (stage.height - top) / (stage.height - items.top);
  return { x, y: top + (y - items.top) * size, size };
}

/** Returns the nearest point that is at least `aside` from the sides of the screen, and `inward` from its upper and lower edge. */
export function onScreen(x: number, y: number, aside: number, inward: number): Point {
  return {
    x: Math.max(aside, Math.min(x, stage.width - aside)),
    y: Math.max(inward, Math.min(y, stage.height - inward)),
  };
}
