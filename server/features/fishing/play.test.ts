/*
 * Seats players at the tables of a test server, and checks what shots, purchases, exchanges, help
 * and chat do to their accounts and what others at the table hear of it. Accounts, fish and the
 * clock are prepared with direct, then a visitor sends messages and awaits the answers or the news
 * for a neighbour. Several tests read the account afterwards, to show that refused or merely
 * reported things changed nothing. SyncTime serves as a marker: once it is answered, the messages
 * sent before it have been handled.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { AutoDefine } from '#rules/room/AutoDefine';
import { seeded } from '../../../tools/seeded';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

/**
 * Writes Anna's account before she enters, so that she comes in with these values. Bert sits at
 * the same table as a witness of what is told to everyone. The returned account function reads the
 * current state anew at each call.
 */
async function enter(profile: object, items: object = {}) {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'account', { who: 'anna', profile, features: { bag: { items } } });
  const anna = await Visitor.enter(port, 'anna');
  const bert = await Visitor.enter(port, 'bert');
  const { chair } = await anna.sit();
  await bert.sit();
  const account = () => accountOf(port, 'anna');
  return { port, anna, bert, chair, account };
}

it('unlocks the next multiple with stones, and takes none if there are too few', async () => {
  // The step from multiple 10 to 20 takes 10 of the 12 stones. The 2 that are left are too few for
  // the next step.
  const { anna, bert, chair, account } = await enter({}, { 10104: 12 });
  anna.send('UnlockCannon');
  const answer = { ChairID: chair, Cannon: 20, CannonStone: 2, AwardScore: 100, AwardProp: { Info: [{ ID: 10041, Counts: 1 }] } };
  expect(await bert.next('UnlockCannon')).toMatchObject(answer);
  anna.send('UnlockCannon');
  expect(await anna.next('OperateError')).toEqual({ ErrorCode: ErrorCodeType.Prop_Not_Enough });
  // The values are those after the first unlocking: 10000 + 100 coins, and still 2 stones.
  expect(await account()).toMatchObject({ profile: { Cannon: 20, Score: 10100 }, features: { bag: { items: { 10104: 2, 10041: 1 } } } });
  // A multiple above the unlocked one isn't refused but lowered to it, here from 50 to 20.
  anna.send('ChangeBulletTimes', { BulletTimes: 50 });
  expect(await bert.next('ChangeBulletTimes')).toEqual({ ChairID: chair, BulletTimes: 20 });
});

it('refuses shots that come faster than a cannon can fire', async () => {
  const { port, anna, account } = await enter({ Score: 100_000 });
  // Returns how many of 400 shots were accepted. Each costs 10 coins, so the loss divided by 10 is
  // their number. The coins would last for far more shots, so only the firing rate can limit them.
  const fire = async () => {
    const before = (await account()).profile.Score;
    for (let i = 0; i < 400; i++) anna.send('GameFire', { BulletID: [3 + i] });
    // Without waiting for this answer, the account could be read before all shots are handled.
    anna.send('SyncTime');
    await anna.next('SyncTime');
    return (before - (await account()).profile.Score) / 10;
  };
  // After a connection was stuck, the shots of half a minute arrive at once.
  expect(await fire()).toBeLessThan(380);
  await direct(port, 'clock', { forward: 10 });
  const shots = await fire();
  // The first burst has used up what was saved, so ten more seconds allow only a part of the 400
  // shots.
  expect([shots > 80, shots < 200]).toEqual([true, true]);
});

it('helps players without coins a few times a day', async () => {
  const { port, anna } = await enter({ Score: 999 });
  const claim = async () => {
    anna.send('CharityAwardResp');
    const { CharityScore, UsedCounts } = await anna.next('CharityAwardResp');
    return [CharityScore, UsedCounts];
  };
  expect(await claim()).toEqual([3000, 1]);
  // With the 3000 coins just received Anna isn't poor any more. She gets nothing, and the refusal
  // doesn't count as a use.
  expect(await claim()).toEqual([0, 1]);
  for (const used of [2, 3, 4]) {
    await direct(port, 'account', { who: 'anna', profile: { Score: 0 } });
    expect(await claim()).toEqual([3000, used]);
  }
  await direct(port, 'account', { who: 'anna', profile: { Score: 0 } });
  // Four times a day is the limit, so the fifth claim brings nothing although she has no coins.
  expect(await claim()).toEqual([0, 4]);
  await direct(port, 'clock', { forward: 24 * 3600 });
  // The count starts again on the next day. Her coins are still 0, because the last claim paid
  // nothing.
  expect(await claim()).toEqual([3000, 1]);
});

