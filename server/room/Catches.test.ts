import { expect, it } from 'vitest';
import { bag } from '../accounts/bag';
import { openTable } from '../testing/openTable';

it('what falls from catches and comes with levels reaches the player, and all is told', () => {
  const { table, pass, sit } = openTable();
  const anna = sit({ Score: 100_000 }, {});
  for (let shot = 0; shot < 4000; shot++) {
    const fish = table.sea.inView(table.clock.now());
    table.guns.fire(anna.seat, { BulletID: [3] });
    table.guns.hit('GameCrash', anna.seat, { BulletID: 3, FishID: fish[shot % fish.length]?.id });
    if (shot % 6 === 0) pass(1);
  }
  const catches = anna.hear('GameCrash');
  const levels = anna.hear('UserLevelUpResp');
  const told: Record<number, number> = {};
  for (const { ID = 0, Counts = 0 } of [
    ...catches.flatMap(({ DeadInfo }) => DeadInfo.flatMap(({ Prop }) => Prop?.Info ?? [])),
    ...levels.flatMap(({ Award }) => Award),
  ]) {
    told[ID] = (told[ID] ?? 0) + Counts;
  }
  const { profile } = anna.account;
  expect({ 2: profile.Lottery, ...bag(anna.account).items }).toEqual(told);
  expect(catches.findLast(({ Lottery }) => Lottery)?.Lottery).toBe(profile.Lottery);
  // A stone for fifty of worth.
  expect(told[10104]).toBeGreaterThan(50);
  expect(levels.length).toBeGreaterThan(2);
  expect(levels.at(-1)?.Level).toBe(profile.Level);
  const won = catches.reduce((sum, { DeadInfo }) => sum + (DeadInfo[0]?.Score ?? 0), 0);
  expect(profile.Score).toBe(100_000 - 4000 * 10 + won);
});
