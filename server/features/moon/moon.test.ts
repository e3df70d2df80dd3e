/*
 * Plays the moon festival through its messages and checks its tables. The tests with a visitor
 * start a server of their own, open the festival for 60 minutes, and send requests as anna. Where
 * she needs items, a test reads her account's features, changes them and writes them back; where
 * time must pass, it moves the server's clock. The last tests need no server: they compute on the
 * rule tables, or call `takeFreePrize` on an account made by hand.
 */
import { expect, it } from 'vitest';
import { ItemId } from '#rules/ItemId';
import { blessings, ceremony, fortuneDays, luckyBags, moonOffers, moonTasks, tracks } from '#rules/moon';
import { tourAwards } from '#rules/moonTour';
import { OfferFamily } from '#rules/OfferFamily';
import type { Account } from '../../accounts/Account';
import { Clock } from '../../Clock';
import { table } from '../../tables';
import { buy } from '../../testing/buy';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';
import { takeFreePrize } from './blessings';
import { moonOf } from './record';

it('gives the greeting, counts tasks stage by stage, exchanges points, and sells packs in their order', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'event', { name: 'moon', minutes: 60 });
  const anna = await Visitor.enter(port, 'anna');
  const greet = async () => {
    anna.send('HuaHaoYueYuanBeginResp');
    return (await anna.next('HuaHaoYueYuanBeginResp')).ResCode;
  };
  // Result names arrive as numbers, here 'done' as 0 and 'taken' as 1. The awaits in such an array
  // run one after another from left to right, so each answer depends on the requests before it.
  expect([await greet(), await greet()]).toEqual([0, 1]);

  const claim = async (ID: number) => {
    anna.send('ZhongQiuShangYueAwardReq', { ID });
    return (await anna.next('ZhongQiuShangYueAwardReq')).ResCode;
  };
  // The button in the lobby has a red point until the reward is claimed.
  const isLit = async () => (await anna.next('ActivityRedDotResp')).ActivityState.some(({ ID, State }) => ID === 3071 && State === 1);
  // Each call of `isLit` uses up one message, so the loop skips those sent before the point was
  // lit. If it never lights, the test fails by running out of time.
  while (!(await isLit()));
  // The first stage asks for one day, and the second one for three.
  expect([await claim(1), await claim(1), await claim(2)]).toEqual([0, 1, 1]);
  while (await isLit());

  const exchange = async (ID: number) => {
    anna.send('MoonCakeConvertReq', { ID });
    return (await anna.next('MoonCakeConvertReq')).ResCode;
  };
  // The offer exists and nothing was bought yet, so it is `spend` that refuses: anna lacks the
  // points. The same request succeeds below once she has 2,000.
  expect(await exchange(1)).toBe(1);
  const { features } = await accountOf(port, 'anna');
  features.bag.items[ItemId.MoonPoints] = 2000;
  await direct(port, 'account', { who: 'anna', features });
  expect([await exchange(1), await exchange(10), await exchange(10)]).toEqual([0, 0, 1]);

  const [first = 0, second = 0] = table('CfgPreferential').flatMap(({ id, type }) => (type === 79 ? [id] : []));
  // Of the first tier, place 0 is for sale while `bought` is 0, and place 1 while it is 1. So the
  // second pack is refused until the first is paid for, and the first can't be bought again.
  expect([
    await buy(port, 'anna', second),
    await buy(port, 'anna', first),
    await buy(port, 'anna', first),
    await buy(port, 'anna', second),
  ]).toEqual([false, true, false, true]);
  anna.send('MidAutumnGiftResp');
  // Places 0 and 1 both divide down to tier 0, so the two purchases add up there. Tiers without a
  // purchase are reported as 0.
  expect((await anna.next('MidAutumnGiftResp')).BuyTimes).toEqual([2, 0, 0, 0, 0]);

  const pool = table('CfgPreferential').find(({ type }) => type === 76)?.id ?? 0;
  // A round allows two purchases of a pack. At the third one `timesIn` is already 2, so the offer
  // is closed.
  expect([await buy(port, 'anna', pool), await buy(port, 'anna', pool), await buy(port, 'anna', pool)]).toEqual([true, true, false]);
  anna.send('CSGetJiXiangYueBing', { Id: pool });
  expect(await anna.next('CSGetJiXiangYueBing')).toMatchObject({ BuyTimes: 2, LimitTimes: 2 });
  // The rounds are counted from the beginning of the festival.
  const rounds = async () => {
    anna.send('CSGetYueBingRecord', { Id: pool });
    // The list of each round starts with a row whose `UserId` is the round's own number. Only
    // those rows are kept, and winners are dropped.
    return (await anna.next('CSGetYueBingRecord')).Record.flatMap(({ Rounds, UserId }) => (Rounds === UserId ? [Rounds] : []));
  };
  // During the first round, `last` is one less than `first`, so the list has length 0.
  expect(await rounds()).toEqual([]);
  // This is exactly the length of a round, so one boundary is passed wherever in the round the
  // test began. The festival has ended by then, but its latest start still gives the finished
  // round number 1.
  await direct(port, 'clock', { forward: 3 * 3600 });
  expect(await rounds()).toEqual([1]);
});

