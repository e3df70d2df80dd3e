/*
 * Plays whole seasons through a real connection: a test server runs on a clock that can be moved
 * forward, and a visitor sends the messages a client would send. The helpers from begin put items
 * into the bag, buy passes and let days go by. The tests build on their own earlier steps, so the
 * order of calls within each one matters. They cover levels, passes, packs, the store, the change
 * of seasons and challenges.
 */
import { expect, it } from 'vitest';
import { ItemId } from '#rules/ItemId';
import { passes } from '#rules/season';
import { addDays, monday } from '../../days';
import { buy } from '../../testing/buy';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

/** A morning on the first day of the seventh season. */
const now = () => addDays(monday(0), 42 * 7 * 50 - 42) + 9 * 3600_000;

async function begin() {
  const { port } = await startTestServer({ director: true, now });
  const anna = await Visitor.enter(port, 'anna');
  return {
    port,
    anna,
    // The clock is moved in seconds, so days are multiplied by 86,400.
    wait: (days: number) => direct(port, 'clock', { forward: days * 86_400 }),
    // Experience put into the bag is added to the record, not set, as soon as the server looks up
    // the season.
    has: async (items: Record<number, number>) => direct(port, 'account', { who: 'anna', features: { bag: { items } } }),
    buy: (goods: number) => buy(port, 'anna', goods),
    account: () => accountOf(port, 'anna'),
    async info() {
      anna.send('ZhanLingSeasonLevelInfoResp');
      return anna.next('ZhanLingSeasonLevelInfoResp');
    },
    // An answer without awards gives an empty map. Gold has the ID 0, which is also assumed where
    // the field is missing.
    async claimLevels() {
      anna.send('ZhanLingGetLevelAwardResp');
      const { ResCode, RealAward } = await anna.next('ZhanLingGetLevelAwardResp');
      return { ResCode, won: new Map(RealAward?.Info.map(({ ID = 0, Counts = 0 }) => [ID, Counts])) };
    },
  };
}

it('for six weeks levels pay once in each row, and passes and packs are sold once; the next login brings what is left', async () => {
  const { port, anna, wait, has, buy, info, claimLevels, account } = await begin();
  // The clock starts 42 * 7 * 50 - 42 = 14,658 days after the first Monday. That is 349 seasons of
  // 42 days, and 349 % 7 + 1 = 7.
  expect(await anna.next('ZhanLingNewSeasonResp')).toEqual({ SeasonID: 7 });
  expect(await info()).toMatchObject({ CurSeason: 7, CurLevel: 0, CurWeek: 1, CurDay: 1 });
  expect((await claimLevels()).ResCode).toBe(1);

  await has({ [ItemId.SeasonExperience]: 250 });
  // A level takes 100 experience, so 250 make two levels and leave 50.
  expect(await info()).toMatchObject({ CurLevel: 2, CurExp: 50 });
  const [free, again] = [await claimLevels(), await claimLevels()];
  expect([free.won.get(0), again.ResCode]).toEqual([50_000, 1]);

  // The second pass costs less for players who own the first one.
  expect([await buy(passes.upgrade), await buy(passes.supreme), await buy(passes.deluxe)]).toEqual([false, true, false]);
  // The free rewards are gone, but gotPaid is still 0, so the pass now brings the paid rewards of
  // levels 1 and 2.
  expect((await claimLevels()).won.get(10252)).toBe(1);
  expect([await buy(passes.upgrade), await buy(passes.upgrade)]).toEqual([true, false]);
  // Season goods are marked as isOfRooms, so the purchase is reported by ChargeInGame although
  // Anna sits at no table.
  expect(await anna.next('ChargeInGame')).toMatchObject({ Type: 53 });
  // The upgrade adds 20 levels, or 2,000 experience: 250 + 2,000 = 2,250, which is level 22.
  expect(await info()).toMatchObject({ CurLevel: 22, GotSuper: true, GotGls: true });

  const packs = [];
  for (let i = 0; i < 11; i++) packs.push(await buy(passes.levels));
  // Ten packs are sold in a season. The eleventh attempt fails, so the last success has the index
  // 9.
  expect(packs.lastIndexOf(true)).toBe(9);
  const pool = async (GetID: number) => {
    anna.send('ZhanLingExpGiftBagAwardReq', { GetType: 2, GetID });
    return (await anna.next('ZhanLingExpGiftBagAwardReq')).ResCode;
  };
  // The first step can be claimed once. Step 11 lies outside the pool, which has as many steps as
  // there are packs, and gets a code of its own.
  expect([await pool(1), await pool(1), await pool(11)]).toEqual([0, 1, 3]);

  // Experience beyond the last level can be spent in the store.
  const exchange = async (ID: number) => {
    anna.send('ZhanLingShopConvertReq', { ID });
    return anna.next('ZhanLingShopConvertReq');
  };
  expect(await exchange(5)).toMatchObject({ ResCode: 0, ShopIntegral: 250 });
  expect([(await exchange(5)).ResCode, (await exchange(1)).ResCode]).toEqual([1, 2]);

  const before = (await account()).profile.Score;
  // A player who stays online gets it at midnight.
  await direct(port, 'drop', { who: 'anna' });
  // Six weeks of seven days, so the next login falls on the first day of the next season.
  await wait(42);
  const later = await Visitor.enter(port, 'anna');
  const left = await later.next('ZhanLingUnclaimedResp');
  const gold = left.RealAward?.Info.reduce((sum, { ID, Counts = 0 }) => sum + (ID === 0 ? Counts : 0), 0) ?? 0;
  expect(left.SeasonID).toBe(7);
  expect(left.RealAward?.Info.map(({ ID }) => ID)).toEqual(expect.arrayContaining([10337, 11006]));
  // Nine steps of the pool bring gold, and so do some levels.
  expect(gold).toBeGreaterThan(9 * 20_000_000);
  expect((await account()).profile.Score).toBe(before + gold);
  // After the seventh season the count wraps: 350 % 7 + 1 = 1.
  expect(await later.next('ZhanLingNewSeasonResp')).toEqual({ SeasonID: 1 });
  later.send('ZhanLingSeasonLevelInfoResp');
  expect(await later.next('ZhanLingSeasonLevelInfoResp')).toMatchObject({ CurSeason: 1, CurLevel: 0, GotSuper: false, GotCommonLevel: 0 });
  const last = await Visitor.enter(port, 'anna');
  // The greeting sends unclaimed rewards before this message. Once it has arrived, their absence
  // is certain and not just a matter of waiting longer.
  await last.next('ZhanLingNewSeasonResp');
  expect(last.heardOf('ZhanLingUnclaimedResp')).toEqual([]);
});

