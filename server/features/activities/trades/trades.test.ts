/*
 * Tests what players can trade or buy during events: sets for tokens, tokens for goods, and packs
 * in limited numbers. Each test starts on the day of its event, and puts the needed items straight
 * into Anna's bag. It then trades until a limit, a price or the end of the event stops it. A
 * refused trade shows as an empty list of awards.
 */
import { expect, it, vi } from 'vitest';
import { ItemId } from '#rules/ItemId';
import { buy } from '../../../testing/buy';
import { accountOf, direct } from '../../../testing/call';
import { morningOf, startTestServer } from '../../../testing/startTestServer';
import { Visitor } from '../../../testing/Visitor';

/** Starts a server on the morning of a day in the calendar's round. */
async function begin(day: number) {
  const { port } = await startTestServer({ director: true, now: () => morningOf(day) });
  const anna = await Visitor.enter(port, 'anna');
  const items = (items: object) => direct(port, 'account', { who: 'anna', features: { bag: { items } } });
  return { port, anna, items };
}

it('exchanges sets for tokens, and tokens for goods, only as often as it says', async () => {
  const { anna, items } = await begin(2);
  const trade = async (ActivityID: number, AwardID: number) => {
    anna.send('ExchangeYearGiftAwardReq', { ActivityID, AwardID });
    const { CfgAwards, LeftPropCounts } = await anna.next('ExchangeYearGiftAwardReq');
    return { won: CfgAwards?.Info.map(({ ID, Counts }) => [ID, Counts]), left: LeftPropCounts };
  };
  await items({ [ItemId.LuckyKnot]: 50, [ItemId.Dumplings]: 41 });
  expect((await trade(3027, 0)).won).toEqual([]);
  const { won, left } = await trade(3027, 3);
  expect(won).toEqual([
    [ItemId.NewYearToken, 6],
    [ItemId.Gold, 15_000],
  ]);
  // 41 dumplings have become 39, so each trade takes two.
  expect(left).toContainEqual(expect.objectContaining({ ID: ItemId.Dumplings, Counts: 39 }));
  // This makes 20 trades in all, which take 40 of the 41 dumplings and bring 20 × 6 = 120 tokens.
  for (let times = 1; times < 20; times++) await trade(3027, 3);
  // The bag is filled up again, so that the next trade fails because of its limit and not for lack
  // of items. The tokens must survive this, as the trades below spend them.
  await items({ [ItemId.LuckyKnot]: 50, [ItemId.Dumplings]: 50 });
  expect((await trade(3027, 3)).won).toEqual([]);

  // With 120 tokens the cannon is too dear, and the bullet is only for VIP players.
  const sold = [await trade(3028, 0), await trade(3028, 2), await trade(3028, 3)];
  expect(sold.map((one) => one.won)).toEqual([[], [], [[ItemId.NuclearBomb, 1]]]);
  // The bomb costs 20 tokens, and the two refused trades must have cost nothing: 120 - 20 = 100.
  expect(sold[2]?.left).toContainEqual(expect.objectContaining({ ID: ItemId.NewYearToken, Counts: 100 }));
});

it('sells each limited pack as often as it says, and vouchers with some more on top', async () => {
  const { port, anna } = await begin(1);
  const left = async () => {
    anna.send('ShiYiTeHuiInfoResp');
    return (await anna.next('ShiYiTeHuiInfoResp')).Info.map(({ Times }) => Times);
  };
  expect(await left()).toEqual([1, 2, 3, 5, 10, 20]);
  expect([await buy(port, 'anna', 8211), await buy(port, 'anna', 8211), await buy(port, 'anna', 8212)]).toEqual([true, false, true]);
  // The second purchase of the first pack was refused, so its count stays at 0, while the second
  // pack drops from 2 to 1.
  expect(await left()).toEqual([0, 1, 3, 5, 10, 20]);
  expect(await buy(port, 'anna', 7412)).toBe(true);
  const { profile } = await accountOf(port, 'anna');
  expect(profile.SMoney).toBe(325);
  await direct(port, 'clock', { forward: 5 * 86_400 });
  // Five days later the event is over, so the same purchase that worked above is refused.
  expect(await buy(port, 'anna', 7412)).toBe(false);
});

it('sells the season’s goods also on the day after its tasks, and then takes back the tokens that are left', async () => {
  const { port, anna, items } = await begin(13);
  const trade = async (ExchangeID: number) => {
    anna.send('SummerExchangeReq', { ExchangeID });
    return (await anna.next('SummerExchangeReq')).RealAward?.Info.map(({ ID }) => ID);
  };
  await items({ [ItemId.EventTokens]: 2000 });
  // The bullet is only for VIP players, and each season sells only one of the cannons.
  const cannons = [await trade(101), await trade(102), await trade(103), await trade(104)];
  expect([await trade(122), cannons]).toEqual([[], Array(4).fill([])]);
  expect([await trade(201), await trade(124)]).toEqual([[ItemId.Gold], []]);
  await direct(port, 'clock', { forward: 5 * 86_400 });
  // The goods are still on sale here, on the extra day after the tasks.
  expect(await trade(202)).toEqual([ItemId.Rage]);
  const isOver = async () => {
    anna.send('ActivityFinish');
    return (await anna.next('ActivityFinish')).FinishID.includes(3035);
  };
  // The activity counts as finished only for a player without tokens, so this must be asked before
  // the bag is emptied.
  const withTokens = await isOver();
  await items({ [ItemId.EventTokens]: 0 });
  expect([withTokens, await isOver()]).toEqual([false, true]);
  // With tokens in the bag again, the refusal on the next day can't come from an empty bag, and
  // there is something to take back.
  await items({ [ItemId.EventTokens]: 500 });
  await direct(port, 'clock', { forward: 86_400 });
  expect(await trade(202)).toEqual([]);
  // After that the currency is worthless, as the page says.
  await vi.waitFor(async () => {
    const { features } = await accountOf(port, 'anna');
    expect(features.bag.items[ItemId.EventTokens]).toBe(0);
  }, 5000);
});
