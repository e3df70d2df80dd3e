import { readFileSync } from 'node:fs';
import type { ActivityName } from '#rules/activities';
import type { SpecialGame } from '#rules/room/SpecialGame';
import type { Rooms } from '#rules/rooms';

export interface Kind {
  /** The `kindId` in the client's table `CfgFish`. */
  kind: number;
  /** Only for people who read the table. */
  name: string;
  /** The least and the most that a catch pays, in bullets. */
  worth: [least: number, most: number];
  /** How many come together. If left out, the fish comes alone. */
  school?: [least: number, most: number];
  road: Road;
  /** How many seconds the fish lives on a path of average length. For about two thirds of them it is on screen. */
  seconds: number;
  /** Only for people who read the table: how the client shows the win. If left out, a plate appears at the seat. */
  show?: 'wheel' | 'choice' | 'beam' | 'blast' | 'steps';
  /** The special game that a catch begins, and that pays most of the win. */
  game?: SpecialGame;
  /** If true, each fish shows on a sign what it pays. That is drawn when the fish comes. */
  sign?: true;
  /** After how many catches the fish is gone. Each of them pays. If left out, after one. */
  lives?: number;
  /** Items that it brings in addition to its gold. */
  cargo?: Cargo;
}

/** Together these items are worth so many bullets, and the fish is caught more rarely for it. */
interface Cargo {
  item: number;
  worth: number;
  /** What one of the items is worth in coins. If left out, as much as a bullet of the player's highest multiple. */
  coins?: number;
}

/** The kinds of paths. The client itself places fish that are on `stage`, but wants a path for them all the same. */
export type Road = 'straight' | 'bow' | 'winding' | 'wandering' | 'loop' | 'stage';

/**
 * The paths of each road. A loop has three legs: `legs` are the seconds of each, the number of rounds, and x and y of four points, which
 * are the start, the loop's left and right side, and the end.
 */
export type Roads = Record<Road, { paths: number[]; legs?: number[] }>;

/** Small and middling fish fill the sea. Prize fish, fish that bring a special game, and bosses set out one at a time, by the timetable. */
export type Role = 'small' | 'middling' | 'prize' | 'game' | 'boss';
export type Room = { rooms: Rooms } & Record<Role, number[]>;

export interface Timetable {
  /** Seconds between two prize fish, and between two fish that bring a special game. */
  prizeEvery: [number, number];
  gameEvery: [number, number];
  /** If nothing big is there, the next prize fish sets out after so many seconds. */
  emptyFor: number;
  /**
   * The acts follow each other in an endless circle. At least `fish` are on screen, and `middling` is the part of them that isn't small.
   */
  acts: { act: 'calm' | 'lively' | 'swarm' | 'formation' | 'boss'; seconds: number; fish: number; middling: number }[];
}

/** Kinds that come to some rooms while an activity runs. They come more often than the rooms' own. */
interface Feast {
  during: ActivityName;
  rooms: Rooms;
  game?: number[];
  boss?: number[];
}

/**
 * A sea that some bosses bring along. Prize fish, games and bosses stay those of the room, but only these small and middling fish swim
 * here. It stays for `lingers` seconds after the last boss, until his worth and a share of his pool have been shown.
 */
export type Scene = { scene: number; bosses: number[]; lingers: number } & Record<'small' | 'middling', number[]>;

/** The challenge of the empress, who comes if players make her angry enough. */
interface EmpressTable {
  /** Seconds until her first challenge, and from the end of each to the next. */
  first: number;
  every: number;
  /** The sea that she brings along. */
  scene: Omit<Scene, 'bosses'>;
  /** Catching one of these kinds makes her angry, if the shot has cost at least `price`. */
  followers: number[];
  price: number;
  /**
   * Her anger is the worth of these catches. If it stays below `least`, she leaves. Each part of the challenge ends at one of the `angers`.
   */
  least: number;
  angers: [first: number, second: number, third: number];
}

/** World bosses. They visit a table one after the other, and everybody there fights them together. */
export interface WorldBosses {
  /** How many seconds before each visit it is announced. */
  announced: number;
  /** How much harm the best player at other tables does, in gold. */
  rivals: number;
  /** The prizes for everybody who isn't among the first ten. */
  others: Count[];
  bosses: WorldBoss[];
}

export interface WorldBoss {
  boss: number;
  /** The row of `CfgConfig` with the hours at which it comes. Players are told these hours. */
  daily: 'World_Boss4' | 'World_Boss4_2';
  /** If set, it comes only while this activity runs. */
  during?: ActivityName;
  rooms: Rooms;
  /** If the boss has guards: their kinds, and for how many seconds at most the guards and then the boss can be fought. */
  guards?: number[];
  seconds?: [number, number];
  /** The prizes for the first ten. If there are fewer rows, the last one is for all further places up to the tenth. */
  places: Count[][];
  /** The prizes for the last blow, if it was struck with the room's highest multiple. A tenth of that brings a tenth. */
  last: Count[];
  /** The item with which players pay in the exchange. */
  material: number;
  /** Chests for players who have done so much harm in one of the day's visits. Each player can take one of them. */
  chests: [harm: number, Count[]][];
  exchange: [count: number, ware: [item: number, count: number, seconds?: number]][];
}