it('pays the levels of the bought rows once', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'event', { name: 'moon', minutes: 60 });
  const anna = await Visitor.enter(port, 'anna');
  const claim = async () => {
    anna.send('ZhongQiuTeDianAwardResp');
    return anna.next('ZhongQiuTeDianAwardResp');
  };
  // The row comes with 30,000 experience, which is exactly enough for 24 levels.
  expect([(await claim()).ResCode, await buy(port, 'anna', 8505), await buy(port, 'anna', 8507)]).toEqual([1, true, false]);
  // Only the deluxe row was bought, so only its claimed level moves up to 24. The pack with both
  // rows was refused because one of them was already owned.
  expect(await claim()).toMatchObject({ ResCode: 0, GotGls: true, GotSuper: false, GotCommonLevel: 24 });
  // Rewards are cut from the claimed level to the reached one. Both are 24 now, so nothing is
  // left.
  expect((await claim()).ResCode).toBe(1);
  expect(await buy(port, 'anna', 8506)).toBe(true);
  // The second row brings experience too, which `levelOf` moves from the bag before the claim.
  // That lifts the level above 24, and the supreme row is claimed up to there from its beginning.
  expect((await claim()).GotSuperLevel).toBeGreaterThan(24);
});

it('blesses for mooncakes when six prizes are chosen, and gives one of them when the fortune is full', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'event', { name: 'moon', minutes: 60 });
  const anna = await Visitor.enter(port, 'anna');
  const choose = async (SlotIdx: number, ID: number) => {
    anna.send('CSSetReward', { SlotIdx, ID });
    return (await anna.next('CSSetReward')).ErrorCode;
  };
  const bless = async (Times = 1) => {
    anna.send('CSQiFu', { Times });
    return anna.next('CSQiFu');
  };
  anna.send('CSXinYueQiFuInfo');
  await anna.next('CSXinYueQiFuInfo');
  const { features } = await accountOf(port, 'anna');
  features.bag.items[ItemId.GoldenMooncake] = 1020;
  await direct(port, 'account', { who: 'anna', features });
  expect([(await bless()).ErrorCode, await choose(0, 21), await choose(0, 15), await choose(5, 15)]).toEqual([836, 837, 0, 838]);
  // `entries` counts from 0, so these go to slots 1 to 5, while slot 0 already holds prize 15.
  // Prize 21, refused for slot 0, is accepted in slot 1.
  for (const [place, id] of [21, 27, 28, 22, 16].entries()) expect(await choose(place + 1, id)).toBe(0);
  expect((await bless(0)).AwardID).toHaveLength(1);
  // `Times` is a choice and not a count: 0 brought one prize, and 1 brings ten. Together that
  // makes 51 blessings.
  for (let i = 0; i < 5; i++) expect((await bless()).AwardID).toHaveLength(10);
  const take = async (ID: number) => {
    anna.send('CSSelectOptionReward', { ID });
    return anna.next('CSSelectOptionReward');
  };
  // Now a further blessing is refused until a prize is taken. Prize 27 is refused as well, though
  // it is among the chosen six; prize 16 is accepted.
  expect([(await bless()).ErrorCode, (await take(27)).ErrorCode]).toEqual([840, 840]);
  expect(await take(16)).toMatchObject({ ErrorCode: 0, MyLuckyValue: 1, LimitLuckyValue: 100 });
});

