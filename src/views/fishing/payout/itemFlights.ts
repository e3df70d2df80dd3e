import { type Action, delay, jumpBy, jumpTo, moveTo, parallel, rotateBy, scaleTo, sequence } from '#engine/actions/index';
import type { Point } from '#engine/Matrix';
import { ItemId } from '#rules/ItemId';

/** Units per second. */
const speed = 1000;

const distance = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y);

export const flies = (from: Point, to: Point): Action => moveTo(distance(from, to) / speed, to.x, to.y);

/** Coupons beat like a heart and whirl away. */
const whirls = (_from: Point, to: Point): Action =>
  sequence(
    scaleTo(0.2, 1),
    scaleTo(0.07, 0.75),
    scaleTo(0.1, 1.15),
    scaleTo(0.06, 1),
    delay(1),
    parallel(moveTo(0.5, to.x, to.y), scaleTo(0.5, 0.25), rotateBy(0.5, 720)),
  );

/** Stones hop aside before they leap, as if they were heavy. */
const leaps = (from: Point, to: Point): Action =>
  sequence(
    scaleTo(0.13, 0.85),
    scaleTo(0.1, 0.55),
    scaleTo(0.14, 0.95),
    scaleTo(0.1, 0.75),
    delay(1),
    jumpBy(0.3, 100 * Math.sign(to.x - from.x), 0, 130),
    parallel(jumpTo(0.7, to.x, to.y, 250), scaleTo(0.7, 0.25)),
  );

/** Items that fly as a single icon, each in its own way. */
export const flights: Readonly<Record<number, (from: Point, to: Point) => Action>> = {
  [ItemId.Tickets]: whirls,
  [ItemId.Jade]: leaps,
  [ItemId.MatchTicket]: leaps,
};