/**
 * The fish of a formation, drawn with its head to the left. The letters a and b are small kinds, m is a middling one, and P a prize fish.
 */
export interface Formation {
  name: string;
  path: number;
  /** For how many seconds the fish live on that path. */
  seconds: number;
  heads: 'left' | 'right';
  picture: string[];
}

export interface OddsTable {
  /** Which part of its price a bullet wins on average in the long run. */
  payback: number;
  /**
   * By how much `payback` rises for unlucky players and sinks for lucky ones. They get the full amount when they are off by `leanFully`
   * bullets.
   */
  lean: number;
  leanFully: number;
  /** By how much `payback` rises while the player has a gift to win. */
  gift: number;
  /** A catch of twice the worth is 2 ** `falls` times as rare. */
  falls: number;
}

/** Items that may fall from a catch. Players who shoot with less than their highest multiple get proportionally fewer. */
interface Drop {
  /** One of these falls, each with the same chance. */
  items: number[];
  /** On average one falls for so much caught worth. */
  each?: number;
  /** Used instead of `each` for items that can be sold: on average one falls for so many coins won. */
  coins?: number;
  /** So many fall together, but so many times more rarely. */
  heap?: number;
  /** For cannons and wings that last for so many days. They fall one at a time, and never for players who own them for good. */
  days?: number;
  /** Only catches that are worth at least so much bring it. */
  least?: number;
  kinds?: number[];
  rooms?: Rooms;
  /** Only while this activity runs. */
  during?: ActivityName;
}

export type Count = [item: number, count: number];

/**
 * A stage of the coupon pool. So many points bring one of ten prizes, each with the same chance. A catch brings as many points as it is
 * worth, or fewer with less than the highest multiple.
 */
export interface PoolStage {
  points: number;
  prizes: Count[];
}

/** What an item does in a room. */
export interface Item {
  item: number;
  /** Only for people who read the table. */
  name: string;
  seconds?: number;
  /** The item calls the next fish of this role, which comes at once. */
  brings?: Role;
  /** The item always calls this kind, even if other bosses are there, but not while a boss has changed the scene. */
  kind?: number;
  /** The item can't call anything while this world boss is there. */
  avoids?: number;
  /**
   * What it pays: either bullets of the current multiple, of which small numbers are more common, or coins, of which each sum has the same
   * chance.
   */
  worth?: [least: number, most: number];
  coins?: [least: number, most: number];
}

export interface Players {
  /** How many bullets of the current multiple players win on top of everything else: at the start, and for each unlocked multiple. */
  gift: { start: number; unlock: number };
  /**
   * Within so many seconds of play a newcomer makes the first catch that is worth at least `worth[0]`. The sea helps, with a fish that is
   * worth at most `worth[1]`.
   */
  promises: { within: number; worth: [least: number, most: number] }[];
  /** The items that come with a new multiple, as the guide announces them. */
  unlocks: { multiple: number; items: Count[] }[];
  /** Coins for players who have fewer than `below`, at most `daily` times a day. */
  relief: { below: number; coins: number; daily: number };
  /**
   * What the lobby's gifts bring on another day: at least so many coins, or this part of all coins that were shot since the last visit. Only
   * `npm run balance` counts with it; the gifts themselves are in `features/`.
   */
  daily: { least: number; back: number };
  /** What must be caught for level 2, and how much more each further level takes. Each level brings one of the items. */
  levels: { first: number; more: number; items: number[] };
}

export interface Robots {
  /** How many robots sit at a table if there are enough chairs, and after how many seconds one takes a free chair. */
  atTable: [number, number];
  comesAfter: [number, number];
  tempers: Robot[];
}

export interface Robot {
  name: string;
  /** How often a robot of this kind sits down, compared with the others. */
  share: number;
  /** How much a fish of each role attracts its fire. */
  aims: Record<Role, number>;
  /** For how many seconds it aims at one fish, fires, and rests. */
  holds: number;
  fires: [number, number];
  rests: [number, number];
  /** The robot chooses the multiple at which its coins are enough for so many bullets, and chooses again after `changes` minutes. */
  bullets: number;
  changes: number;
  /**
   * How many minutes it stays at the table. It leaves earlier if it has lost this part of its coins, or if they have grown to so many
   * times.
   */
  stays: [number, number];
  leaves: { lost: number; won: number };
  /** The chance that it greets somebody who sits down. */
  greets: number;
}

export const kinds = new Map(read<Kind[]>('kinds').map((kind) => [kind.kind, kind]));
export const roads = read<Roads>('roads');
export const rooms = read<Room[]>('rooms');
export const timetable = read<Timetable>('timetable');
export const formations = read<Formation[]>('formations');
export const feasts = read<Feast[]>('feasts');
export const scenes = read<Scene[]>('scenes');
export const worldBosses = read<WorldBosses>('worldBosses');
export const empress = read<EmpressTable>('empress');
export const oddsTable = read<OddsTable>('odds');
export const drops = read<Drop[]>('drops');
export const pool = read<PoolStage[]>('pool');
export const players = read<Players>('players');
export const items = read<Item[]>('items');
export const robots = read<Robots>('robots');

function read<Table>(name: string): Table {
  return JSON.parse(readFileSync(new URL(`./${name}.json`, import.meta.url), 'utf8')) as Table;
}
