/*
 * Plays two days in the shop with one player: it takes the free gift, uses up a bargain, then
 * moves the clock by a day and asks for goods that have left the list.
 */
import { expect, it } from 'vitest';
import { buy } from '../../testing/buy';
import { accountOf, direct } from '../../testing/call';
import { startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

it('gives the day’s gift once, sells each bargain as often as it says, and has others on the next day', async () => {
  const { port } = await startTestServer({ director: true });
  const anna = await Visitor.enter(port, 'anna');
  const look = async () => {
    anna.send('MysticalShopInfoResp');
    return anna.next('MysticalShopInfoResp');
  };
  const { Info, Countdown } = await look();
  // The gift, two stamps and four other bargains.
  expect(Info).toHaveLength(7);
  // The hours until midnight, rounded because the machine may be slow.
  expect(Math.round(Number(Countdown) / 3600)).toBe(15);
  const [gift, stamps] = Info;
  anna.send('ChargeInLobbery', { GoodsID: gift?.GoodsID });
  expect(await anna.next('ChargeInLobbery')).toMatchObject({ Type: 55, CfgExpireAward: { Info: [{ Counts: 20 }] } });
  anna.send('ChargeInLobbery', { GoodsID: gift?.GoodsID });
  await anna.next('OperateError');
  const goods = stamps?.GoodsID ?? 0;
  const sold = [];
  // The stamps may be bought five times a day, so the sixth attempt has to fail.
  for (let i = 0; i < 6; i++) sold.push(await buy(port, 'anna', goods));
  expect(sold).toEqual([true, true, true, true, true, false]);
  expect((await look()).Info.slice(0, 2).map(({ LeftTimes }) => LeftTimes)).toEqual([0, 0]);

  await direct(port, 'clock', { forward: 86_400 });
  const tomorrow = (await look()).Info;
  expect(tomorrow[0]?.LeftTimes).toBe(1);
  // The gift keeps its number every day, so it is never picked. The stamps move on by one place,
  // so this finds the ones that were sold out above. Their daily count has started anew, which
  // means the refusal below comes from the changed list and not from the limit.
  const gone = Info.find(({ GoodsID }) => tomorrow.every((other) => other.GoodsID !== GoodsID))?.GoodsID ?? 0;
  await expect(buy(port, 'anna', gone)).resolves.toBe(false);
  // A page that was opened too late says so.
  const { id: user } = await accountOf(port, 'anna');
  const late = await fetch(`http://127.0.0.1:${port}/pay?user=${user}&goods=${gone}&language=en`);
  expect([late.status, await late.text()]).toEqual([200, expect.stringContaining('This offer has ended. Nothing was charged.')]);
});
