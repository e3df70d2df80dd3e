import { expect, it, vi } from 'vitest';
import { ItemId } from '#rules/ItemId';
import { buy } from '../../testing/buy';
import { accountOf, direct } from '../../testing/call';
import { morningOf, startTestServer } from '../../testing/startTestServer';
import { Visitor } from '../../testing/Visitor';

/** A morning on the first day of the activity. */
const now = () => morningOf(19);

it('ships leave for certificates, bring home gold once, and what isn’t claimed is mailed', async () => {
  const { port } = await startTestServer({ director: true, now });
  let anna = await Visitor.enter(port, 'anna');
  const set = (features: object = {}) => accountOf(port, 'anna', { features });
  const wait = (hours: number) => direct(port, 'clock', { forward: hours * 3600 });
  const start = async (ShipID: number, SelectID: number) => {
    anna.send('GuaJiStartReq', { ShipID, SelectID });
    return (await anna.next('GuaJiStartReq')).ResCode;
  };
  const claim = async () => {
    anna.send('GuaJiGetAwardReq', { ShipID: 1 });
    return anna.next('GuaJiGetAwardReq');
  };
  expect(await start(1, 10_001)).toBe(1);
  await set({ bag: { items: { [ItemId.SailingPiece]: 150 } } });
  anna.send('GuaJiConvertVoucherResp');
  expect(await anna.next('GuaJiConvertVoucherResp')).toMatchObject({ ResCode: 0, Voucher0: 50, Voucher1: 1 });
  anna.send('GuaJiConvertVoucherResp');
  expect(await anna.next('GuaJiConvertVoucherResp')).toMatchObject({ ResCode: 1, Voucher0: 50 });
  // This option belongs to another ship.
  expect([await start(1, 30_001), await start(1, 10_001), await start(1, 10_001)]).toEqual([4, 0, 2]);
  expect((await claim()).ResCode).toBe(1);
  await wait(1);
  expect(await start(1, 10_001)).toBe(3);
  const { ResCode, RealAward } = await claim();
  expect([ResCode, RealAward?.Info.length, RealAward?.Info[0]?.ID]).toEqual([0, 2, ItemId.Gold]);
  expect((await claim()).ResCode).toBe(1);

  await set({ bag: { items: { [ItemId.SailingPass]: 9 } } });
  expect(await start(1, 10_003)).toBe(0);
  const bag = async (): Promise<Record<number, number>> => (await set()).features.bag.items;
  anna.socket.close();
  await wait(4.75 * 24);
  await vi.waitFor(async () => expect((await bag())[ItemId.SailingPass]).toBe(0), 15_000);
  // The payment has taken long. The second of these packs contains a certificate, which can't be used any more this time.
  expect([await buy(port, 'anna', 8202), await buy(port, 'anna', 8202)]).toEqual([true, true]);
  anna = await Visitor.enter(port, 'anna');
  // After the last day players can still unload ships, but no ship can leave.
  expect(await start(2, 20_001)).toBe(5);
  await wait(30);
  await vi.waitFor(async () => {
    const { features } = await set();
    // Other activities may have ended at the same time.
    const mail = features.mails.mails.find(({ textParams }: { textParams?: string[] }) => textParams?.includes('activity_3062'));
    const items: ItemId[] = mail?.awards.map(({ ID }: { ID: ItemId }) => ID) ?? [];
    expect([items[0], items.length]).toEqual([ItemId.Gold, new Set(items).size]);
    expect(features.bag.items[ItemId.PlatinumPass]).toBe(1);
  }, 15_000);
});
