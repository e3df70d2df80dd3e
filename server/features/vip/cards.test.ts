/*
 * Buys silver cards on a test server and moves its clock to check claims, mails for missed days
 * and automatic fire. A new day's state is checked after the visitor has entered again, because
 * the cards are brought up to date when a player comes on a new day. So the order is to move the
 * clock, enter and then ask.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { buy } from '../../testing/buy';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

const silver = 7060;
const autoFire = 10301;
const day = 86_400;

it('a silver card pays for seven days, and brings automatic fire for as long', async () => {
  const { port, now } = await startTestServer({ director: true });
  const account = () => accountOf(port, 'anna');
  let anna = await Visitor.enter(port, 'anna');
  await buy(port, 'anna', silver);
  const bought = await anna.next('ChargeInLobbery');
  expect(bought.Type).toBe(43);
  const limit = bought.BackPack?.Info.find(({ ID }) => ID === autoFire)?.Expire ?? 0;
  // The server's clock runs in milliseconds and the limit in seconds. A precision of -1 allows a
  // difference of less than 5 seconds. Unlike the card, which ends at a midnight, automatic fire
  // runs for seven full days from the purchase.
  expect(limit - now() / 1000).toBeCloseTo(7 * day, -1);

  const claim = async () => {
    anna.send('WeekCard');
    return (await anna.next('WeekCard')).Award.length;
  };
  expect(await claim()).toBeGreaterThan(0);
  // A client that has never got the answer asks again.
  anna.send('WeekCard');
  expect((await anna.next('OperateError')).ErrorCode).toBe(ErrorCodeType.MonthCard_Award_Got);
  const later = async (days: number) => {
    await direct(port, 'clock', { forward: days * day });
    anna = await Visitor.enter(port, 'anna');
    anna.send('GetWeekCardInfo');
    return [(await anna.next('GetWeekCardInfo')).LeftDays, (await account()).features.purchases.WeekCard];
  };
  // Three days after the purchase, 7 - 3 = 4 days are left and the reward is claimable again. Five
  // days later the card is over, and its state is back at 0.
  expect(await later(3)).toEqual([4, 1]);
  expect(await later(5)).toEqual([0, 0]);
});

it('a card pays once a day and on as many days as it says, even if another one is bought before its end', async () => {
  const { port } = await startTestServer({ director: true });
  let anna = await Visitor.enter(port, 'anna');
  const claims = async () => {
    anna.heard = [];
    anna.send('WeekCard');
    // A refused claim brings no WeekCard answer to wait for. The answer to SyncTime shows that the
    // claim before it has been handled, so counting what was heard gives 1 or 0.
    anna.send('SyncTime');
    await anna.next('SyncTime');
    return anna.heardOf('WeekCard').length;
  };
  await buy(port, 'anna', silver);
  const paid = [await claims()];
  await buy(port, 'anna', silver);
  paid.push(await claims());
  // Only 23 hours pass here, because a card counts midnights and not spans of 24 hours since the
  // purchase.
  await direct(port, 'clock', { forward: -3600 + day });
  for (let morning = 0; morning < 15; morning++) {
    anna = await Visitor.enter(port, 'anna');
    paid.push(await claims());
    await direct(port, 'clock', { forward: day });
  }
  // Two cards of 7 days pay 14 times: once on the day of purchase and on 13 mornings. The 0 in
  // second place is the claim after the second purchase, which prolongs the card but doesn't renew
  // that day's reward.
  expect(paid).toEqual([1, 0, ...Array(13).fill(1), 0, 0]);
});

it('a card’s rewards for days without a login are mailed, also after its last day', async () => {
  const { port } = await startTestServer({ director: true });
  let anna = await Visitor.enter(port, 'anna');
  /** The gold of a claim, and that of each mail about cards. */
  const paid = async () => {
    anna.heard = [];
    anna.send('WeekCard');
    anna.send('MailInfoResp');
    const { MailInfo } = await anna.next('MailInfoResp');
    const mails = [];
    for (const { MailID, Title } of MailInfo) {
      if (Title !== 'mail_vip_cards') continue;
      anna.send('ReadMail', { MailID });
      mails.push((await anna.next('ReadMail')).Attach[0]?.Counts);
    }
    return [anna.heardOf('WeekCard')[0]?.Award[0]?.Counts, ...mails];
  };
  const after = async (days: number) => {
    await direct(port, 'clock', { forward: days * day });
    anna = await Visitor.enter(port, 'anna');
    return paid();
  };
  await buy(port, 'anna', silver);
  // On day 4, days 2 and 3 are missing, so a mail brings 2 * 50,000. On day 13 the card has ended
  // and the claim is refused, but days 5 and 6 are still paid by a second mail. The first one
  // remains in the list.
  expect([await paid(), await after(1), await after(3), await after(9)]).toEqual([
    [50_000],
    [50_000],
    [50_000, 100_000],
    [undefined, 100_000, 100_000],
  ]);
});

it('automatic fire that was won for good stays when a card ends', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const account = (change = {}) => accountOf(port, 'anna', change);
  await account({ profile: { Cannon: 50, SMoney: 1000 }, features: { bag: { items: { 10104: 1000 } } } });
  const fires = async () => {
    const { items, expires } = (await account()).features.bag;
    return [items[autoFire], expires[autoFire] > 0];
  };
  anna.send('ChargeInLobbery', { GoodsID: silver });
  await anna.next('ChargeInLobbery');
  expect(await fires()).toEqual([1, true]);
  await anna.sit();
  anna.send('UnlockCannon');
  // An Expire of 0 means that the item has no end, so it replaces the limit that the card had set.
  expect((await anna.next('UnlockCannon')).AwardProp?.Info).toEqual([{ ID: autoFire, Counts: 1, Expire: 0 }]);
  expect((await fires())[1]).toBe(false);
  // Buying another card doesn't change that.
  anna.send('ChargeInGame', { GoodsID: silver });
  await anna.next('ChargeInGame');
  expect((await fires())[1]).toBe(false);
});
