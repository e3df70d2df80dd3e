/*
 * Runs purchases from end to end: a visitor plays the client over its connection, while plain HTTP
 * requests load and submit the payment page. What the pages answer is compared with the charge
 * messages that the visitor receives, and so with what the account really got. Where a test has to
 * change an account, the clock, an event or a connection, it does so through `direct`. The steps
 * within a test build on each other, because balances, bought goods and remembered orders stay
 * with the account.
 */
import { expect, it } from 'vitest';
import { ErrorCodeType } from '#proto/ErrorCodeType';
import { buy } from '../../testing/buy';
import { accountOf, direct } from '../../testing/call';
import { leftBy, startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

/** The first step of the ladder: 200 stones, 1,200,000 coins, 60 diamonds and 10 of another item. */
const goods = 7002;

it('sells each order once, for the price in the tables, to players in the lobby, at a table and offline', async () => {
  const { port, now } = await startTestServer({ director: true });
  const visitor = await Visitor.enter(port, 'anna');
  const { id: user } = await accountOf(port, 'anna');
  const address = `http://127.0.0.1:${port}/pay`;
  const visit = async (fields: object) => {
    const form = new URLSearchParams({ user, goods: `${goods}`, language: 'en', ...fields });
    return (await fetch(address, { method: 'POST', body: form })).text();
  };
  expect(await (await fetch(`${address}?user=${user}&goods=${goods}`)).text()).toMatch(/Coin.* × 1,200,000.*\$ 0\.99/s);
  expect(await (await fetch(`${address}?user=${user}&goods=7005`)).text()).toContain('Soar 2000X Gift Pack');
  expect(await (await fetch(`${address}?user=${user}&goods=9023`)).text()).toContain('× 1,000,000 – 60,000,000');
  expect(await (await fetch(`${address}?user=${user}&goods=7034`)).text()).toContain('(7d)');
  expect((await fetch(`${address}?user=${user}&goods=1`)).status).toBe(404);

  // Hanging settles nothing, so the same number can still be paid in the next step. The payment
  // after that finds the stored result and sells nothing more.
  expect(await visit({ order: 'a', result: 'hang' })).toContain('still thinking');
  expect(await visit({ order: 'a', result: 'pay' })).toContain('Paid');
  expect(await visit({ order: 'a', result: 'pay' })).toContain('Paid');
  // A failed order is final too: paying it later only returns the stored failure.
  for (const result of ['fail', 'pay']) expect(await visit({ order: 'b', result })).toContain('Nothing was charged');
  // Such a long number would be saved with the account.
  expect(await visit({ order: 'x'.repeat(200_000), result: 'fail' })).toContain('too long');
  // A new player has 10,000 coins, which makes 1,210,000. The price of 60 is in tenths, so 6 is
  // counted. Neither the second payment of order a nor order b may lead to another message.
  expect(await visitor.next('ChargeInLobbery')).toMatchObject({ Type: 8, Score: 1_210_000, Diamond: 60, Recharge: 6 });
  expect(visitor.heardOf('ChargeInLobbery')).toEqual([]);

  const first = { goods: '3000', result: 'pay' };
  expect(await visit({ ...first, order: 'e' })).toContain('Paid');
  // These goods can't be bought again, so order f fails although it is to be paid. The first round
  // stores the failure, the second reads it back.
  for (let i = 0; i < 2; i++) expect(await visit({ ...first, order: 'f' })).toContain('Nothing was charged');
  await visitor.next('ChargeInLobbery');

  await visitor.sit();
  // The card adds half of the gold, and is used up.
  await direct(port, 'account', { who: 'anna', features: { bag: { items: { 10732: 1 } } } });
  // A number that starts with player, goods and eight hex digits overrides the form. This one also
  // begins with two groups of digits, but its third group has only four characters, so the fields
  // must still count.
  await visit({ goods: '7006', order: '12345678-1234-4000-8000-000000000000', result: 'pay' });
  const charged = await visitor.next('ChargeInGame');
  // The pack's 15,000,000 and the card's 7,500,000.
  expect(charged).toMatchObject({ Type: 8, UserID: user, Award: [{ ID: 0, Counts: 22_500_000 }] });
  expect(charged.BackPack?.Info).toContainEqual(expect.objectContaining({ ID: 10732, Counts: 0 }));
  // A cannon that the player only had for a time now belongs to the player.
  const [lent, end] = [10204, Math.floor(now() / 1000) + 3600];
  await direct(port, 'account', { who: 'anna', features: { bag: { items: { [lent]: 1 }, expires: { [lent]: end } } } });
  await visit({ goods: '7004', order: 'h', result: 'pay' });
  // One lent and one bought make two. `toEqual` also fails if the entry still has an end time,
  // which `toMatchObject` would let pass.
  expect((await visitor.next('ChargeInGame')).BackPack?.Info.find(({ ID }) => ID === lent)).toEqual({ ID: lent, Counts: 2 });

  await direct(port, 'drop', { who: 'anna' });
  await visit({ goods: '7007', order: 'd', result: 'pay' });
  // Players can't buy what they already own.
  expect(await (await fetch(`${address}?user=${user}&goods=7005`)).text()).not.toContain('Soar');
  const again = await Visitor.enter(port, 'anna');
  expect(await again.next('ChargeInLobberyAgain')).toMatchObject({ Type: 8, Cached: 1, Award: [] });
  expect(again.heardOf('ChargeInLobbery')).toEqual([]);
  // The old seat is still kept, but the player is back in the lobby.
  await visit({ goods: '1000', order: 'g', result: 'pay' });
  expect(await again.next('ChargeInLobbery')).toMatchObject({ Type: 1, UserID: user });
});

it('tells a player again of a purchase if the connection was lost before the client sent anything else', async () => {
  const { port } = await startTestServer({ director: true });
  await Visitor.enter(port, 'anna');
  expect(await buy(port, 'anna', goods, 'a')).toBe(true);
  await direct(port, 'drop', { who: 'anna' });
  const again = await Visitor.comeBack(port, 'anna');
  expect(await again.next('ChargeInLobberyAgain')).toMatchObject({ Type: 8, Cached: 1 });
  // This shows that the client was still there after the news. The answer is awaited so that the
  // server has handled the message before the connection is dropped.
  again.send('SyncTime');
  await again.next('SyncTime');
  await direct(port, 'drop', { who: 'anna' });
  const last = await Visitor.comeBack(port, 'anna');
  // By the time this is answered, repeated news would have arrived too. Without the wait, the
  // empty list would prove nothing.
  last.send('SyncTime');
  await last.next('SyncTime');
  expect(last.heardOf('ChargeInLobberyAgain')).toEqual([]);
});

it('an order brings what its page has shown or nothing, and the page shows the same when it is loaded again', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const { id: user } = await accountOf(port, 'anna');
  // Loading a page also notes its order with the items shown, to which later loads and the payment
  // are held.
  const read = async (goods: number, order: string) =>
    (await fetch(`http://127.0.0.1:${port}/pay?user=${user}&goods=${goods}&order=${order}&language=en`)).text();
  const won = async () => (await anna.next('ChargeInLobbery')).CfgExpireAward?.Info;
  // The first purchase of gold brings twice as much.
  for (const order of ['a', 'b']) expect(await read(1000, order)).toContain('× 3,120,000');
  // Selling for order a marks the open order b as behind. The goods now bring 1,560,000, less than
  // the 3,120,000 that b has shown.
  expect(await buy(port, 'anna', 1000, 'a')).toBe(true);
  expect(await won()).toMatchObject([{ ID: 0, Counts: 3_120_000 }]);
  expect(await read(1000, 'a')).toMatch(/× 3,120,000.*Paid/s);
  // Loaded twice because an ended offer must not be noted again: that would replace the shown
  // items, and the second load would offer 1,560,000 under the same number.
  for (let i = 0; i < 2; i++) expect(await read(1000, 'b')).toContain('This offer has ended');
  expect(await buy(port, 'anna', 1000, 'b')).toBe(false);
  expect(await read(1000, 'c')).toContain('× 1,560,000');

  // A piggy bank may have filled in the meantime, or have been emptied.
  const fill = (gold: number) => direct(port, 'account', { who: 'anna', features: { piggyBank: { gold } } });
  const hammer = 8001 + ((await accountOf(port, 'anna')).profile.VipLevel ?? 0);
  await fill(1_000_000);
  for (const order of ['d', 'e']) expect(await read(hammer, order)).toContain('× 1,000,000');
  await fill(1_100_000);
  // The bank holds more than was shown, so the order brings the present 1,100,000. The sale also
  // marks order e as behind.
  await buy(port, 'anna', hammer, 'd');
  expect(await won()).toMatchObject([{ ID: 0, Counts: 1_100_000 }]);
  await fill(900_000);
  // 900,000 is less than the 1,000,000 that e has shown. Without the sale in between, the order
  // would still bring what was shown.
  expect(await buy(port, 'anna', hammer, 'e')).toBe(false);
});

