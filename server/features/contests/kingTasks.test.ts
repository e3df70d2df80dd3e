/*
 * Checks the fish that tasks send against the configured least values and the payback. Where the
 * best catch counts, one staged shot is enough. Where items count, a long simulation adds up gold
 * and items over many shots.
 */
import { expect, it } from 'vitest';
import { kingLength } from '#rules/contests';
import { seeded } from '../../../tools/seeded';
import { Odds } from '../../room/balance/Odds';
import { kinds, oddsTable } from '../../room/balance/tables';
import { Dice } from '../../room/Dice';
import { dropsOf } from '../../room/rewards/drops';
import { table as config } from '../../tables';
import { openTable } from '../../testing/openTable';
import { kingTasks } from './kingTasks';

/**
 * Task 105 brings its own fish, while 106 falls back on the usual entry of its kind.
 */
const best = kingTasks.flatMap(({ id, isBest, kind = 0, sends = kinds.get(kind) }) => (isBest && sends ? [[id, sends] as const] : []));

it.each(best)('task %i sends fish that can reach the least value which it asks for', (id, sends) => {
  const { Least = 0 } = config('CfgFishask').find(({ FishTaskID }) => FishTaskID === id) ?? {};
  // Ranking needs at least this value, so a range that ended below it would leave everybody
  // unranked.
  expect(sends.worth[1]).toBeGreaterThan(Least);
  const { table, pass, sit } = openTable({ random: () => 0 });
  const anna = sit();
  const [fish] = table.sea.send(sends, table.clock.now(), 1, 75);
  pass(12);
  table.guns.fire(anna.seat, { BulletID: [3] });
  table.guns.hit('GameCrash', anna.seat, { BulletID: 3, FishID: fish?.id });
  expect(anna.hear('GameCrash')[0]?.DeadInfo).toMatchObject([{ Score: 10 * sends.worth[0] }]);
});

const full = kingTasks.flatMap(({ id, sends }) => (sends?.cargo ? [[id, sends, sends.cargo] as const] : []));

it.each(full)('the fish of task %i pay no more than others, but bring enough items to be ranked', (id, sends, { item, coins }) => {
  // Seeding with the task's id makes each run draw the same numbers, so the averages below are
  // repeatable.
  const random = seeded(id);
  const [odds, luck, { table, sit }] = [new Odds(oddsTable, [], random), { owed: 0, gift: 0, kept: 0 }, openTable({ room: 104 })];
  const { seat } = sit({ Cannon: 10_000 });
  const [shots, price] = [3_000_000, 10_000];
  let [gold, found] = [0, 0];
  for (let shot = 0; shot < shots; shot++) {
    const worth = odds.hit(sends, price, luck);
    if (worth === 0) continue;
    gold += worth * price;
    const cargo = dropsOf(sends, worth, price, seat, table, new Dice(random)).findLast(({ ID }) => ID === item);
    found += cargo?.Counts ?? 0;
  }
  // Items count as part of the payback: a bronze bullet at 125,000, a coupon, which has no
  // `coins`, at the price of a shot, 10,000. Two digits allow a deviation below 0.005.
  expect((gold + found * (coins ?? price)) / (shots * price)).toBeCloseTo(oddsTable.payback, 2);
  const { Least = 0 } = config('CfgFishask').find(({ FishTaskID }) => FishTaskID === id) ?? {};
  const shotsASecond = 6;
  expect((found / shots) * shotsASecond * kingLength).toBeGreaterThan(Least);
});
