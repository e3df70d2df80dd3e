/*
 * Tests the carnival through a running server: daily payments, feeding birds, climbing the tower
 * and catching dolls. Visitors send the game's messages, purchases go through a helper, and direct
 * calls set events, the clock and items that would take long to earn. Most steps are tried before
 * they are allowed, once when they are, and once more afterwards, to show that each reward is
 * given only as often as it should be.
 */
import { expect, it, vi } from 'vitest';
import { dollLevels, treasures } from '#rules/carnival';
import { ItemId } from '#rules/ItemId';
import { lovePacks } from '#rules/love';
import { buy } from '../../testing/buy';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

/**
 * Opens the carnival for 60 minutes before Anna enters. Every test calls this and so has a server
 * of its own.
 */
async function visitCarnival() {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'event', { name: 'carnival', minutes: 60 });
  return { port, anna: await Visitor.enter(port, 'anna') };
}

it('the payments of a day open rewards and packs, each once', async () => {
  const { port, anna } = await visitCarnival();
  const claim = async (ID: number) => {
    anna.send('QiXiDailyReceiveReq', { ID });
    return (await anna.next('QiXiDailyReceiveReq')).ResCode;
  };
  // Before any payment, neither the reward nor the pack of the same id is available.
  expect([await claim(8360), await buy(port, 'anna', 8360)]).toEqual([1, false]);
  // This costs 108 yuan, with which three of the amounts are reached.
  expect(await buy(port, 'anna', 1013)).toBe(true);
  // The button in the lobby gets a red point.
  while (!(await anna.next('ActivityRedDotResp')).ActivityState.some(({ ID, State }) => ID === 3065 && State === 1));
  anna.send('QiXiDailyRechargeResp');
  const { Amount, Info } = await anna.next('QiXiDailyRechargeResp');
  const reached = Info.filter(({ ReceivedState }) => ReceivedState === 2).length;
  expect([Number(Amount) >= 30, reached > 0]).toEqual([true, true]);
  // The reward and the pack share an id but are used up separately: claiming 8360 doesn't stop it
  // from being bought in the next line. 8369 is refused in both ways, as the payment doesn't reach
  // it.
  expect([await claim(8360), await claim(8360), await claim(8369)]).toEqual([0, 1, 1]);
  expect([await buy(port, 'anna', 8360), await buy(port, 'anna', 8360), await buy(port, 'anna', 8369)]).toEqual([true, false, false]);
});

it('payments bring food for the birds, which counts for a ranking', async () => {
  const { port, anna } = await visitCarnival();
  const feed = async (ID: number) => {
    anna.send('QiXiMiXinReq', { ID });
    return anna.next('QiXiMiXinReq');
  };
  expect((await feed(1)).ResCode).toBe(1);
  // 108 yuan bring ten portions of food.
  await buy(port, 'anna', 1013);
  // The second bird takes five of the ten portions. The other five don't suffice for the third
  // bird, and the refused attempt takes nothing, so five are left and five count for the ranking.
  const fed = await feed(2);
  expect([fed.ResCode, fed.CfgProp?.Info.length]).toEqual([0, 1]);
  expect((await feed(3)).ResCode).toBe(1);
  anna.send('QiXiMiXinInfoResp');
  expect((await anna.next('QiXiMiXinInfoResp')).Love).toBe(5);
  anna.send('QiXiMiXinRankListResp');
  expect((await anna.next('QiXiMiXinRankListResp')).UserValue).toBe(5);
});