it('still knows a paid order after the server was killed', async () => {
  const pay = async ({ port }: { port: number }) => {
    const body = new URLSearchParams({ user: '10000001', goods: `${goods}`, order: 'a', result: 'pay' });
    return (await fetch(`http://127.0.0.1:${port}/pay`, { method: 'POST', body })).text();
  };
  const first = await startTestServer();
  await Visitor.enter(first.port, 'anna');
  expect(await pay(first)).toContain('Paid');
  const second = await startTestServer({ data: leftBy(first) });
  expect(await pay(second)).toContain('Paid');
  const anna = await Visitor.enter(second.port, 'anna');
  anna.send('UserInfo', { UserID: 10000001 });
  // Paid twice, it would be 2,410,000 coins and 120 diamonds.
  expect(await anna.next('UserInfo')).toMatchObject({ Score: 1_210_000, Diamond: 60 });
});

it('a paid order is paid only once, however many orders follow', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const { id: user } = await accountOf(port, 'anna');
  await buy(port, 'anna', 1000, 'first');
  await anna.next('ChargeInLobbery');
  // Each request without a number notes a new unpaid order. These are ten more than the 500 kept,
  // so the paid one would be pushed out if it were counted like them.
  await Promise.all(Array.from({ length: 510 }, () => fetch(`http://127.0.0.1:${port}/pay?user=${user}&goods=1000`)));
  // Thirty days are within the ninety for which a paid order is remembered.
  await direct(port, 'clock', { forward: 30 * 24 * 3600 });
  await buy(port, 'anna', 1000, 'first');
  await buy(port, 'anna', goods);
  // Had the first order been paid again, a message of type 1 for the gold would come before this
  // one.
  expect(await anna.next('ChargeInLobbery')).toMatchObject({ Type: 8 });
});

