import type { Draft, ResponseOf } from '#proto/messages';
import { ItemId } from '#rules/ItemId';
import { newcomersDays } from '#rules/newcomers';
import { kept, type Someone } from '../../accounts/Account';
import { addDays } from '../../days';
import { followDeeds } from '../../deeds';
import { ahead, claimable, claimed, type Gift, tellDuration } from '../../give';
import { dayOf } from './quests';

const { Gold, Diamonds, Lock, Rage, Freeze, NuclearBomb, Lamp, SilverBullet, Tickets } = ItemId;

/** The prizes behind the three cells of each day. */
const prizes: readonly (readonly Gift[])[] = [
  [
    [Gold, 50_000],
    [Diamonds, 10],
    [Lock, 10],
  ],
  [
    [Gold, 80_000],
    [Diamonds, 15],
    [Rage, 5],
  ],
  [
    [Gold, 120_000],
    [Diamonds, 20],
    [NuclearBomb, 2],
  ],
  [
    [Gold, 160_000],
    [Diamonds, 30],
    [Freeze, 10],
  ],
  [
    [Gold, 200_000],
    [Tickets, 50],
    [Lamp, 5],
  ],
  [
    [Gold, 250_000],
    [Tickets, 80],
    [NuclearBomb, 5],
  ],
  [
    [Gold, 400_000],
    [Tickets, 150],
    [SilverBullet, 1],
  ],
];

interface LuckyDay {
  /** The cell that the player has chosen, counted from 1, or 0. */
  chosen: number;
  /** The day on which the player has chosen it. The prize can be claimed from the next day on. */
  on: number;
  /** Which prize is behind each cell, by its place in the list of the day. */
  order: number[];
  /** Whether the player gets all three prizes, because of a payment on that day. */
  all: boolean;
  claimed: boolean;
}

const saved = kept('luckyDays', () => ({ days: {} as Record<number, LuckyDay> }));

function luckyDay(who: Someone, day: number): LuckyDay {
  const { days } = saved(who);
  days[day] ??= { chosen: 0, on: 0, order: [], all: false, claimed: false };
  return days[day];
}

followDeeds((who, deed) => {
  const day = dayOf(who);
  if (deed.what === 'buy' && deed.price > 0 && day <= newcomersDays) luckyDay(who, day).all = true;
});

function stateOf(who: Someone, day: number): number {
  const mine = luckyDay(who, day);
  if (mine.claimed) return claimed;
  return mine.chosen > 0 && dayOf(who) > mine.on ? claimable : ahead;
}

const prizesOf = ({ order }: LuckyDay, day: number): Gift[] => order.flatMap((place) => [prizes[day - 1]?.[place] ?? []] as Gift[]);

/** A day as clients are told of it. The prizes behind the cells are secret until one is chosen. */
export function tellDay(who: Someone, day: number): Draft<NonNullable<ResponseOf<'XinShouSevenHappyChooseReq'>['Info']>> {
  const mine = luckyDay(who, day);
  const Status = stateOf(who, day);
  const now = who.clock.now();
  return {
    WhatDay: day,
    ChooseID: mine.chosen,
    AllAward: tellDuration(prizesOf(mine, day)),
    CanGetAll: mine.all,
    Status,
    LeftTime: mine.chosen > 0 && Status === ahead ? Math.ceil((addDays(now, 1) - now) / 1000) : 0,
  };
}

export const tellDays = (who: Someone) => prizes.map((_, i) => tellDay(who, i + 1));

/** The days whose prizes can be claimed. */
export const dueDays = (who: Someone): number[] => prizes.flatMap((_, i) => (stateOf(who, i + 1) === claimable ? [i + 1] : []));

/** Chooses a cell. Returns the reason if that isn't possible. */
export function choose(who: Someone, random: () => number, day = 0, cell = 0): 'taken' | 'unknown' | undefined {
  const hidden = prizes[day - 1];
  if (!hidden || day > dayOf(who) || !(cell >= 1 && cell <= hidden.length)) return 'unknown';
  const mine = luckyDay(who, day);
  if (mine.chosen > 0) return 'taken';
  const order = hidden
    .map((_, place) => [random(), place] as const)
    .sort(([a], [b]) => a - b)
    .map(([, place]) => place);
  Object.assign(mine, { chosen: cell, on: dayOf(who), order });
  return undefined;
}

/** Marks a day as claimed, and returns its prizes. If it can't be claimed, returns the reason. */
export function claimDay(who: Someone, day = 0): Gift[] | 'early' | 'taken' | 'unknown' {
  if (!prizes[day - 1]) return 'unknown';
  const mine = luckyDay(who, day);
  const state = stateOf(who, day);
  if (state !== claimable) return state === claimed ? 'taken' : 'early';
  mine.claimed = true;
  const all = prizesOf(mine, day);
  return mine.all ? all : all.slice(mine.chosen - 1, mine.chosen);
}

/** Claims all days that are left. Players who get all prizes of a day needn't have chosen a cell. */
export function takeDays(who: Someone): Gift[] {
  for (const [i, hidden] of prizes.entries()) {
    const mine = luckyDay(who, i + 1);
    if (mine.all && mine.chosen === 0) Object.assign(mine, { chosen: 1, order: [...hidden.keys()] });
  }
  return dueDays(who).flatMap((day) => {
    const gifts = claimDay(who, day);
    return typeof gifts === 'string' ? [] : gifts;
  });
}