it('helps players in dear rooms who can’t pay for a shot any more', async () => {
  const { port, anna } = await enter({ Score: 2_000_000, Cannon: 10_000 });
  anna.send('LogoutResp');
  await anna.next('LogoutResp');
  await anna.sit(104);
  // One coin less than the multiple of 10_000. What counts as poor depends on the room, or this
  // sum would be too high for help.
  await direct(port, 'account', { who: 'anna', profile: { Score: 9999 } });
  anna.send('CharityAwardResp');
  expect(await anna.next('CharityAwardResp')).toMatchObject({ CharityScore: 3000 });
});

it('passes on reports and chat to everyone, but changes no account because of them', async () => {
  const { port, anna, bert, chair, account } = await enter({}, { 10050: 1 });
  // The others are told once what Anna has got elsewhere. Reports about steps of a show are passed on as they are.
  for (const [Type, SubType, told] of [
    [7, 5000, 0],
    [8, 5000, 0],
    [2, 5000, 5000],
  ]) {
    anna.send('RedundantResp', { Type, SubType });
    // Anna hears her own report, too, with the amount that the server has put in.
    for (const visitor of [anna, bert]) expect(await visitor.next('RedundantResp')).toEqual({ Type, SubType: told, ChairID: chair });
  }
  expect((await account()).profile.Score).toBe(10000);
  await direct(port, 'account', { who: 'anna', profile: { Score: 13_000 } });
  // The account has grown by 3000 since the others last heard of it, so the reported 5000 is
  // replaced by 3000. The same report again tells 0, because nothing is new.
  for (const SubType of [3000, 0]) {
    anna.send('RedundantResp', { Type: 7, SubType: 5000 });
    expect(await bert.next('RedundantResp')).toMatchObject({ SubType });
  }
  // Clients hide the chat if it is switched off.
  expect(JSON.parse(anna.heardOf('UserConfigResp')[0]?.SpreaderConfig ?? '{}')).toMatchObject({ chat: 1 });
  anna.send('UserChat', { UserMsg: ' hello\n\n\nsea ', MsgType: 4 });
  // The first message uses up the only item 10050, so LeftChatPropCount is 0 and the next message
  // gets an error. Spaces at the ends are cut off, and the line breaks become one space.
  for (const ErrorCode of [undefined, 2]) {
    expect(await anna.next('UserChat')).toMatchObject(
      ErrorCode ? { ErrorCode } : { UserMsg: 'hello sea', PosIndex: chair, LeftChatPropCount: 0 },
    );
    anna.send('UserChat', { UserMsg: 'again', MsgType: 4 });
  }
});

it('draws a prize of the reached stage from the pool, and takes its points', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'account', { who: 'anna', features: { pool: { points: 2100 } } });
  const anna = await Visitor.enter(port, 'anna');
  await anna.sit();
  anna.send('PoolInfoResp');
  const { AwardPool, Config } = await anna.next('PoolInfoResp');
  expect([AwardPool, Config.length, Config[1]?.Award.length]).toEqual([2100, 6, 10]);
  // Only the stage that the points have reached can be drawn, neither a lower nor a higher one.
  for (const ID of [0, 2]) {
    anna.send('PoolAwardReq', { ID });
    expect(await anna.next('OperateError')).toBeDefined();
  }
  anna.send('PoolAwardReq', { ID: 1 });
  const { AwardID = 0, Award, AwardPool: left } = await anna.next('PoolAwardReq');
  // The draw takes the 2000 points of the stage, not the whole pool: 2100 - 2000 = 100.
  expect(left).toBe(100);
  // AwardID counts from 1, but the list from 0. The prize is random, so it is looked up in what
  // the client was told before.
  expect(Award).toEqual(Config[1]?.Award[AwardID - 1]);
});

it('sells items for diamonds', async () => {
  const { anna, bert, chair, account } = await enter({ Diamond: 12 }, { 10003: 1 });
  bert.heardOf('UserInfoPush');
  // The first order takes all 12 diamonds. The other three must fail: one more of the same item, a
  // negative number, and 10016. They give the three errors awaited below.
  for (const [ID, Counts] of [
    [10003, 3],
    [10003, 1],
    [10104, -5],
    [10016, 1],
  ] as const)
    anna.send('BuyProp', { ID, Counts });
  expect(await anna.next('BuyProp')).toEqual({ Diamond: 0, Info: { Info: [{ ID: 10003, Counts: 3 }] } });
  expect(await bert.next('UserInfoPush')).toMatchObject({ ChairID: chair, Diamond: 0 });
  for (let i = 0; i < 3; i++) await anna.next('OperateError');
  expect(await account()).toMatchObject({ profile: { Diamond: 0 }, features: { bag: { items: { 10003: 4 } } } });
});

