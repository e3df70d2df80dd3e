/*
 * Checks the diamond shops and the rights to lock against a running test server, with a visitor
 * who sends the same messages as a client. Each test starts its own server, fills the bag and
 * purse through the director, and then compares result codes, remaining counts and pushed
 * messages. Rooms matter throughout, since a right holds only in certain rooms and the shop looks
 * at the table where the player sits.
 */
import { expect, it } from 'vitest';
import type { ServerOptions } from '../../main';
import { buy } from '../../testing/buy';
import { direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const lock = 10001;

async function enter(items: object, Diamond = 0, options: ServerOptions = {}) {
  const { port } = await startTestServer({ director: true, ...options });
  const anna = await Visitor.enter(port, 'anna');
  const change = { who: 'anna', profile: { Diamond, Cannon: 500, Score: 1e6 }, features: { bag: { items } } };
  await direct(port, 'account', change);
  return { port, anna };
}

it('sells items for diamonds, each a few times a day', async () => {
  const { anna } = await enter({ [lock]: 0 }, 80);
  const buy = async (PropID: number) => {
    anna.send('GameCplConvertReq', { PropID });
    return anna.next('GameCplConvertReq');
  };
  // Each purchase costs 15 diamonds: 80 becomes 65, then 50, 35, 20 and at last 5.
  for (let i = 4; i >= 0; i--)
    expect(await buy(lock)).toMatchObject({ ResCode: 0, UserDiamond: 5 + 15 * i, RealAward: { ID: lock, Counts: 10 } });
  // The daily limit is checked before the price, so the sixth lock gives 2 although 5 diamonds
  // couldn't pay for it either. The next ware fails for lack of diamonds, and 1 isn't sold here.
  expect([(await buy(lock)).ResCode, (await buy(10003)).ResCode, (await buy(1)).ResCode]).toEqual([2, 1, 3]);
});

it('players who have bought the right to lock need no item for it in that room, and the table is told', async () => {
  const { port, anna } = await enter({ [lock]: 0 });
  const { chair } = await anna.sit(102);
  const use = async () => {
    anna.send('UseProp', { PID: lock, Counts: 1 });
    const { ResCode, Counts } = await anna.next('UseProp');
    return [ResCode, Counts];
  };
  expect(await use()).toEqual([3, 0]);
  anna.heardOf('UserInfoPush');
  await buy(port, 'anna', 7020);
  expect(await anna.next('UserInfoPush')).toMatchObject({ ChairID: chair, RechType: [7020] });
  expect(await use()).toEqual([0, 0]);
  // One lock in the bag shows that the right is used first: the count stays at 1 after the next
  // use.
  await direct(port, 'account', { who: 'anna', features: { bag: { items: { [lock]: 1 } } } });
  expect(await use()).toEqual([0, 1]);
  anna.send('LogoutResp');
  await anna.next('LogoutResp');
  anna.heard = [];
  await anna.sit(101);
  // The right doesn't hold in room 101. The first use takes the lock from the bag, and the second
  // has nothing left to take.
  expect([await use(), await use()]).toEqual([
    [0, 0],
    [3, 0],
  ]);
});

it('the right to lock for a day can be bought once for diamonds, and is valid where the dragon girl swims', async () => {
  const { anna } = await enter({ [lock]: 0 }, 500);
  const use = async (room: number) => {
    await anna.sit(room);
    anna.send('UseProp', { PID: lock, Counts: 1 });
    return (await anna.next('UseProp')).ResCode;
  };
  const buy = async () => {
    anna.send('GameLongnvConvertReq', { PropID: 10166 });
    return (await anna.next('GameLongnvConvertReq')).ResCode;
  };
  // The calls run in this order. 500 diamonds would pay for the right twice, so the 2 comes from
  // the daily limit and not from the price.
  expect([await use(103), await buy(), await buy(), await use(103), await use(102)]).toEqual([3, 0, 2, 0, 3]);
});

it('a right that came with a pack can’t be bought again for diamonds', async () => {
  const { port, anna } = await enter({}, 500);
  // The shop compares rights with the room of the player's table, so without a seat the pack would
  // not count.
  await anna.sit(103);
  await buy(port, 'anna', 7022);
  anna.send('GameLongnvConvertInfoResp');
  // The list keeps the order of the shop, where the right to lock comes first and the one to rage
  // second.
  const [freeLock, freeRage] = (await anna.next('GameLongnvConvertInfoResp')).DayInfo;
  expect([freeLock?.LeftTimes, freeRage?.LeftTimes]).toEqual([0, 1]);
  anna.send('GameLongnvConvertReq', { PropID: 10166 });
  expect((await anna.next('GameLongnvConvertReq')).ResCode).toBe(2);
});

it('players at a table are told at midnight that their rights for the day have ended', async () => {
  // Months count from 0, so this is ten minutes before midnight on 10 June. As the clock stands
  // still, exactly 600 seconds are left, and 601 lead into the next day.
  const evening = new Date(2026, 5, 10, 23, 50).getTime();
  const { port, anna } = await enter({ [lock]: 0 }, 500, { now: () => evening });
  const { chair } = await anna.sit(103);
  anna.heardOf('UserInfoPush');
  // Messages about the cannons of others may come in between.
  const offers = async () => {
    let push = await anna.next('UserInfoPush');
    while (push.ChairID !== chair) push = await anna.next('UserInfoPush');
    return push.RechType;
  };
  await buy(port, 'anna', 7022);
  expect(await offers()).toEqual([7022]);
  anna.send('GameLongnvConvertReq', { PropID: 10168 });
  expect((await anna.next('GameLongnvConvertReq')).CfgAward).toMatchObject({ ID: 10168, Expire: 600 });
  await direct(port, 'clock', { forward: 601 });
  expect(await offers()).toEqual([]);
  // Nobody asks for this message: it is pushed at midnight to players in this kind of room. The
  // right from the pack has ended too, so the ware is for sale again.
  expect((await anna.next('GameLongnvConvertInfoResp')).DayInfo[0]).toMatchObject({ CfgTimes: 1, LeftTimes: 1 });
});
