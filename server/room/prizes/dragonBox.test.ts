/*
 * Opens the dragon's box with seeded dice and compares the draws with the configured prizes, a
 * cost limit and the best prize kept per week. The last test instead settles a catch at a table
 * and reads what a later guest is told.
 */
import { expect, it } from 'vitest';
import { GreatFish } from '#rules/GreatFish';
import { seeded } from '../../../tools/seeded';
import { award } from '../../accounts/award';
import { monday } from '../../days';
import { table } from '../../tables';
import { openTable } from '../../testing/openTable';
import { type Kind, kinds } from '../balance/tables';
import { Dice } from '../Dice';
import { bestPrize, openBox } from './dragonBox';

it('the dragon’s box can contain everything that its window promises, but costs no more than half of the dragon’s worth', () => {
  const { account } = openTable().sit();
  const dice = new Dice(seeded(1));
  const find = (score: number) => Array.from({ length: 500 }, () => openBox(account, score, Date.now(), dice));
  const promised = table('CfgConfig').find(({ Variable }) => Variable === 'LongShenBaoXiang')?.Value5?.length;
  expect(new Set(find(400_000_000).map(({ told }) => told.ID)).size).toBe(promised);
  // The dearest of 500 finds must cost exactly 10,000,000, which is below half of 30,000,000.
  expect(Math.max(...find(30_000_000).map(({ cost }) => cost))).toBe(10_000_000);
  // Players don't find wings that they own for good.
  award(account, [{ ID: 10328, Counts: 1 }]);
  // Same score as in the first draw, so only the award can remove slots 0 and 6.
  const slots = new Set(find(400_000_000).map(({ told }) => told.ID));
  expect([slots.has(0), slots.has(6), slots.has(3)]).toEqual([false, false, true]);
});

it('the greatest prize of the week is remembered', () => {
  const { account } = openTable().sit();
  const start = monday(Date.now());
  const finds = (slot: number, day: number) => {
    // Replaces the weighted draw, so that the box yields the wanted slot.
    const dice = Object.assign(new Dice(seeded(1)), { weigh: (all: { slot: number }[]) => all.find((prize) => prize.slot === slot) });
    openBox(account, 400_000_000, start + day * 86_400_000 + 1000, dice);
    return bestPrize(account).slot;
  };
  // The calls run in order on one account: slot 2 doesn't displace 7, but day 8 falls in the next
  // week, where 0 counts afresh.
  expect([finds(1, 0), finds(7, 1), finds(2, 2), finds(0, 8)]).toEqual([1, 7, 7, 0]);
});

it('a treasure box is shown at the seat of the player who has knocked it off, also to players who sit down later', () => {
  const { table, sit } = openTable({ room: 104 });
  const { seat } = sit();
  const [dragon] = table.sea.send(kinds.get(GreatFish.ThunderDragon) as Kind, table.clock.now());
  if (dragon) table.catches.settle('GameCrash', seat, dragon, 100, 10, []);
  // The guest sits down only after the catch, so the message can't come from the catch's own
  // broadcast.
  const [told] = sit().hear('FishInfoChangeResp');
  expect(told).toMatchObject({ OtherType: 3, FishInfo: { Type: 62, Params: [0, 0, 0, seat.account.id] } });
});