it('tells everyone in the time temple how much jade a player has, from a newcomer’s first shot on', async () => {
  // The fixed seed makes the hits repeatable, as the test needs more than 5 dead fish.
  const { port } = await startTestServer({ director: true, random: seeded(1) });
  const anna = await Visitor.enter(port, 'anna');
  await anna.sit(113);
  await direct(port, 'still', {});
  await direct(port, 'account', { who: 'bert', features: { bag: { items: { 10005: 90_000 } } } });
  const bert = await Visitor.enter(port, 'bert');
  const { chair } = await bert.sit(113);
  const { reply } = await direct(port, 'fish', { kind: 1, count: 60, path: 75 });
  await direct(port, 'clock', { forward: 10 });
  for (const [i, FishID] of JSON.parse(reply).entries()) {
    bert.send('GameFire', { BulletID: [3 + i] });
    bert.send('GameCrash', { BulletID: 3 + i, FishID });
  }
  // Bert's answer shows that his shots are handled. Only then does Anna ask, so that by her answer
  // she has heard the news of all of them.
  bert.send('SyncTime');
  await bert.next('SyncTime');
  anna.send('SyncTime');
  await anna.next('SyncTime');
  const begin = anna.heardOf('BulletCountsPush').find(({ ChairID }) => ChairID === chair)?.Counts ?? 0;
  // Anna never fires, so all shots she hears of are Bert's: 60 shots at 1000 jade each.
  const paid = anna.heardOf('GameFire').reduce((sum, { BulletCounts = 0 }) => sum + BulletCounts, 0);
  const dead = anna.heardOf('GameCrash').flatMap(({ DeadInfo }) => DeadInfo);
  const dropped = dead.flatMap(({ Prop }) => Prop?.Info ?? []).filter(({ ID }) => ID === 10005);
  // Jade is won in two ways, as the score of a fish and as a dropped item 10005. Both have to be
  // added, or the balance below wouldn't match.
  const won = dead.reduce((sum, { Score = 0 }) => sum + Score, 0) + dropped.reduce((sum, { Counts = 0 }) => sum + Counts, 0);
  expect([begin, paid, dead.length > 5]).toEqual([90_000, 60_000, true]);
  const { features } = await accountOf(port, 'bert');
  expect(features.bag.items[10005]).toBe(begin - paid + won);
});

it('shots in the time temple cost jade, which can be exchanged for bullets and back', async () => {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'account', { who: 'anna', profile: { TimeCannon: 2500 }, features: { bag: { items: { 10016: 2 } } } });
  const anna = await Visitor.enter(port, 'anna');
  const { chair, scene } = await anna.sit(113);
  expect([scene.BulletTimes[chair], scene.UserScore[chair]]).toEqual([2500, 0]);
  // Type 0 turns items into bullets, 500_000 for each, and Type 1 turns them back.
  anna.send('ExchangeProp', { Type: 0, PropID: 10016, Counts: 2 });
  expect(await anna.next('ExchangeProp')).toMatchObject({ ChairID: chair, Bullets: 1_000_000, LeftTimes: 9 });
  // Everyone at the table knows the new balance already, so the client's report must not add to it.
  anna.send('RedundantResp', { Type: AutoDefine.AddTimeBullet, SubType: 1_000_000 });
  expect((await anna.next('RedundantResp')).SubType).toBe(0);
  anna.send('GameFire', { BulletID: [3] });
  expect(await anna.next('GameFire')).toMatchObject({ ChairID: chair, BulletCounts: 2500 });
  anna.send('ExchangeProp', { Type: 1, PropID: 10016, Counts: 1 });
  // 1_000_000 - 2500 for the shot - 500_000 for the item = 497_500.
  expect(await anna.next('ExchangeProp')).toMatchObject({ Info: { ID: 10016, Counts: 1 }, Bullets: 497_500 });
  // The rest is 2500 short of another item. A negative number must not turn the exchange around.
  for (const Counts of [1, -1]) {
    anna.send('ExchangeProp', { Type: 1, PropID: 10016, Counts });
    await anna.next('OperateError');
  }
  anna.send('LogoutResp');
  // The coins are still those from the start, because shots here are paid with jade alone.
  expect(await anna.next('LogoutResp')).toMatchObject({ Score: 10000 });
});
