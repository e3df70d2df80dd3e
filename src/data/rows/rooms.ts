import type { Rooms } from '../../../proto/rooms';
import type { ItemCount, TextKey } from './common';

/** A room. Of the kind "by" there are three copies of the four levels, one below the other: see `FuncCfg.getServerCfg`. */
export interface RoomRow {
  ID: number;
  GameName: string;
  Level: number;
  MinCannon: number;
  MaxCannon: number;
  /** Gold that is needed to enter, and above which a player has outgrown the room; 0 for no limit. */
  MinScoreLimit: number;
  MaxScoreLimit: number;
  MinVipLimit: number;
  /** Its game server on each kind of deployment. */
  ServerIDA: number;
  ServerIDB: number;
  /** Lowest and highest multiple that quick start sends here; empty when it sends none. */
  region: [lowest: number, highest: number] | [];
  /** What is offered to players who want to leave: ids of `CfgOutPrompt`. */
  OutPrompt: number[];
  desc: TextKey;
  /** Kind, name and note of the fish that the room is known for. */
  fish_show: [kind: number, name: TextKey, note?: TextKey][];
  prize_show: ItemCount[];
}

/** What lies behind the fish; its pictures are in `res/bg/<name>`. `Sea` shows it. */
export interface SeaRow {
  name: string;
  /** Those that have it. */
  rooms: Rooms;
  /** The scene that the server changes a room to for a while: 1 the Rock Star's, 2 the dragon's; 0 for none. */
  scene: number;
  /** Bosses that bring it along. It lies over the room's own while one of them is there. */
  kinds: number[];
  /** The colour of its light, as "#e8ffff". */
  light: string;
  /** Seconds in which its layers drift there and back. */
  pace: number;
  /** Small things that float in it: how many, how far they rise in a second (they sink if it is negative), and how far they sway. */
  specks: [count: number, rise: number, sway: number];
}

/** A fish whose coming is announced, with music of its own. */
export interface BossRow {
  Id: number;
  kindId: number;
  /** Where it is a boss. Elsewhere it is a fish like others. */
  rooms: Rooms;
  BossName: string;
  /** Its portrait on the banner; "" for the skull that all others have. */
  icon: string;
  /** Lines of the banner: 0 none, 1 one, 2 two, 3 two with room for a number at the end, 4 three. */
  type: number;
  /** `{a}` in them is the fish's name. */
  title1: TextKey;
  title2: TextKey;
  title3: TextKey;
  /** One of these is played while it is there. */
  audio: string[];
}

/** Something offered to a player who wants to leave a room. */
export interface OutPromptRow {
  Id: number;
  TargetTitle: TextKey;
  GoType: number;
  GoTarget: number;
  ShowPrize: ItemCount[];
}

export interface Point {
  X: number;
  Y: number;
}

/** The way of one fish: the control points of a curve, in a space of 1136 × 640. */
export interface FishPathRow {
  ID: number;
  path: Point[];
}

/** The way of a fish that swims several legs, one after the other. */
export interface ComposePathRow {
  ID: number;
  path: { loop: number; time: number; path: Point[] }[];
}

export interface FishRow {
  kindId: number;
  fishName: TextKey;
  /** Skeleton, or stem of the frames' names. */
  fileName: string;
  /** Atlas of the frames; "" for a skeleton. */
  atlas: string;
  /** First and last frame. */
  swim: [first: number, last: number];
  scale: number;
  speed: number;
  Type: number;
  /** Depth among the fish, and the order in which automatic aim picks them. */
  order: number;
  lock_order: number;
  /** Hit areas: circles as x, y, radius, and the corners of a polygon as x, y. */
  circle: number[];
  vertex: number[];
  /** How it follows its way: 0 leans and looks to its side, 1 only looks there, 2 is seen from above and points ahead, 3 never turns. */
  direction: number;
  fish_shadow: number;
  /** 0: spins when it dies. */
  fish_action: number;
  /** 1: has pictures of its own in the temple. */
  temple: number;
  /** Names of its voices, by commas. */
  audio: string;
  boom_audio: number;
  /** Percent of its kind that says something, and the types of what it says. */
  robmsg: number;
  msgtips: number[];
  /** Coins that drop from it. */
  effect1: number;
  /** Shows at its death, each on or off. */
  effect2: number;
  effect3: number;
  effect4: number;
  effect5: number;
  effect6: number;
  effect7: number;
  effect8: number;
  /** Size of the number that shows its worth. */
  coinsfont: number;
  coin_audio: string;
  /** 1: its death shakes the screen. */
  shake: number;
}
