import { stage } from '#engine/Stage';
import { GreatFish } from '../GreatFish';
import type { Pose } from './ways';

/** Moves a fish during its life. */
export interface Course {
  /** Sets the fish's position and direction at an age in seconds. */
  at(age: number, place: Pose): void;
  /** Whether the fish has a place of its own. Then it is upright and at the same height for players on the other side of the table, too. */
  readonly isStaged?: boolean;
}

/** The age at which a called fish appears: a third of its life, so that it is on its path already. With a place of its own it is 0. */
export const behindWhenCalled = ({ isStaged }: Course, life: number): number => (isStaged ? 0 : life / 3);

/** A point, measured from the middle of the screen. */
export type Spot = readonly [x: number, y: number];

/** How a fish gets to another place: how many seconds it takes, how high it jumps, and for how many seconds it crouches before. */
export interface Leap {
  readonly seconds: number;
  readonly height?: number;
  readonly crouches?: number;
}

/** The course of a fish that stands at one place. */
export class Stand implements Course {
  readonly isStaged = true;
  private move = { from: { x: 0, y: 0 }, since: Number.NaN, seconds: 0, height: 0, crouches: 0 };

  constructor(
    private x: number,
    private y: number,
    private readonly rises: boolean,
    private looksLeft = false,
  ) {}

  at(age: number, place: Pose): void {
    const { move } = this;
    // The movement begins when its position is first asked for.
    if (Number.isNaN(move.since)) move.since = age;
    const part = move.seconds > 0 ? Math.max(0, Math.min(1, (age - move.since - move.crouches) / move.seconds)) : 1;
    place.x = stage.width / 2 + move.from.x + (this.x - move.from.x) * part;
    place.y = stage.height / 2 + move.from.y + (this.y - move.from.y) * part - (this.rises ? depthAt(age) : 0);
    place.y += 4 * move.height * part * (1 - part);
    place.angle = this.looksLeft ? 180 : 0;
  }

  /** Moves to another place: one of the Rock Star's, or any other point. A fish that jumps looks in the direction of its jump. */
  goTo(station: number | Spot, { seconds, height = 0, crouches = 0 }: Leap = { seconds: 0 }): void {
    const from = { x: this.x, y: this.y };
    this.move = { from, since: Number.NaN, seconds, height, crouches };
    [this.x, this.y] = typeof station === 'number' ? (stations[station] ?? middle) : station;
    if (height && this.x !== from.x) this.looksLeft = this.x < from.x;
  }
}

/** The course of a fish that walks from side to side along the middle of the screen, first to the right. */
class Walk implements Course {
  readonly isStaged = true;

  constructor(private readonly rises: boolean) {}

  at(age: number, place: Pose): void {
    const reach = Math.max(1, stage.width / 2 - walk.edge);
    const way = (age * walk.speed + reach) % (4 * reach);
    const isBack = way > 2 * reach;
    place.x = stage.width / 2 + (isBack ? 3 * reach - way : way - reach);
    place.y = stage.height / 2 + walk.y - (this.rises ? depthAt(age) : 0);
    place.angle = isBack ? 180 : 0;
  }
}

/** The white tiger's course: it jumps out of its announcement, walks in its first stage, stands in the second, and runs in the last. */
class Prowl implements Course {
  readonly isStaged = true;
  private readonly walk = new Walk(false);

  constructor(private readonly rises: boolean) {}

  at(age: number, place: Pose): void {
    const [walks = 0, stands = 0] = tigerStages;
    const runs = Math.max(0, age - walks - stands);
    this.walk.at(Math.min(age, walks) + runs * haste, place);
    if (this.rises) place.y -= depthAt(Math.max(0, age - announced));
  }
}

/** The black tortoise's course: it stands while it is sealed, walks when it is free, and stands again when it is weak. */
export class Roam implements Course {
  readonly isStaged = true;
  private readonly walk = new Walk(false);
  private restsFrom = Number.POSITIVE_INFINITY;

  /** `since` is the age at which it has begun to walk, or 0 while it is sealed. */
  constructor(private since: number) {}