it('opens lucky bags for the energy from the day’s packs, and sells no packs of later days', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'event', { name: 'moon', minutes: 60 });
  const anna = await Visitor.enter(port, 'anna');
  const open = async () => {
    anna.send('CSOpenEnergyGift');
    return (await anna.next('CSOpenEnergyGift')).Award?.Info ?? [];
  };
  const energy = async () => {
    anna.send('CSGetZhongQiuYingFu', { Id: 1 });
    return (await anna.next('CSGetZhongQiuYingFu')).MyEnergy;
  };
  const [today = [], tomorrow = []] = fortuneDays;
  expect([await open(), await buy(port, 'anna', tomorrow[0] ?? 0), await buy(port, 'anna', today[1] ?? 0)]).toEqual([[], false, true]);
  // The energy must be read before the bag is opened, because opening takes the bag's price from
  // it.
  const had = (await energy()) ?? 0;
  // This repeats the choice in `openBag`: the last bag in the table that the energy can pay for.
  const bag = luckyBags.findLast((it) => it.energy <= had);
  // The amounts depend on the dice, but a bag has two entries in any case, gold and experience.
  expect(await open()).toHaveLength(2);
  // Only the price of the bag is gone. Energy beyond it stays for the next one.
  expect(await energy()).toBe(had - (bag?.energy ?? 0));
});

it('in the garden three treasures are chosen, cells cost tickets, and a treasure opens the next floor', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'event', { name: 'moon', minutes: 60 });
  const anna = await Visitor.enter(port, 'anna');
  const floor = async () => {
    anna.send('YueXiaYouYuanInfoResp');
    return anna.next('YueXiaYouYuanInfoResp');
  };
  const choose = async (...ChooseBigAward: number[]) => {
    anna.send('YueXiaYouYuanChangeBigAwardReq', { ChooseBigAward });
    return (await anna.next('YueXiaYouYuanChangeBigAwardReq')).ResCode;
  };
  const open = async () => {
    anna.send('YueXiaYouYuanOpenReq');
    return (await anna.next('YueXiaYouYuanOpenReq')).ResCode;
  };
  const seek = async (SeekType: number, ID?: number) => {
    anna.send('YueXiaYouYuanSeekReq', { SeekType, ID });
    return anna.next('YueXiaYouYuanSeekReq');
  };
  const leave = async () => {
    anna.send('YueXuaYouYuanTpResp');
    return (await anna.next('YueXuaYouYuanTpResp')).ResCode;
  };
  await floor();
  const { features } = await accountOf(port, 'anna');
  features.bag.items[ItemId.TourTicket] = 205;
  await direct(port, 'account', { who: 'anna', features });
  // The treasures must belong to this floor, be ultimate ones, and be three different ones.
  expect([await open(), await choose(18, 19, 41), await choose(18, 18, 19), await choose(1, 18, 19), await choose(18, 19, 20)]).toEqual([
    1, 1, 1, 1, 0,
  ]);
  expect([await open(), await open()]).toEqual([0, 2]);
  // The contents of covered cells are secret.
  expect((await floor()).FloorInfo.every(({ Award, IsBigAward }) => Award?.ID === -1 && !IsBigAward)).toBe(true);
  // Cell 7 can be uncovered once. Cell 21 doesn't exist, as the floor has 20 cells.
  expect([(await seek(1, 7)).ResCode, (await seek(1, 7)).ResCode, (await seek(1, 21)).ResCode]).toEqual([0, 2, 3]);
  // One cell has cost 10 of the 205 tickets, and the two refused requests have cost nothing.
  expect([await choose(21, 22, 23), (await floor()).PropCnt]).toEqual([1, 195]);
  // Seeking of type 2 uncovers up to ten cells at once. After cell 7, 19 are left: ten, then nine,
  // then none, which is refused.
  expect([(await seek(2)).SeekRes.length, (await seek(2)).SeekRes.length, (await seek(2)).ResCode]).toEqual([10, 9, 4]);
  expect((await floor()).FloorInfo.filter(({ IsBigAward }) => IsBigAward)).toHaveLength(3);
  // All 20 cells have cost 200 tickets, which leaves 5 of 205. The second attempt to leave is
  // refused, so the floor is 2 and not 3.
  expect([await leave(), await leave(), (await floor()).FloorNum, (await floor()).PropCnt]).toEqual([0, 1, 2, 5]);
});

