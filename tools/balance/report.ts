import { ItemId } from '#rules/ItemId';
import { isAmong } from '#rules/rooms';
import { type Luck, Odds } from '../../server/room/balance/Odds';
import { drops, type Kind, oddsTable, players, type Room } from '../../server/room/balance/tables';
import { multiplesOf } from '../../server/room/seats/multiples';
import { isJadeRoom } from '../../server/room/seats/purses';
import { table } from '../../server/tables';
import { seeded } from '../seeded';

/** For each room, the kinds of fish that each seat has hit, shot by shot. */
export type Hits = ReadonlyMap<Room, readonly Kind[][]>;

export const shotsASecond = 6.5;
export const million = 1_000_000;
export const random = seeded(Number(process.argv[2] ?? 1));
export const fair = new Odds(oddsTable, players.promises, random);
/** How many times their bet players must win until a reinforced stone falls. */
export const stoneEach = drops.find((drop) => drop.items.includes(ItemId.Stone))?.each ?? 1;

let missed = 0;

export function goal(what: string, isMet: boolean): void {
  if (isMet) return;
  missed++;
  console.log(`  MISSED: ${what}`);
}

/** Prints whether all goals are met, and sets the exit code. */
export function conclude(): void {
  console.log(missed === 0 ? '\nAll goals are met.' : `\n${missed} goals are missed.`);
  process.exitCode = missed === 0 ? 0 : 1;
}

export function veteran(): Luck {
  return { owed: 0, gift: 0, kept: players.promises.length };
}

/**
 * How much the items that players find add to a room's payback: those that can be sold, and the jade with which shots are paid in the time
 * temple. Players with the smallest cannon get the most of it, so it is counted for them.
 */
export function found(room: Room): number {
  const prices = new Map(table('CfgItem').map((item) => [item.ID, item.SellPrice]));
  const place = table('CfgStart').find((one) => isAmong(room.rooms, one));
  if (!place) return 0;
  const falling = drops.filter((drop) => drop.rooms && isAmong(drop.rooms, place));
  const jade = isJadeRoom(place) ? falling.filter(({ items }) => items.includes(ItemId.Jade)) : [];
  return (
    sum(falling.map(({ items, coins }) => (coins ? (prices.get(items[0] ?? 0) ?? 0) / coins : 0))) +
    sum(jade.map(({ each = Number.POSITIVE_INFINITY }) => oddsTable.payback / each / Math.min(...multiplesOf(place))))
  );
}

export function nameOf(room: Room): string {
  return room.rooms.map((one) => one.join('')).join(' ');
}

export function between([least, most]: readonly [number, number]): number {
  return least + random() * (most - least);
}

export function at(sorted: number[], part: number): number {
  return sorted[Math.min(sorted.length - 1, Math.floor(part * sorted.length))] ?? Number.NaN;
}

export function sum(values: number[]): number {
  return values.reduce((all, value) => all + value, 0);
}

export function percent(part: number): string {
  return `${(part * 100).toFixed(1)} %`;
}
