/*
 * Checks when a tap on a `BuyButton` turns into a payment order, and how the price follows the
 * player's vouchers. The tests open the same window in a new scene and move time on with a manual
 * clock; the two about taps replace `SDKManager.pay` with a spy and count its calls.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { SDKManager } from '#platform/SDKManager';
import Win1SuperVip from '../../../resources/Win1/Win1SuperVip';
import { getWin1, showWin1 } from '../navigation/windows';
import { enterScene, loadWindows, textsOf } from '../testing/scene';
import { playServer } from '../testing/server';
import { BuyButton } from './BuyButton';

let clock: ManualClock;
beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win1SuperVip': Win1SuperVip });
});
beforeEach(() => {
  clock = ManualClock.install();
  enterScene();
  playServer({});
});
afterEach(() => {
  vi.restoreAllMocks();
  stage.scene?.destroy();
});

test('tapping many times buys only one pack, even if another pack appears under the finger', () => {
  const pay = vi.spyOn(SDKManager, 'pay').mockReturnValue();
  showWin1('Win1SuperVip');
  clock.play(1);
  // Without a window both stay undefined and taps do nothing, so the count below fails.
  const [silver, golden] = getWin1()?.getComponentsInChildren(BuyButton) ?? [];
  const tap = (button?: BuyButton) => button?.onTap({} as never);
  tap(silver);
  clock.play(0.9);
  // Ends the wait of 3 seconds for each button's own goods, but starts the shared pause of 1
  // second again. The taps below come 0, 0.3 and 0.6 seconds later, so all fall within it.
  LNotificationCenter.postNotification(NotifyKey.ON_CURRENCY_RECHARGE_SUCCESS, 43);
  for (const button of [silver, golden, golden]) {
    tap(button);
    clock.play(0.3);
  }
  expect(pay).toHaveBeenCalledTimes(1);
  // Now 0.9 + 0.2 = 1.1 seconds have passed since the purchase, and golden can order.
  clock.play(0.2);
  tap(golden);
  expect(pay.mock.calls.map(([goods]) => goods)).toEqual([7060, 7061]);
});

test('a second tap while the payment page is opening orders nothing, and a later one orders again', () => {
  const pay = vi.spyOn(SDKManager, 'pay').mockReturnValue();
  showWin1('Win1SuperVip');
  clock.play(1);
  const [silver] = getWin1()?.getComponentsInChildren(BuyButton) ?? [];
  // The steps add up: taps come at 0, 1.5 and 3.1 seconds. The second is past the shared pause but
  // within the 3 seconds for the same goods.
  const placed = [0, 1.5, 1.6].map((seconds) => {
    clock.play(seconds);
    silver?.onTap({} as never);
    return pay.mock.calls.length;
  });
  expect(placed).toEqual([1, 1, 2]);
});

test('a price is shown in vouchers as soon as the player has enough, and in money when they are spent', () => {
  showWin1('Win1SuperVip');
  const [silver] = getWin1()?.getComponentsInChildren(BuyButton) ?? [];
  const shown = [];
  for (const vouchers of [0, 5000, 0]) {
    PlayerRecord.setSMoney(vouchers);
    LNotificationCenter.postNotification(NotifyKey.ON_UPDATE_USER_INFO);
    clock.play(0.1);
    shown.push(...textsOf(silver?.price.node ?? null));
  }
  expect(shown).toEqual(['￥ 6', '60', '￥ 6']);
});
