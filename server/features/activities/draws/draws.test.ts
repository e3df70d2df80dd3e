/*
 * Checks the activities in which players pay items for random prizes, through the messages that a
 * client would send. Each test starts a server, orders its activity to run, and fills the bag of
 * one visitor. As prizes are random, the tests compare how many came, what was paid and which code
 * was answered, rather than the prizes themselves.
 */
import { expect, it } from 'vitest';
import type { ActivityName } from '#rules/activities';
import { ItemId } from '#rules/ItemId';
import { buy } from '../../../testing/buy';
import { accountOf, direct } from '../../../testing/call';
import { startTestServer } from '../../../testing/startTestServer';
import { Visitor } from '../../../testing/Visitor';

async function begin(name: ActivityName, items: Partial<Record<ItemId, number>> = {}) {
  const { port } = await startTestServer({ director: true });
  // The activity is ordered for ten hours, so the tests don't depend on what the calendar plans
  // for the day on which they run.
  await direct(port, 'event', { name, minutes: 600 });
  await direct(port, 'account', { who: 'anna', features: { drawSupplies: { part: { names: [] } } } });
  const anna = await Visitor.enter(port, 'anna');
  const account = (features = {}) => accountOf(port, 'anna', { features });
  await account({ bag: { items } });
  // This asks the server each time, so it shows what is really left in the bag. An item that isn't
  // there counts as 0.
  const count = async (item: ItemId) => (await account()).features.bag.items[item] ?? 0;
  return { port, anna, account, count, end: () => direct(port, 'event', { name, minutes: 0 }) };
}

it('draws cost raffle tickets, of which players get some each day', async () => {
  const { anna, count, end } = await begin('luckyDraw');
  const draw = async (Counts: number) => {
    anna.send('TehuiAward', { Counts });
    return anna.next('TehuiAward');
  };
  expect(await count(ItemId.RaffleTicket)).toBe(2);
  const { AwardMessage, FinalAwardMessage, Item } = await draw(1);
  expect([AwardMessage.length, FinalAwardMessage[0]?.Award?.Info.length, Item?.Counts]).toEqual([1, 1, 1]);
  // One ticket is left, which doesn't pay for ten draws. Nothing is drawn then, not even the one
  // draw that it would pay for.
  expect((await draw(10)).AwardMessage).toEqual([]);
  await end();
  expect((await draw(1)).AwardMessage).toEqual([]);
  // The draw after the end must not have taken the last ticket.
  expect(await count(ItemId.RaffleTicket)).toBe(1);
});

it('the wheel takes badges, which can be bought, and many turns bring a reward once', async () => {
  const { port, anna, count } = await begin('luckyTurntable', { [ItemId.DragonBoatBadge]: 89 });
  const turn = async (Times: number) => {
    anna.send('LuckyTurntableTrunReq', { Times });
    return anna.next('LuckyTurntableTrunReq');
  };
  const claim = async (ID: number) => {
    anna.send('LuckyTurntableAwardReq', { ID });
    return (await anna.next('LuckyTurntableAwardReq')).ResCode;
  };
  // 89 badges are too few for ten turns, which answers 1. Three turns at once aren't offered, and
  // the reward for many turns isn't reached yet, so both answer 2.
  expect([(await turn(10)).ResCode, (await turn(3)).ResCode, await claim(0)]).toEqual([1, 2, 2]);
  expect(await buy(port, 'anna', 8221)).toBe(true);
  const { IDs, CfgAward } = await turn(10);
  // From 89 badges to 59, the ten turns took 30 more than the purchase had added.
  expect([IDs.length, CfgAward?.Info.length, await count(ItemId.DragonBoatBadge)]).toEqual([10, 10, 59]);
  // Ten turns reach reward 0, which is paid once and answers 1 when claimed again. Reward 1 needs
  // more turns, and reward 9 doesn't exist.
  expect([await claim(0), await claim(0), await claim(1), await claim(9)]).toEqual([0, 1, 2, 3]);
});

