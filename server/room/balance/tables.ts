import { readFileSync } from 'node:fs';
import type { ActivityName } from '#rules/activities';
import type { SpecialGame } from '#rules/room/SpecialGame';
import type { Rooms } from '#rules/rooms';

export interface Kind {
  /** `kindId` of the client's table of fish. */
  kind: number;
  /** For whoever reads the table. */
  name: string;
  /** The least and the most that a catch pays, in bullets. */
  worth: [least: number, most: number];
  /** How many come together. Alone when it is left out. */
  school?: [least: number, most: number];
  road: Road;
  /** Life on a path of the road's middle length, of which it is on screen for some two thirds. */
  seconds: number;
  /** How a catch pays out. A plate at the seat when it is left out. */
  show?: 'wheel' | 'choice' | 'beam' | 'blast' | 'steps';
  /** The special game that a catch wins, which pays most of it. */
  game?: SpecialGame;
  /** Each tells on a sign what it pays: that is drawn when it comes. */
  sign?: true;
  /** Catches that it takes until it is gone; each pays. One when it is left out. */
  lives?: number;
  /** What it brings beside its gold. */
  cargo?: Cargo;
}

/** It is worth so many bullets, and its fish as much rarer to catch. */
interface Cargo {
  item: number;
  worth: number;
  /** What one of the items is worth. A bullet of the player's highest multiple when it is left out. */
  coins?: number;
}

/** A fish on stage gets its place from the client, which wants a path all the same. */
export type Road = 'straight' | 'bow' | 'winding' | 'wandering' | 'loop' | 'stage';

/**
 * The paths to choose from. A loop has three legs: the seconds of each, how many rounds, and x and y of the start, the
 * loop's left, its right, and the end.
 */
export type Roads = Record<Road, { paths: number[]; legs?: number[] }>;

export type Role = 'small' | 'middling' | 'prize' | 'game' | 'boss';
export type Room = { rooms: Rooms } & Record<Role, number[]>;

export interface Timetable {
  /** Seconds between two prize fish, and between two fish that bring a special game. */
  prizeEvery: [number, number];
  gameEvery: [number, number];
  /** When nothing big is about, the next prize fish sets out after so many seconds. */
  emptyFor: number;
  /** They follow each other for ever. At least `fish` are on screen, and `middling` is the part of them that isn't small. */
  acts: { act: 'calm' | 'lively' | 'swarm' | 'formation' | 'boss'; seconds: number; fish: number; middling: number }[];
}

/** Who comes to some rooms besides, while an activity runs: more often than those who live there. */
interface Feast {
  during: ActivityName;
  rooms: Rooms;
  game?: number[];
  boss?: number[];
}

/**
 * A sea that some bosses bring along. The room's roles stay, but only these small and middling fish swim in it. It outlives the
 * last boss by so many seconds: until what he was worth has been told, and what comes out of his pool.
 */
export type Scene = { scene: number; bosses: number[]; lingers: number } & Record<'small' | 'middling', number[]>;

/** The challenge of the empress. */
interface EmpressTable {
  /** Seconds until the first one, and from the end of each to the next. */
  first: number;
  every: number;
  /** Who swims in the sea that she brings. */
  scene: Omit<Scene, 'bosses'>;
  /** Whose catches anger her, from this price of a shot on. */
  followers: number[];
  price: number;
  /** Worth to catch: she leaves with less than the least, and each part ends with so much. */
  least: number;
  angers: [first: number, second: number, third: number];
}

/** Bosses that visit a table, one after the other. Everybody there fights them together. */
export interface WorldBosses {
  /** Seconds by which each visit is announced. */
  announced: number;
  /** The harm that the best hunter at other tables does, in gold. */
  rivals: number;
  /** For all who have no place among the first ten. */
  others: Count[];
  bosses: WorldBoss[];
}