it('the tower is climbed with hourglasses, and its treasures turn the lovers’ cannon into a greater one, once', async () => {
  const { port, anna } = await visitCarnival();
  const fight = async (Times: number) => {
    anna.send('QiXiTiaoZhanReq', { Times });
    return anna.next('QiXiTiaoZhanReq');
  };
  const evolve = async () => {
    anna.send('QiXiJinHuaResp');
    return (await anna.next('QiXiJinHuaResp')).ResCode;
  };
  // The lovers' cannon comes with a pack of the lovers' feast.
  await direct(port, 'event', { name: 'love', minutes: 60 });
  expect(await buy(port, 'anna', lovePacks[0]?.goods ?? 0)).toBe(true);
  // Without hourglasses there is no fight, and without the treasures the cannon can't evolve.
  expect([(await fight(1)).ResCode, await evolve()]).toEqual([1, 1]);
  const { features } = await accountOf(port, 'anna');
  // Exactly enough for the 20 rounds of ten fights below, at one hourglass a fight, so the single
  // fight after them has to fail.
  features.bag.items[ItemId.FateHourglass] = 200;
  await direct(port, 'account', { who: 'anna', features });
  let floor = 0;
  const blessed = [];
  for (let i = 0; i < 20; i++) {
    const { ResCode, TiaoZhanRes, CiFuRes } = await fight(10);
    expect(ResCode).toBe(0);
    for (const { BeforeFloorNum = 0, AfterFloorNum = 0 } of TiaoZhanRes) {
      // Each fight starts on the floor where the last one ended and moves by one floor at most,
      // within floors 0 to 8.
      expect([BeforeFloorNum, Math.abs(AfterFloorNum - floor) <= 1, AfterFloorNum >= 0 && AfterFloorNum < 9]).toEqual([floor, true, true]);
      floor = AfterFloorNum;
    }
    if (CiFuRes) blessed.push(i);
  }
  // Rounds count from 0, so the blessings come with the 5th, 10th and 15th round, which is after
  // every 50 fights.
  expect(blessed.slice(0, 3)).toEqual([4, 9, 14]);
  expect((await fight(1)).ResCode).toBe(1);
  const after = (await accountOf(port, 'anna')).features;
  for (const item of treasures) after.bag.items[item] = 1;
  await direct(port, 'account', { who: 'anna', features: after });
  // With all the treasures the cannon evolves, and the second try is told apart from missing
  // treasures by its own code.
  expect([await evolve(), await evolve()]).toEqual([0, 2]);
});

it('dolls become a pack, and three bought packs open a pool', async () => {
  const { port, anna } = await visitCarnival();
  const [{ goods }] = dollLevels;
  const grab = async (Type: number) => {
    anna.send('XianWaGetReq', { ID: goods, Type });
    return (await anna.next('XianWaGetReq')).ResCode;
  };
  const open = async () => {
    anna.send('XianWaAwardReq', { ID: goods });
    return anna.next('XianWaAwardReq');
  };
  // Before the first catch the pack is empty, so it can't be bought, and there is no pool to open.
  expect([await buy(port, 'anna', goods), (await open()).ResCode]).toEqual([false, 1]);
  // Three free catches can be saved up, and the fourth has to wait.
  expect([await grab(1), await grab(1), await grab(1), await grab(1)]).toEqual([0, 0, 0, 1]);
  for (let i = 0; i < 3; i++) expect(await buy(port, 'anna', goods)).toBe(true);
  // After three purchases the pool has to be opened first. It blocks both another purchase and
  // another catch, the latter with a code of its own.
  expect([await buy(port, 'anna', goods), await grab(1)]).toEqual([false, 2]);
  const { ResCode, Score } = await open();
  expect([ResCode, Number(Score) >= 800_000]).toEqual([0, true]);
  expect((await open()).ResCode).toBe(1);
  anna.send('XianWaInfoReq', { ID: goods });
  // Opening the pool doesn't reset the number of purchases. Only the next catch does, because it
  // fills a new pack.
  expect(await anna.next('XianWaInfoReq')).toMatchObject({ BuyTimes: 3, LeftTimes: 0 });

  // However many players have won, the list must fit into a frame.
  const { features } = await accountOf(port, 'anna');
  const { part } = features.carnivalActivity;
  // Copies one real win 3000 times, so the entries have the right shape without 3000 rounds of
  // play.
  part.wins = Array(3000).fill(part.wins[0]);
  await direct(port, 'account', { who: 'anna', features });
  anna.send('XianWaAwardHistoryReq', { ID: goods });
  expect((await anna.next('XianWaAwardHistoryReq')).AwardHistory).toHaveLength(50);
});

it('mails the gold of a pool that wasn’t opened before the carnival ended', async () => {
  const { port, anna } = await visitCarnival();
  const [{ goods }] = dollLevels;
  anna.send('XianWaGetReq', { ID: goods, Type: 1 });
  await anna.next('XianWaGetReq');
  // One catch is enough for all three purchases, because the pack stays until the next catch
  // replaces it.
  for (let i = 0; i < 3; i++) expect(await buy(port, 'anna', goods)).toBe(true);
  // Moves past the 60 minutes of the event, so the pool that was earned but not opened becomes a
  // leftover.
  await direct(port, 'clock', { forward: 3600 });
  await vi.waitFor(async () => {
    const { features } = await accountOf(port, 'anna');
    const [mail] = features.mails.mails.filter(({ title }: { title: string }) => title === 'mail_event');
    expect(mail?.awards).toMatchObject([{ ID: ItemId.Gold }]);
    expect(mail.awards[0].Counts).toBeGreaterThanOrEqual(500_000);
  }, 15_000);
});
