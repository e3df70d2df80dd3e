/*
 * Tests the bag through real connections: selling, opening chests, giving, and wearing cannons and
 * wings. Each test starts its own server and writes the accounts through the director before the
 * player enters. Visitors then send requests and wait for answers by name, so the bag that is sent
 * at login has to be taken first wherever a later one matters.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import type { Draft, MessageName, RequestOf } from '#proto/messages';
import { direct } from '../../testing/call';
import { leftBy, startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const { Prop_Not_Enough, Prop_No_Prop, Prop_Give_None, Vip_Min_Limit } = ErrorCodeType;

async function start(VipLevel: number, items: Record<number, number>, expires = {}) {
  const { port } = await startTestServer({ director: true });
  await direct(port, 'account', { who: 'anna', profile: { VipLevel }, features: { bag: { items, expires } } });
  const anna = await Visitor.enter(port, 'anna');
  // Sends a request that must fail and gives the code of the error.
  const refused = async <Name extends MessageName>(name: Name, body: Draft<RequestOf<Name>>) => {
    anna.send(name, body);
    return (await anna.next('OperateError')).ErrorCode;
  };
  return { port, anna, refused };
}

it('buys items back at the price of the table', async () => {
  const { anna, refused } = await start(1, { 10016: 3, 10000: 5 });
  // The refused sale takes nothing, as all three can still be sold below.
  expect(await refused('SellProp', { ID: 10016, SellCounts: 4 })).toBe(Prop_Not_Enough);
  for (const body of [
    { ID: 10000, SellCounts: 1 },
    { ID: 10016, SellCounts: -1 },
  ]) {
    expect(await refused('SellProp', body)).toBe(Prop_No_Prop);
  }
  anna.send('SellProp', { ID: 10016, SellCounts: 3 });
  // Three at 125,000 each make 375,000.
  expect(await anna.next('SellProp')).toEqual({ ID: 10016, Counts: 0, SellScore: 375_000 });
});

it('puts on a cannon that was won, and keeps the wings that are worn', async () => {
  const { port, anna } = await start(0, { 10313: 1 });
  // Takes the bag sent at login, so that it isn't mistaken for the one asked for below.
  await anna.next('BackPackResp');
  await direct(port, 'account', { who: 'anna', features: { bag: { cannon: 10313 }, newPlayerTasks: { done: { 301: 1000 } } } });
  anna.send('Task30DayAwardReq', { TaskID: 301 });
  await anna.next('Task30DayAwardReq');
  anna.send('BackPackResp');
  // A cannon and wings are worn as one number, the cannon times 100,000 plus the wings: 10201 and
  // 10313 give 1020110313.
  expect((await anna.next('BackPackResp')).CannonID).toBe(1020110313);
});

it('opens fifty chests a day', async () => {
  const { anna, refused } = await start(0, { 20000: 60 });
  anna.send('UsePropLoginReq', { ID: 20000, UseMun: 60 });
  const { Info, ...rest } = await anna.next('UsePropLoginReq');
  // Of 60 chests only 50 are opened, so 10 stay. `LeftLimitCnts` is what was left of the day's
  // limit before this opening, thus 50 and not 0.
  expect(rest).toEqual({ ID: 20000, LeftCounts: 10, LeftLimitCnts: 50 });
  expect(Info?.Info.length).toBeGreaterThan(2);
  anna.send('UsePropLoginReq', { ID: 20000, UseMun: 10 });
  // With the limit used up, the answer is an empty list and not an error, and no chest is spent.
  expect(await anna.next('UsePropLoginReq')).toMatchObject({ LeftCounts: 10, LeftLimitCnts: 0, Info: { Info: [] } });
  expect(await refused('UsePropLoginReq', { ID: 10000, UseMun: 1 })).toBe(Prop_No_Prop);
});

it('lets a player give items to another one, who is told', async () => {
  const { port, anna, refused } = await start(2, { 10512: 3, 10000: 5 });
  const bert = await Visitor.connect(port);
  bert.send('LoginFastReq', { UniqueID: 'bert' });
  const { UserID: DestUserID = 0 } = await bert.next('LoginFastReq');
  await bert.next('BackPackResp');
  expect(await refused('GiveProp', { DestUserID, Info: { ID: 10000, Counts: 1 } })).toBe(Prop_No_Prop);
  // Anna has none of this item, yet the VIP level is what refuses her, because it is checked
  // before the stock.
  expect(await refused('GiveProp', { DestUserID, Info: { ID: 10016, Counts: 1 } })).toBe(Vip_Min_Limit);
  expect(await refused('GiveProp', { DestUserID: 5, Info: { ID: 10512, Counts: 1 } })).toBe(Prop_Give_None);
  anna.send('GiveProp', { DestUserID, Info: { ID: 10512, Counts: 2 } });
  expect(await anna.next('GiveProp')).toEqual({ Info: { ID: 10512, Counts: 1 } });
  // Bert didn't ask for this bag. It is sent to him because he is online.
  expect((await bert.next('BackPackResp')).Info?.Info).toContainEqual({ ID: 10512, Counts: 2 });
});

it('saves a gift and a letter for an absent player before the giver gets an answer', async () => {
  const first = await startTestServer({ director: true });
  // Accounts are made in this order, so bert is the second and gets the ID 10000002 used below.
  for (const who of ['anna', 'bert'])
    await direct(first.port, 'account', { who, profile: { VipLevel: 2 }, features: { bag: { items: { 10512: 3 } } } });
  const anna = await Visitor.enter(first.port, 'anna');
  anna.send('GiveProp', { DestUserID: 10000002, Info: { ID: 10512, Counts: 2 } });
  await anna.next('GiveProp');
  // Taken straight after the answer: whatever isn't saved by then would be missing on the server
  // started from it.
  const afterGift = leftBy(first);
  anna.send('SendLetterReq', { ToUser: 10000002, Content: 'Ahoy!', ReplyID: 0 });
  await anna.next('SendLetterReq');
  const afterLetter = leftBy(first);

  const bert = await Visitor.enter((await startTestServer({ data: afterGift })).port, 'bert');
  // His own 3 and the 2 given to him.
  expect((await bert.next('BackPackResp')).Info?.Info).toContainEqual({ ID: 10512, Counts: 5 });
  const again = await Visitor.enter((await startTestServer({ data: afterLetter })).port, 'bert');
  again.send('PrivateMailInfo');
  expect((await again.next('PrivateMailInfo')).MailInfo).toHaveLength(1);
});

// The numbers come in three forms: an item alone, wings alone, or a level or cannon times 100,000
// plus wings. So 210302 is level 2 with wings 10302. The player has VIP level 2, which allows
// 90002 but not 90003.
it.each([
  ['the level’s cannon by its item', 90002, true],
  ['by its bare level, with wings', 210302, true],
  ['that of a higher level', 90003, false],
  ['wings on the plain cannon', 10302, true],
  ['one that the player owns', 10223, true],
  ['one that has run out', 10201, false],
  ['an item that is no cannon', 10000, false],
])('lets a player wear %s: %i, %s', async (_what, CannonID, may) => {
  // The 5 is an expiry time long past, so 10201 is in the bag but no longer counts.
  const { anna, refused } = await start(2, { 10302: 1, 10223: 1, 10201: 1, 10000: 1 }, { 10201: 5 });
  if (!may) {
    expect(await refused('ChangeCannonReq', { CannonID })).toBe(Prop_No_Prop);
    return;
  }
  anna.send('ChangeCannonReq', { CannonID });
  expect(await anna.next('ChangeCannonReq')).toEqual({ CannonID });
  anna.send('BackPackResp');
  // The first bag is the one from login, the second shows what is worn now.
  await anna.next('BackPackResp');
  expect(await anna.next('BackPackResp')).toMatchObject({ CannonID });
});

it('shows the whole table what a player puts on', async () => {
  const { port, anna } = await start(0, { 10223: 1, 10302: 1 });
  const bert = await Visitor.enter(port, 'bert');
  const { chair: ChairID } = await anna.sit();
  await bert.sit();
  anna.send('ChangeBulletType', { BulletType: 1022310302 });
  // Both have to read this message, or bert's next one below would still be the old one.
  for (const visitor of [anna, bert]) expect(await visitor.next('ChangeBulletType')).toEqual({ ChairID, BulletType: 1022310302 });
  // The player doesn't own this cannon, so nothing changes.
  anna.send('ChangeBulletType', { BulletType: 10263 });
  expect(await bert.next('ChangeBulletType')).toEqual({ ChairID, BulletType: 1022310302 });
});
