import { ItemId } from '#rules/ItemId';
import { isAmong } from '#rules/rooms';
import { type Luck, Odds } from '../../server/room/balance/Odds';
import { drops, type Kind, oddsTable, players, type Room } from '../../server/room/balance/tables';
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

/** How much the items that players find and can sell add to a room's payback. */
export function sold(room: Room): number {
  const prices = new Map(table('CfgItem').map((item) => [item.ID, item.SellPrice]));
  const place = table('CfgStart').find((one) => isAmong(room.rooms, one));
  const falling = drops.filter((drop) => drop.coins && place && drop.rooms && isAmong(drop.rooms, place));
  return sum(falling.map((drop) => (prices.get(drop.items[0] ?? 0) ?? 0) / (drop.coins ?? 1)));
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