it('each box is opened with its own tokens', async () => {
  const { anna, count } = await begin('luckyBoxes', { [ItemId.HeroToken]: 60, [ItemId.WhiteTigerToken]: 19 });
  const open = async (Id: number, Times: number) => {
    anna.send('LuckyBoxLotteryReq', { Id, Times });
    const { ResCode, RealAward } = await anna.next('LuckyBoxLotteryReq');
    return [ResCode, RealAward?.Info.length];
  };
  // The first opening takes 50 of the 60 hero tokens, so the second can't be paid. Box 2 needs
  // more than the 19 tokens of its own kind, and there is no box 3.
  expect([await open(1, 1), await open(1, 1), await open(2, 1), await open(3, 1)]).toEqual([
    [0, 1],
    [1, undefined],
    [1, undefined],
    [2, undefined],
  ]);
  expect(await count(ItemId.HeroToken)).toBe(10);
});

it('payments bring mallets, and richer eggs take more of them', async () => {
  const { port, anna, count } = await begin('goldenEggs');
  const smash = async (SmashID: number) => {
    anna.send('EggSmash', { SmashID });
    return (await anna.next('EggSmash')).PropCounts;
  };
  // The one mallet that the player has is too little for egg 1, but enough for egg 0.
  expect([await smash(1), await smash(0)]).toEqual([0, 1]);
  // This costs 68 yuan.
  expect(await buy(port, 'anna', 7006)).toBe(true);
  // 68 yuan bring 6.8 mallets, rounded down to 6. Egg 2 takes more than that and leaves them
  // untouched, so that egg 1 can take its 3. There is no egg 7.
  expect([await count(ItemId.EggMallet), await smash(2), await smash(1), await smash(7)]).toEqual([6, 0, 3, 0]);
});

it('the dragon can be attacked a hundred times a day, and dishes take one or five spatulas', async () => {
  const { port, anna, count, account } = await begin('dragonSeek', { [ItemId.Harpoon]: 9, [ItemId.Spatula]: 6 });
  const attack = async (SeekCount: number) => {
    anna.send('DragonSeek', { SeekCount });
    const { AwardMessage, PropCounts } = await anna.next('DragonSeek');
    return [AwardMessage.length, PropCounts];
  };
  // The second five attacks would need 5 harpoons, but 4 are left, and they stay in the bag.
  expect([await attack(5), await attack(5)]).toEqual([
    [5, 4],
    [0, 4],
  ]);
  const { features } = await account();
  // The rest of the kept record is sent back as it was, and only the count of attacks changes. One
  // more attack then reaches the limit of 100.
  await account({ dragonSeek: { ...features.dragonSeek, part: { attacks: 99 } } });
  expect([await attack(1), await attack(1)]).toEqual([
    [1, 3],
    [0, 3],
  ]);
  await direct(port, 'event', { name: 'kitchen', minutes: 60 });
  const cook = async (Count: number) => {
    anna.send('Cooking', { Count });
    return anna.next('Cooking');
  };
  const before = (await account()).profile.Score;
  const { ResCode, Award = 0 } = await cook(5);
  // The score must rise by just what the answer announces, and five dishes leave one of the 6
  // spatulas.
  expect([ResCode, (await account()).profile.Score - before, await count(ItemId.Spatula)]).toEqual([1, Award, 1]);
  expect(Award).toBeGreaterThanOrEqual(5 * 3_000_000);
  // Five dishes can't be paid with the one spatula left, and two at once aren't offered, which has
  // a code of its own.
  expect([(await cook(5)).ResCode, (await cook(2)).ResCode]).toEqual([5, 3]);
});

it('the wheel lists what others have won by its name, also a cannon or wings', async () => {
  const { anna } = await begin('luckyTurntable');
  anna.send('LuckyTurntableInfoResp');
  const { RecordMsg } = await anna.next('LuckyTurntableInfoResp');
  // The visitor hasn't turned the wheel on this new server, so these records are not her own.
  expect(RecordMsg.length).toBeGreaterThan(0);
  expect(RecordMsg.filter(({ AwardName }) => !AwardName)).toEqual([]);
});
