import { blue, campAwards, red } from '#rules/camps';
import { ItemId } from '#rules/ItemId';
import type { Someone } from '../../accounts/Account';
import { keptFor, keptToday } from '../../accounts/keptToday';
import { calendarOf } from '../../calendar';
import { addDays, midnight } from '../../days';
import { followDeeds } from '../../deeds';
import { type Gift, tellDuration } from '../../give';
import { pointsFor } from '../../measures';
import { ofAll } from '../../ofAll';
import { rivalsIn, type Standing } from '../../room/robots/rivals';
import type { World } from '../../World';

export type Camp = typeof red | typeof blue;

/** With the smallest cannon, a catch that wins so many times its price brings one point. */
const WORTH = 160;
/** What the best robot of a camp has given by the evening of each day. */
const ROBOTS = 900;
/** How many points bring a camp's beast to its next stage. With robots alone it is fully grown on the fifth day. */
const STAGE = 9000;
const stages = 5;
/** What a point is worth for the camp that leads, and for the one that is behind, in tenths. */
const ratios = { ahead: 12, behind: 15 };
const longest = 50;

/** What a player does in the battle. `given` is the sum of the points, each with what it was worth at that time. */
export const battle = keptFor('taming', () => ({
  camp: 0,
  given: 0,
  days: [] as { start: number; given: number }[],
  stolen: 0,
  claimed: [] as number[],
  hasAward: true,
  /** Up to when places in the day's ranking were paid, and whether the place in the whole ranking was. */
  settled: 0,
  isRanked: false,
  /** The latest points that the player has given to a camp or stolen from one. */
  log: [] as { at: number; camp: number; isAid: boolean; points: number }[],
}));
/** The points that a player has today. They are lost at midnight if they aren't given to the camp. */
export const aid = keptToday('aid', () => ({ part: 0, points: 0, given: 0, claimed: false }));

followDeeds((player, deed) => {
  if (deed.what !== 'catch' || !calendarOf(player.clock).isOpen('taming')) return;
  const mine = aid(player);
  mine.points += pointsFor(deed, WORTH, mine);
});

const givenByAll = ofAll((who, camp: Camp, day?: number) => {
  const mine = battle(who);
  const value = day === undefined ? mine.given : (mine.days.find((one) => one.start === day)?.given ?? 0);
  return mine.camp === camp && value > 0 ? [{ account: who.account, value: Math.floor(value) }] : [];
});
const stolenByAll = ofAll((who, camp: Camp) => (battle(who).camp === camp ? battle(who).stolen : []));

/** The players and robots who have given most to a camp, the best first, in the whole battle or on one day of it. */
export function helpers(world: World, camp: Camp, day?: number): Standing[] {
  const { clock } = world;
  const now = clock.now();
  const { start = 0, closes = 0 } = calendarOf(clock).latest('taming') ?? {};
  const robots = new Map<number, Standing>();
  const end = Math.min(now, closes * 1000, day === undefined ? Number.POSITIVE_INFINITY : addDays(day, 1));
  for (let from = day ?? start * 1000; from < end; from = addDays(from, 1)) {
    for (const { account, value } of rivalsIn({ name: `camp${camp}`, start: from, end: addDays(from, 1), most: ROBOTS }, now)) {
      robots.set(account.id, { account, value: value + (robots.get(account.id)?.value ?? 0) });
    }
  }
  return [...givenByAll(world, camp, day), ...robots.values()].sort((a, b) => b.value - a.value);
}

export const ranked = (world: World, camp: Camp, day?: number): Standing[] => helpers(world, camp, day).slice(0, longest);

/** What was given to a camp, minus what the other camp has stolen. */
export function totalOf(world: World, camp: Camp): number {
  const given = helpers(world, camp).reduce((sum, { value }) => sum + value, 0);
  const stolen = stolenByAll(world, other(camp)).reduce((sum, one) => sum + one, 0);
  return Math.max(0, given - stolen);
}

export const other = (camp: number): Camp => (camp === red ? blue : red);

export const stageOf = (total: number): number => Math.min(stages, 1 + Math.floor(total / STAGE));

export function ratioOf(world: World, camp: Camp): number {
  return totalOf(world, camp) < totalOf(world, other(camp)) ? ratios.behind : ratios.ahead;
}

/** The camp that wins on the last day. If both have the same, it is blue. */
const winnerOf = (world: World): Camp => (totalOf(world, red) > totalOf(world, blue) ? red : blue);

/** The gold for each place in the day's ranking, and in the whole one. It is mailed. */
const prizes: readonly (readonly [place: number, today: number, whole: number])[] = [
  [1, 500_000, 3_000_000],
  [3, 250_000, 1_500_000],
  [10, 100_000, 600_000],
  [50, 20_000, 100_000],
];
export function prizeOf(place: number, isToday: boolean): Gift[] {
  const [, today = 0, whole = 0] = prizes.find(([last]) => place <= last) ?? [];
  const gold = place > 0 ? (isToday ? today : whole) : 0;
  return gold > 0 ? [[ItemId.Gold, gold]] : [];
}

export const awardOf = (world: World, camp: number): readonly Gift[] => (winnerOf(world) === camp ? campAwards.winner : campAwards.loser);

export function rowOf({ account, value }: Standing, place: number, isToday: boolean) {
  const { FaceID, NickName, VipLevel } = account.profile;
  return { RankID: place, FaceID, NickName, VipLevel, InputCampScore: value, Award: tellDuration(prizeOf(place, isToday)) };
}

/** Gives points of the player to the camp. Each is worth `ratio` tenths. */
export function give(player: Someone, points: number, ratio: number): void {
  const mine = battle(player);
  const start = midnight(player.clock.now());
  const worth = (points * ratio) / 10;
  mine.given += worth;
  const day = mine.days.find((one) => one.start === start) ?? { start, given: 0 };
  day.given += worth;
  mine.days = [day, ...mine.days.filter((one) => one !== day)];
  aid(player).points -= points;
  aid(player).given += points;
  note(player, { camp: mine.camp, isAid: true, points });
}

export function note(player: Someone, entry: { camp: number; isAid: boolean; points: number }): void {
  const mine = battle(player);
  mine.log = [{ at: player.clock.now(), ...entry }, ...mine.log].slice(0, 10);
}