it('mails what players haven’t claimed when the festival is over, once', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'event', { name: 'moon', minutes: 60 });
  await Visitor.enter(port, 'anna');
  for (const goods of [8505, fortuneDays[0][1]]) expect(await buy(port, 'anna', goods)).toBe(true);
  const mails = async () => {
    const { features } = await accountOf(port, 'anna');
    return (features.mails?.mails ?? []).filter(({ title }: { title: string }) => title === 'mail_event');
  };
  expect(await mails()).toEqual([]);
  // The first hour ends the festival. The second one shows that nothing is mailed again, as there
  // must still be a single mail.
  for (let i = 0; i < 2; i++) {
    await direct(port, 'clock', { forward: 3600 });
    // No message announces the mail here, so the test waits in real time. Two such waits take 5
    // seconds, as long as Vitest allows a test by default, hence the longer limit at the end.
    await new Promise((pass) => setTimeout(pass, 2500));
    const [mail, ...others] = await mails();
    // The mails contain the first day's task, the payments, a lucky bag for 198 energy, and levels of the row. Only the levels contain
    // locks.
    expect(others).toEqual([]);
    expect(mail.awards).toEqual(
      expect.arrayContaining([expect.objectContaining({ ID: ItemId.Lock }), expect.objectContaining({ ID: ItemId.Gold })]),
    );
    // `book` adds experience to the ceremony before levels are claimed, so it reaches the mail as
    // their rewards and not as an item.
    expect(mail.awards.some(({ ID }: { ID: number }) => ID === ItemId.CeremonyExperience)).toBe(false);
  }
}, 20_000);

it('players with both rows who complete each day’s tasks can win the cannon and the wings', () => {
  const { prize = [] } = table('CfgPreferential').find(({ id }) => id === tracks.both) ?? {};
  const bought = prize.find(([item]) => item === ItemId.CeremonyExperience)?.[1];
  // After filtering, the first free task counts once and the others seven times. For example,
  // stages with 100 and 200 experience count 300 in the first task, but 2,100 in a later one.
  const free = moonTasks
    .filter(({ isPaid }) => !isPaid)
    .map(({ stages }, i) => stages.reduce((sum, [, , experience]) => sum + experience, 0) * (i === 0 ? 1 : 7));
  // If the pack or its experience were missing, `bought` would be undefined and the sum NaN. The
  // comparison below would then fail instead of passing unnoticed.
  const reached = free.reduce((sum, one) => sum + one, Number(bought));
  const need = ceremony.slice(0, 100).reduce((sum, level) => sum + level.need, 0);
  // The rest can be won on the tour and by exchanging points.
  expect(reached / need).toBeGreaterThan(0.95);
});

it('experience and tour tickets can be found wherever the pages send players for them', () => {
  const packs = table('CfgPreferential').filter(({ type }) => type === OfferFamily.MidAutumn);
  const inPacks = packs.flatMap(({ prize }) => prize.map(([item]) => item));
  // Blessings with and without stars are separate entries, so that experience among the ones can't
  // hide its absence from the others.
  const ways = [moonOffers, tourAwards, blessings.filter(({ stars }) => stars === 0), blessings.filter(({ stars }) => stars > 0)];
  for (const way of ways) expect(way.map(({ award }) => award[0])).toContain(ItemId.CeremonyExperience);
  expect(inPacks).toEqual(expect.arrayContaining([ItemId.CeremonyExperience, ItemId.TourTicket]));
});

it('mails a free prize that the player has forgotten, but no experience for a ceremony that is over', () => {
  const who = { account: { profile: {}, features: {} } as Account, clock: new Clock(() => 0) };
  const experience = blessings.find(({ stars, award }) => stars === 1 && award[0] === ItemId.CeremonyExperience);
  const last = blessings.findLast(({ stars }) => stars === 1);
  // Only the slots and the fortune are replaced, and `full` keeps its 0. The experience stands in
  // the first slot and another prize with one star in the last, so taking simply the first would
  // be noticed.
  Object.assign(moonOf(who).blessing, { slots: [experience?.id, 21, 27, 28, 22, last?.id], fortune: 50 });
  // The first call passes over the experience and returns the other prize. The second finds
  // nothing left to take.
  expect([takeFreePrize(who), takeFreePrize(who)]).toEqual([[last?.award], []]);
});
