/*
 * Follows one god of wealth from waking to level 100 on a server whose clock stands still unless
 * it is moved, so gathered gold can be checked exactly. State is written directly to reach the
 * borders: no experience, the end of an order, a fund just bought. Two shorter tests compare
 * payments with the god asleep and awake, and the promises of the funds with the tables.
 */
import { expect, it } from 'vitest';
import { table } from '../../tables';
import { buy } from '../../testing/buy';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('the god of wealth gathers gold for an hour a day until his purse is full, grows with experience, and has funds that pay', async () => {
  const noon = new Date(2026, 0, 5, 12).getTime();
  const { port } = await startTestServer({ director: true, now: () => noon });
  const visitor = await Visitor.enter(port, 'anna');
  const ask = async <Name extends 'WealthInfoResp' | 'WealthGetScoreResp' | 'WealthLevelUpResp' | 'WealthOrderUpResp'>(name: Name) => {
    visitor.send(name);
    return visitor.next(name);
  };
  const wait = (hours: number) => direct(port, 'clock', { forward: hours * 3600 });
  const set = (wealth: object, wisdom: number, Cannon = 1000) =>
    direct(port, 'account', { who: 'anna', profile: { Cannon }, features: { wealth, bag: { items: { 12001: wisdom } } } });

  visitor.send('WealthActiveResp');
  await visitor.next('WealthActiveResp');
  // The cannon is still too small, so the request is answered but wakes nobody.
  expect(await ask('WealthInfoResp')).toMatchObject({ ActiveStatus: 0, Seconds: 0 });
  await set({}, 0);
  visitor.send('WealthActiveResp');
  await visitor.next('WealthActiveResp');

  await wait(0.25);
  // He gathers 1500 gold a minute, which makes 22,500 in a quarter of an hour.
  expect((await ask('WealthGetScoreResp')).Score).toBe(1500 * 15);
  await wait(48);
  // A purse of 60,000 is full after 40 minutes, or 2400 seconds, so the rest of the two days adds
  // nothing.
  expect((await ask('WealthInfoResp')).Seconds).toBe((60_000 / 1500) * 60);
  expect(await ask('WealthGetScoreResp')).toMatchObject({ Score: 60_000, Seconds: 0 });
  expect((await ask('WealthGetScoreResp')).Score).toBe(0);

  expect(await ask('WealthLevelUpResp')).toMatchObject({ ResCode: 1, Level: 1 });
  await set({}, 35);
  const grown = await ask('WealthLevelUpResp');
  expect(grown).toMatchObject({ ResCode: 0, Award: { Info: [{ ID: 10001 }, { ID: 0 }] } });
  expect([grown.Level ?? 0, (await ask('WealthInfoResp')).Experience]).toEqual([expect.any(Number), grown.Experience]);
  expect(grown.Level).toBeGreaterThan(1);
  expect(await ask('WealthOrderUpResp')).toMatchObject({ ResCode: 1, Order: 1 });

  await set({ Level: 50 }, 1e9);
  // Experience is plentiful here, so it is the order that stops him at level 50. The next order
  // opens the levels up to 100.
  expect(await ask('WealthLevelUpResp')).toMatchObject({ ResCode: 1, Level: 50 });
  expect(await ask('WealthOrderUpResp')).toMatchObject({ ResCode: 0, Order: 2 });
  expect((await ask('WealthLevelUpResp')).Level).toBe(100);

  expect((await visitor.sit()).Info.find(({ UserID }) => UserID === 10000001)).toMatchObject({ WealthLevel: 100 });

  const claim = async () => {
    visitor.send('WealthFundAwardReq_BY', { Order: 1, Type: 2 });
    return (await visitor.next('WealthFundAwardReq_BY')).Award?.Info[0]?.Counts;
  };
  expect(await claim()).toBeUndefined();
  await direct(port, 'account', { who: 'anna', features: { purchases: { FirstRecharge: [8802] } } });
  // The fund pays all levels up to the god's at once, so the second claim finds nothing due.
  expect([await claim(), await claim()]).toEqual([7_400_000, undefined]);
  visitor.send('WealthfundItem_BY');
  // Both lists hold the deluxe fund first, then the usual one, and only the latter was bought.
  expect((await visitor.next('WealthfundItem_BY')).WealthFunds[0]).toEqual({ Order: 1, Level: [0, 50], Status: [0, 1] });
});

it('the god of wealth adds his multiple of a payment only while he is awake', async () => {
  const { port } = await startTestServer({ director: true });
  const golds = [];
  for (const [who, ActiveStatus] of [
    ['anna', 0],
    ['ben', 1],
  ] as const) {
    await Visitor.enter(port, who);
    await direct(port, 'account', { who, features: { wealth: { ActiveStatus, Level: 51 } } });
    // This costs 6 yuan.
    await buy(port, who, 1000);
    golds.push((await accountOf(port, who)).profile.Score);
  }
  // Both players buy the same, so the difference is what the god adds: 6000 gold for each of the 6
  // yuan.
  expect(golds[1] - golds[0]).toBe(6 * 6000);
});

it('funds tell how much more they bring than the shop sells for the same money', () => {
  const yuan = (goods: number) => table('CfgQuickRecharge').find(({ ID }) => ID === goods)?.Pay ?? 0;
  const store = table('CfgShopInfo').filter(({ Type }) => Type === 1);
  const funds = table('CfgPreferential').filter(({ type }) => type === 80);
  const told = funds.map(({ gift_desc1 }) => Number(gift_desc1));
  const real = funds.map(({ pay_money }, i) => {
    // Funds come in pairs for each order, the deluxe one first: places 0 and 1 belong to order 1,
    // places 2 and 3 to order 2.
    const rows = table('CfgCsjj').filter(({ Type }) => Type === Math.floor(i / 2) + 1);
    const gold = rows.reduce((sum, { LowAward, HighAward }) => sum + (i % 2 === 0 ? HighAward : LowAward)[1], 0);
    // Takes the last pack that costs no more than the fund, which is the dearest one only if the
    // shop lists its packs by rising price.
    const { ID = 0, FirstGet = [0, 0], Add = 0 } = store.findLast((pack) => yuan(pack.ID) <= pay_money) ?? {};
    // Compares gold per yuan, in percent: 1000 gold for 10 yuan against 200 in the shop gives 500.
    return Math.floor((100 * gold) / pay_money / ((FirstGet[1] * (1 + Add / 100)) / yuan(ID)));
  });
  expect(told).toEqual(real);
});