it('a pass brings its cannon even if it is bought on the last day without any level', async () => {
  const { wait, buy, claimLevels } = await begin();
  await wait(41);
  expect(await buy(passes.supreme)).toBe(true);
  expect((await claimLevels()).won.get(10252)).toBe(1);
});

it('a player who comes back after two seasons gets what was left of both', async () => {
  const { port, anna, wait, has, buy } = await begin();
  // While she is offline nobody greets her, so the rewards of both seasons pile up as owed.
  anna.socket.terminate();
  // The lookup must come before the wait. seasonOf closes the old season before it empties the
  // bag, so experience still lying there would count for the next one.
  for (let season = 0; season < 2; season++) {
    await has({ [ItemId.SeasonExperience]: 100 });
    // Players without the first pass can't buy the upgrade, but this makes the server look up the season.
    await buy(passes.upgrade);
    await wait(42);
  }
  const later = await Visitor.enter(port, 'anna');
  // One level in each of the two seasons, merged into a single entry of gold.
  expect((await later.next('ZhanLingUnclaimedResp')).RealAward?.Info).toMatchObject([{ ID: 0, Counts: 100_000 }]);
});

it('counts challenges from the week in which they open, and pays each once', async () => {
  const { anna, wait, info } = await begin();
  const claim = async (WhatWeek: number, TaskID: number) => {
    anna.send('ZhanLingWeekTaskAwardReq', { WhatWeek, TaskID });
    return (await anna.next('ZhanLingWeekTaskAwardReq')).ResCode;
  };
  expect(await claim(1, 1)).toBe(1);
  await wait(7);
  // Seven days have passed: floor(7 / 7) + 1 = 2 for the week, and 7 % 7 + 1 = 1 for the day.
  expect(await info()).toMatchObject({ CurWeek: 2, CurDay: 1 });
  await anna.sit();
  const rates = async () => {
    anna.send('ZhanLingWeekTaskInfoResp');
    return (await anna.next('ZhanLingWeekTaskInfoResp')).WeekInfo.map(({ TaskInfo }) => TaskInfo[0]?.TaskRate);
  };
  // The challenge of week 2 is one behind, because its count began only when that week opened.
  expect(await rates()).toEqual([2, 1, 0, 0, 0, 0]);
  expect([await claim(1, 1), await claim(1, 1), await claim(2, 1)]).toEqual([0, 2, 3]);
  expect(await info()).toMatchObject({ CurExp: 40 });
  // In this answer 1 stands for 'done', unlike in the claim of levels, where it means that nothing
  // was due.
  anna.send('ZhanLingGetAllTaskAwardResp');
  // This challenge for beginners asks for the first day.
  expect(await anna.next('ZhanLingGetAllTaskAwardResp')).toMatchObject({ ResCode: 1, CfgAward: { Info: [{ ID: 121, Counts: 50 }] } });
});
