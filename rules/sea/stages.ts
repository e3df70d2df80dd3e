import { stage } from '#engine/Stage';
import { GreatFish } from '../GreatFish';
import type { Pose } from './ways';

/** What leads a fish through its life. */
export interface Course {
  /** Sets the place at an age in seconds. */
  at(age: number, place: Pose): void;
  /** It stands upright in the same height for those across the table, too. */
  readonly isStaged?: boolean;
}

/** Seconds that a called fish has behind it when it appears: it comes in the midst of its way. Who has a place of their own has all their time. */
export const behindWhenCalled = ({ isStaged }: Course, life: number): number => (isStaged ? 0 : life / 3);

/** From the middle of the screen. */
export type Spot = readonly [x: number, y: number];

/** How a fish gets to another place: so many seconds long, after others in which it gathers itself. With a height it leaps. */
export interface Leap {
  readonly seconds: number;
  readonly height?: number;
  readonly crouches?: number;
}

/** Where a fish stands. */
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
    // It sets out at the first moment that is asked for.
    if (Number.isNaN(move.since)) move.since = age;
    const part = move.seconds > 0 ? Math.max(0, Math.min(1, (age - move.since - move.crouches) / move.seconds)) : 1;
    place.x = stage.width / 2 + move.from.x + (this.x - move.from.x) * part;
    place.y = stage.height / 2 + move.from.y + (this.y - move.from.y) * part - (this.rises ? depthAt(age) : 0);
    place.y += 4 * move.height * part * (1 - part);
    place.angle = this.looksLeft ? 180 : 0;
  }

  /** Another of the Rock Star's places, or one of its own. One that leaps looks where it goes. */
  goTo(station: number | Spot, { seconds, height = 0, crouches = 0 }: Leap = { seconds: 0 }): void {
    const from = { x: this.x, y: this.y };
    this.move = { from, since: Number.NaN, seconds, height, crouches };
    [this.x, this.y] = typeof station === 'number' ? (stations[station] ?? middle) : station;
    if (height && this.x !== from.x) this.looksLeft = this.x < from.x;
  }
}

/** From side to side along the middle of the screen, first to the right. */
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

/** The white tiger leaps out of its announcement, walks in its first stage, stands in the second and runs in the last. */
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

/** The black tortoise stands where it is sealed, walks as soon as it is free, and stands again when it is weak. */
export class Roam implements Course {
  readonly isStaged = true;
  private readonly walk = new Walk(false);
  private restsFrom = Number.POSITIVE_INFINITY;

  /** The age at which it has set out; 0 while it is sealed. */
  constructor(private since: number) {}

  at(age: number, place: Pose): void {
    // It does either at the first moment that is asked for.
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

/** Its height among them, from that of other walkers. */
const amongGuards = -40;
/** So much faster the tiger runs, and for so many seconds clouds hide it at first. */
const haste = 10;
const announced = 3.8;
const rise = { seconds: 1.5, depth: 650, beyond: 1.7 };
/** Units in a second, the nearest to a side, and the height from the middle. */
const walk = { speed: 30, edge: 350, y: 30 };
const middle: Spot = [0, -30];

/** Kinds that stand somewhere else than in the middle. */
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
/** The places of the Rock Star's stage; he changes between them, and his crown stays below the screen's edge. Others take one of them when somebody stands in theirs. */
export const stations: readonly Spot[] = [
  [0, 0],
  [-300, 65],
  [300, 65],
  [-300, -100],
  [300, -100],
];
/** Where a beaten one strikes, if not in the middle: the weaver's origin lies at her feet. */
export const strikesAt: Readonly<Record<number, Spot>> = { [GreatFish.Weaver]: [0, -96] };
export const rockStars: readonly number[] = [GreatFish.RockStar, GreatFish.RockStarEncore];
/** Seconds of the white tiger's stages. */
export const tigerStages: readonly number[] = [30, 30, 30];
/** Kinds that stand in the middle. */
const inMiddle = [GreatFish.DragonGod, GreatFish.WalrusMaestro, GreatFish.ThunderDragon, GreatFish.LadySkeleton, GreatFish.MermaidQueen];
/** The year beasts, which players know as Kirins. Their own pictures show how they come. */
export const kirins = [GreatFish.JadeKirin, GreatFish.AzureKirin, GreatFish.VioletKirin] as const;
export const fireKirins = [GreatFish.AshFireKirin, GreatFish.VioletFireKirin, GreatFish.RedFireKirin] as const;
export const yearBeasts: readonly number[] = [...kirins, ...fireKirins];
const walkers = [...yearBeasts, GreatFish.YoungMarshal, GreatFish.Marshal, GreatFish.BullKing, GreatFish.BullDemonKing];

/** The course of a kind that has a place of its own, whatever path its record names. It `rises` there when its pictures don't show how it comes. */
export function stageOf(kind: number, rises = false, station = 0): Course | null {
  if (kind === GreatFish.WhiteTiger) return new Prowl(rises);
  if (kind === GreatFish.BlackTortoise) return new Roam(station);
  if (walkers.includes(kind)) return new Walk(rises && !yearBeasts.includes(kind));
  const usual = stands[kind] ?? (rockStars.includes(kind) ? stations[0] : inMiddle.includes(kind) ? middle : null);
  return usual ? new Stand(...((station > 0 && stations[station]) || usual), rises) : null;
}

/** How far below its place a fish still is that rises from the ground: it comes a little too high, and sinks back. */
function depthAt(age: number): number {
  const left = Math.max(0, 1 - Math.max(0, age) / rise.seconds);
  return rise.depth * left * left * ((rise.beyond + 1) * left - rise.beyond);
}
