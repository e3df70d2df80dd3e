import type { Point } from '#engine/Matrix';
import { stage } from '#engine/Stage';
import type { Fishes } from '../room/parts';

export const middle = (): Point => ({ x: stage.width / 2, y: stage.height / 2 });

/** Returns the middle of a fish, or the middle of the screen if the fish has gone. */
export function placeOfCatch(fishes: Pick<Fishes, 'getWorldPos'>, id: number): Point {
  return there(fishes.getWorldPos(id));
}

export const placeOfKind = (fishes: Pick<Fishes, 'getWorldPosNew'>, kind: number): Point => there(fishes.getWorldPosNew(kind));

const there = (place: Point): Point => (place.x > -1000 ? place : middle());
