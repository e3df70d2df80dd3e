import { stage } from '#engine/Stage';
import type { Place } from './ways';

/** What leads a fish through its life. */
export interface Course {
  /** Sets the place at an age in seconds. */
  at(age: number, place: Place): void;
  /** It stands upright in the same height for those across the table, too. */
  readonly isStaged?: boolean;
}

/** Where a fish stands all its life, from the middle of the screen. */
class Stand implements Course {
  readonly isStaged = true;

  constructor(
    private readonly x: number,
    private readonly y: number,
    private readonly rises: boolean,
  ) {}

  at(age: number, place: Place): void {
    place.x = stage.width / 2 + this.x;
    place.y = stage.height / 2 + this.y - (this.rises ? depthAt(age) : 0);
    place.angle = 0;
  }
}

/** From side to side along the middle of the screen, first to the right. */
class Walk implements Course {
  readonly isStaged = true;

  constructor(private readonly rises: boolean) {}

  at(age: number, place: Place): void {
    const reach = Math.max(1, stage.width / 2 - walk.edge);
    const way = (age * walk.speed + reach) % (4 * reach);
    const isBack = way > 2 * reach;
    place.x = stage.width / 2 + (isBack ? 3 * reach - way : way - reach);
    place.y = stage.height / 2 + walk.y - (this.rises ? depthAt(age) : 0);
    place.angle = isBack ? 180 : 0;
  }
}

const rise = { seconds: 1.5, depth: 650, beyond: 1.7 };
/** Units in a second, the nearest to a side, and the height from the middle. */
const walk = { speed: 30, edge: 350, y: 30 };
const middle: readonly [number, number] = [0, -30];

/** Kinds that stand somewhere else than in the middle. */
const stands: Readonly<Record<number, readonly [x: number, y: number]>> = {
  319: [0, 0],
  320: [0, -190],
  340: [0, -180],
  600: [0, 20],
  610: [0, 20],
  620: [0, 20],
  6210: [-210, 100],
  6220: [-330, -13],
  6230: [-190, -105],
  6240: [-25, 20],
  6250: [145, 95],
  6260: [295, 5],
  6270: [180, -75],
};
/** Kinds that stand in the middle. */
const inMiddle = [200, 210, 1100, 1121, 1810, 4500, 6000];
const walkers = [115, 116, 1400, 1410, 1420, 1430, 1440, 1450, 1550, 4000, 6100, 6200];

/** The course of a kind that has a place of its own, whatever path its record names. It `rises` there when its pictures don't show how it comes. */
export function stageOf(kind: number, rises = false): Course | null {
  if (walkers.includes(kind)) return new Walk(rises);
  const place = stands[kind] ?? (inMiddle.includes(kind) ? middle : null);
  return place && new Stand(...place, rises);
}

/** How far below its place a fish still is that rises from the ground: it comes a little too high, and sinks back. */
function depthAt(age: number): number {
  const left = Math.max(0, 1 - age / rise.seconds);
  return rise.depth * left * left * ((rise.beyond + 1) * left - rise.beyond);
}
