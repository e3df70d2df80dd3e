import { matchLength, matchStarts } from '#rules/contests';
import { ItemId } from '#rules/ItemId';
import { isAmong } from '#rules/rooms';
import { seeded } from '../../../tools/seeded';
import type { Award } from '../../accounts/award';
import { kinds, rooms } from '../../room/balance/tables';
import { Dice } from '../../room/Dice';
import { table } from '../../tables';
import { type Round, runningSince } from './standings';

export const LENGTH = matchLength * 1000;

/** What the best robot reaches in the end: about as much as a player who fires all the time. */
const MOST = 4500;
/** How many points a kind brings for each bullet that it is worth at least. */
const POINTS = 10;

/** How many coupons the first place of all gets, and the best player at a table, by the level of the room. */
const prizes: Readonly<Record<number, { field: number; table: number }>> = {
  2: { field: 200, table: 10 },
  3: { field: 500, table: 25 },
  4: { field: 1000, table: 50 },
};
export const levels = Object.keys(prizes).map(Number);
/** Which part of the first prize each place gets. */
const shares = [1, 0.5, 0.3, 0.2, 0.15, 0.1, 0.1, 0.05, 0.05, 0.05];

export interface Match extends Round {
  readonly level: number;
  /** The kinds that count, and their points, in the form that clients expect. */
  readonly fish: readonly { KindID: number; FishScore: number }[];
}

/** When the match began that is running at that moment. Undefined if there is none. */
export const startOf = (now: number): number | undefined => runningSince(matchStarts(now), LENGTH, now);

export const nameOf = (level: number): string => `phoneBill${level}`;

/**
 * The match that begins at that time. Three kinds of the room count: a small fish, a middling one and a prize fish. They are others each
 * time.
 */
export function matchAt(start: number, level: number): Match {
  const dice = new Dice(seeded(start / 1000 + level));
  const sea = rooms.find((room) => isAmong(room.rooms, { GameName: 'by', Level: level }));
  const fish = [sea?.small, sea?.middling, sea?.prize].flatMap((among = []) => {
    const kind = kinds.get(dice.pick(among) ?? 0);
    return kind ? [{ KindID: kind.kind, FishScore: kind.worth[0] * POINTS }] : [];
  });
  return { name: nameOf(level), start, end: start + LENGTH, most: MOST, least: 1, level, fish };
}

/** How many places win something. The client's table tells players the same. */
export function placesOf(level: number): number {
  const rows = table('CfgConfig').find(({ Variable }) => Variable === 'HuaFei_RankList')?.Value5 as [text: string, places: number][];
  return rows[level - 2]?.[1] ?? 0;
}

/** The prize for a place, counted from 0. */
export function awardOf(level: number, place: number): Award[] {
  const isPaid = place >= 0 && place < placesOf(level);
  return isPaid ? coupons((prizes[level]?.field ?? 0) * (shares[place] ?? 0)) : [];
}

export const awardAtTable = (level: number): Award[] => coupons(prizes[level]?.table ?? 0);

const coupons = (count: number): Award[] => [{ ID: ItemId.Tickets, Counts: Math.round(count) }];
