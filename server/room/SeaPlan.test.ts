/*
 * Lets simulated time run at tables and checks that world bosses, the rooms' own bosses and those
 * that players call share the sea as the plan demands. Each test runs in two rooms, one with the
 * empress and one with the dragon king. The clocks start at fixed local times, so the results
 * don't depend on the day of the run.
 */
import { expect, test } from 'vitest';
import { GreatFish } from '#rules/GreatFish';
import { ItemId } from '#rules/ItemId';
import { limits } from '../limits';
import { openTable } from '../testing/openTable';
import { worldBosses } from './balance/tables';

const hunted = worldBosses.bosses.flatMap(({ boss, guards = [] }) => [boss, ...guards]);

test.each([
  [103, 'empress', GreatFish.PalaceMaiden],
  [104, 'dragon king', GreatFish.DragonKing],
])('in room %i world bosses and the %s come again and again, but never together with any other boss', (room, _who, kind) => {
  const { table, pass, sit } = openTable({ room, now: new Date(2027, 0, 8, 12).getTime() });
  sit();
  const seen = new Set<number>();
  for (let second = 0; second < 75 * 60; second++) {
    pass(1);
    if (room === 103 && table.seaPlan.empress.isOn) table.empress.anger(100);
    const bosses = table.sea.all().flatMap(({ swimmer }) => (swimmer.role === 'boss' ? swimmer.kind.kind : []));
    for (const boss of bosses) seen.add(boss);
    // Guards count as bosses too, so a world boss may have company, but only from `hunted`. At
    // other times there may be one boss at most.
    if (bosses.some((boss) => hunted.includes(boss))) expect(bosses.filter((boss) => !hunted.includes(boss))).toEqual([]);
    else expect(bosses.length).toBeLessThan(2);
  }
  expect([...seen]).toEqual(expect.arrayContaining([6100, 6200, kind]));
});

test.each([
  [103, 'empress'],
  [104, 'dragonKing'],
] as const)('in room %i a player who calls boss after boss can’t keep away the %s or the world boss, nor fill the sea', (room, who) => {
  const { table, pass, sit } = openTable({ room, now: new Date(2027, 0, 8, 11, 55).getTime() });
  const calls = [ItemId.Horn, ItemId.QueensInvitation, ItemId.RockStarPass];
  const { seat } = sit({ Score: 1e9, Cannon: 10_000 }, Object.fromEntries(calls.map((item) => [item, 10_000])));
  const { seaPlan } = table;
  const came = new Set<string>();
  let most = 0;
  for (let second = 0; second < 18 * 60; second++) {
    pass(1);
    // Each item is tried twice a second, which makes 2,160 times in 18 minutes, so the 10,000 of
    // each can't run out.
    for (const PID of [...calls, ...calls]) table.items.use(seat, { PID, FishID: [] });
    most = Math.max(most, table.sea.called);
    for (const boss of [who, 'worldBoss'] as const) if (seaPlan[boss].isOn) came.add(boss);
  }
  // Equality shows that the limit was reached and that no look found more.
  expect([came.size, most]).toEqual([2, limits.calledFish]);
});

test.each([
  [103, 'empress'],
  [104, 'dragonKing'],
] as const)('in room %i neither the %s nor a called boss makes players wait for a world boss', (room, who) => {
  const { table, pass, sit } = openTable({ room, now: new Date(2027, 0, 8, 12, 5).getTime() });
  const { seat } = sit({}, { [ItemId.QueensInvitation]: 1 });
  const { seaPlan, clock } = table;
  const { comesAt } = seaPlan.worldBoss;
  seaPlan[who].comesAt = comesAt - 20_000;
  pass((comesAt - clock.now()) / 1000 - 17);
  // It is 17 seconds before the world boss, and the room's own boss was due 3 seconds ago. Called
  // bosses stay away for the last 90 seconds, so this call must not delay the world boss either.
  table.items.use(seat, { PID: ItemId.QueensInvitation, FishID: [] });
  pass(18);
  expect(seaPlan.worldBoss.isOn).toBe(true);
});