export interface WorldBoss {
  boss: number;
  /** Names the row with the hours at which it comes, as players are told. */
  daily: 'World_Boss4' | 'World_Boss4_2';
  /** The activity without which it stays away. */
  during?: ActivityName;
  rooms: Rooms;
  /** With guards, for how many seconds they and then the boss itself can be fought at most. */
  guards?: number[];
  seconds?: [number, number];
  /** For the first ten, as players are told: the last are for all after them. */
  places: Count[][];
  /** For the last blow, with the room's highest multiple. A tenth of it brings a tenth. */
  last: Count[];
  /** The item that the exchange takes. */
  material: number;
  /** For so much harm in one of the day's visits: a player takes one of them. */
  chests: [harm: number, Count[]][];
  exchange: [count: number, ware: [item: number, count: number, seconds?: number]][];
}

/** The fish of a formation, its head to the left: a and b are small kinds, m is a middling one, P a prize fish. */
export interface Formation {
  name: string;
  path: number;
  /** Life on that path. */
  seconds: number;
  heads: 'left' | 'right';
  picture: string[];
}

export interface OddsTable {
  /** What a bullet gets back in the long run. */
  payback: number;
  /** By how much it rises for the unlucky and sinks for the lucky, fully so when they are `leanFully` bullets off. */
  lean: number;
  leanFully: number;
  /** By how much it rises while the player has a gift to win. */
  gift: number;
  /** A catch of twice the worth is 2 ** `falls` times as rare. */
  falls: number;
}

/** What falls from a catch. A player who shoots below the own highest multiple gets as much less of it. */
interface Drop {
  /** One of them, each as likely. */
  items: number[];
  /** One falls for so much worth caught, on average. */
  each?: number;
  /** The same for things that can be sold: one for so many coins won. */
  coins?: number;
  /** So many fall together, and as much more seldom. */
  heap?: number;
  /** A cannon or wings that last so long: one at a time, and none for who has them for good. */
  days?: number;
  /** Only from catches that are worth so much. */
  least?: number;
  kinds?: number[];
  rooms?: Rooms;
  /** Only while this activity runs. */
  during?: ActivityName;
}

export type Count = [item: number, count: number];

/** A stage of the coupon pool: for so many points one of ten prizes, each as likely. A point is worth 1, measured like what falls. */
export interface PoolStage {
  points: number;
  prizes: Count[];
}

/** What an item does in a room. */
export interface Item {
  item: number;
  /** For whoever reads the table. */
  name: string;
  seconds?: number;
  /** The next fish of this role comes at once. */
  brings?: Role;
  /** Always the same kind: it comes whoever is there, but not into another one's sea. */
  kind?: number;
  /** The world boss beside which it doesn't come. */
  avoids?: number;
  /** What it pays: bullets of the multiple in use, drawn like a catch, or coins, each sum as likely. */
  worth?: [least: number, most: number];
  coins?: [least: number, most: number];
}

export interface Players {
  /** Bullets of the player's multiple to win on top: at the start, and for each multiple unlocked. */
  gift: { start: number; unlock: number };
  /** Seconds of play within which a newcomer makes the first catch of at least that worth. The sea helps with a fish that pays no more than the second. */
  promises: { within: number; worth: [least: number, most: number] }[];
  /** What comes with a new multiple, as the guide announces it. */
  unlocks: { multiple: number; items: Count[] }[];
  /** For whoever has fewer coins than `below`, so often a day. */
  relief: { below: number; coins: number; daily: number };
  /** What the lobby gives for coming back on another day: a part of all coins shot since the last time. */
  daily: { least: number; back: number };
  /** Worth to catch for level 2, and so much more for each further level. It brings one of the items. */
  levels: { first: number; more: number; items: number[] };
}

export interface Robots {
  /** How many sit at a table while there is room for them, and after how many seconds a free chair is taken. */
  atTable: [number, number];
  comesAfter: [number, number];
  tempers: Robot[];
}

export interface Robot {
  name: string;
  /** How often one like this sits down, compared with the others. */
  share: number;
  /** How much one fish of each role draws its fire. */
  aims: Record<Role, number>;
  /** Seconds on one target, of firing, and of rest. */
  holds: number;
  fires: [number, number];
  rests: [number, number];
  /** It takes the multiple at which its coins are so many bullets, and thinks again after `changes` minutes. */
  bullets: number;
  changes: number;
  /** Minutes at the table. It leaves sooner once its coins have fallen by this part, or grown to so many times. */
  stays: [number, number];
  leaves: { lost: number; won: number };
  /** Chance that it greets whoever sits down. */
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