it('accepts vouchers in place of money, whose price was counted when they were bought', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const { id: user } = await accountOf(port, 'anna');
  const wish = (GoodsID: number) => anna.send('ChargeInLobbery', { GoodsID });
  const refusal = async () => (await anna.next('OperateError')).ErrorCode;
  wish(goods);
  expect(await refusal()).toBe(ErrorCodeType.Gift_Exchange_SMoney_NoEnough);

  // These are a hundred diamonds for ten yuan, with stones on top. The page's address comes from the answer to the order.
  const order = await fetch(`http://127.0.0.1:${port}/home/wxpay10000/wxpay?userid=${user}&channel=1&stroeid=7104`);
  const { data } = (await order.json()) as { data: { mweb_url: string } };
  expect(await (await fetch(data.mweb_url)).text()).toContain('Voucher × 100');
  await buy(port, 'anna', 7104);
  expect(await anna.next('ChargeInLobbery')).toMatchObject({
    SMoney: 100,
    Recharge: 10,
    BackPack: { Info: [{ ID: 10104, Counts: 10 }] },
  });

  // Goods of the voucher family are refused before the balance is looked at, so holding 100
  // vouchers changes nothing.
  wish(7101);
  expect(await refusal()).toBe(ErrorCodeType.Gift_Exchange_SMoney_NoEnough);
  wish(goods);
  // 100 vouchers less the price of 60. `Recharge` stays at 10, as spending vouchers isn't counted
  // as a payment again.
  expect(await anna.next('ChargeInLobbery')).toMatchObject({ Type: 8, SMoney: 40, Recharge: 10, Score: 1_210_000 });
  await anna.sit();
  anna.send('ChargeInGame', { GoodsID: 1000 });
  expect(await anna.next('ChargeInGame')).toMatchObject({ ResCode: 1 });
});

it('brings a tenth more vouchers for paying with the purse app, as the page of the week’s payments promises', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const { id: user } = await accountOf(port, 'anna');
  const server = `http://127.0.0.1:${port}`;
  const read = async (address: string) => (await fetch(address)).text();
  const ordered = async () => {
    const order = await fetch(`${server}/home/Alipay10000/order?userid=${user}&channel=1&stroeid=7104`);
    return ((await order.json()) as { data: string }).data;
  };
  const pays = async (address: string) => {
    const body = new URLSearchParams({ ...Object.fromEntries(new URL(address).searchParams), result: 'pay' });
    await fetch(`${server}/pay`, { method: 'POST', body });
    return (await anna.next('ChargeInLobbery')).SMoney;
  };
  await direct(port, 'event', { name: 'weekCharge', minutes: 0 });
  expect(await read(await ordered())).toContain('Voucher × 100<');
  await direct(port, 'event', { name: 'weekCharge', minutes: 60 });
  const address = await ordered();
  expect(await read(address)).toContain('Voucher × 110<');
  expect(await pays(address)).toBe(110);

  // If the way to pay wasn't chosen before, the page offers it.
  const common = await read(`${server}/pay?user=${user}&goods=7104&language=en`);
  expect(common).toContain('Voucher × 100<');
  const [, offer = ''] = common.match(/href="(\/pay[^"]+)"/) ?? [];
  // The link comes from HTML, where `&` is escaped. Left like that, its `#` would cut off the rest
  // of the address as a fragment.
  const purse = `${server}${offer.replaceAll('&#38;', '&')}`;
  expect(await read(purse)).toContain('Voucher × 110<');
  // The 110 from before and 110 more, as each order gets its own bonus.
  expect(await pays(purse)).toBe(220);
  expect(await read(`${server}/pay?user=${user}&goods=1000`)).not.toContain('href="/pay');
});