  at(age: number, place: Pose): void {
    // Walking and resting both begin when its position is first asked for.
    if (Number.isNaN(this.since)) this.since = age;
    if (Number.isNaN(this.restsFrom)) this.restsFrom = age;
    this.walk.at(this.since === 0 ? 0 : Math.max(0, Math.min(age, this.restsFrom) - this.since), place);
    place.y += amongGuards;
  }

  setOut(): void {
    this.since = Number.NaN;
  }

  rest(): void {
    this.restsFrom = Number.NaN;
  }
}

/** How much lower the tortoise walks than other fish, so that it is among its guards. */
const amongGuards = -40;
/** By how much the tiger runs faster than it walks, and for how many seconds clouds hide it at first. */
const haste = 10;
const announced = 3.8;
const rise = { seconds: 1.5, depth: 650, beyond: 1.7 };
/** The speed in units per second, the smallest distance from a side, and the height above the middle. */
const walk = { speed: 30, edge: 350, y: 30 };
const middle: Spot = [0, -30];

/** Kinds of fish that stand somewhere else than in the middle. */
export const stands: Readonly<Record<number, Spot>> = {
  [GreatFish.ColorfulToad]: [0, 0],
  [GreatFish.PalaceMaiden]: [0, 20],
  [GreatFish.PalacePrincess]: [0, 20],
  [GreatFish.PalaceQueen]: [0, 20],
  [GreatFish.WaterPorcupine]: [-210, 100],
  [GreatFish.WoodUnicorn]: [-330, -13],
  [GreatFish.FirePig]: [-190, -105],
  [GreatFish.GoldOx]: [-25, 20],
  [GreatFish.EarthBat]: [145, 95],
  [GreatFish.MoonSwallow]: [295, 5],
  [GreatFish.SunRat]: [180, -75],
};
/**
 * The places on the Rock Star's stage. He moves between them, and is low enough that his crown stays on the screen. Other fish take one of
 * these places if their own is occupied.
 */
export const stations: readonly Spot[] = [
  [0, 0],
  [-300, 65],
  [300, 65],
  [-300, -100],
  [300, -100],
];
/** The places from which beaten bosses attack, if that isn't the middle. The weaver's origin is at her feet. */
export const strikesAt: Readonly<Record<number, Spot>> = { [GreatFish.Weaver]: [0, -96] };
export const rockStars: readonly number[] = [GreatFish.RockStar, GreatFish.RockStarEncore];
/** How many seconds each of the white tiger's stages lasts. */
export const tigerStages: readonly number[] = [30, 30, 30];
/** Kinds of fish that stand in the middle. */
const inMiddle = [GreatFish.DragonGod, GreatFish.WalrusMaestro, GreatFish.ThunderDragon, GreatFish.LadySkeleton, GreatFish.MermaidQueen];
/** The year beasts, which players know as Kirins. Their own animations show how they come. */
export const kirins = [GreatFish.JadeKirin, GreatFish.AzureKirin, GreatFish.VioletKirin] as const;
export const fireKirins = [GreatFish.AshFireKirin, GreatFish.VioletFireKirin, GreatFish.RedFireKirin] as const;
export const yearBeasts: readonly number[] = [...kirins, ...fireKirins];
const walkers = [...yearBeasts, GreatFish.YoungMarshal, GreatFish.Marshal, GreatFish.BullKing, GreatFish.BullDemonKing];

/**
 * The course of a kind of fish that has a place of its own, no matter which path its record contains. With `rises` it comes up from below,
 * because its pictures don't show how it comes.
 */
export function stageOf(kind: number, rises = false, station = 0): Course | null {
  if (kind === GreatFish.WhiteTiger) return new Prowl(rises);
  if (kind === GreatFish.BlackTortoise) return new Roam(station);
  if (walkers.includes(kind)) return new Walk(rises && !yearBeasts.includes(kind));
  const usual = stands[kind] ?? (rockStars.includes(kind) ? stations[0] : inMiddle.includes(kind) ? middle : null);
  return usual ? new Stand(...((station > 0 && stations[station]) || usual), rises) : null;
}

/** How far a fish that rises from the ground is still below its place. At the end it goes a little too high and sinks back. */
function depthAt(age: number): number {
  const left = Math.max(0, 1 - Math.max(0, age) / rise.seconds);
  return rise.depth * left * left * ((rise.beyond + 1) * left - rise.beyond);
}
