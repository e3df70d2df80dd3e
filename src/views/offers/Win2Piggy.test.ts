/*
 * Plays the piggy bank window in a test scene, with a scripted server and a clock that moves only
 * when told. The server's answer reads the shared `gold` at each request, so a test must set it
 * before it opens the window. Payments are mocked, so the tests judge by the calls to
 * `SDKManager.pay` and by the texts on the window. After each test the changed setting, the scene
 * and the mocks are put back.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { Mgr } from '#common/Mgr';
import { arrival } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { loadTables } from '#data/testing/content';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { CommandManager } from '#network/message/CommandManager';
import { SDKManager } from '#platform/SDKManager';
import Win2Piggy from '../../../resources/Win1/Win2Piggy';

let clock: ManualClock;
let gold: number;
const [price, vouchers] = ['￥ 98', '980'];
/**
 * The goods expected at VipLevel 5, which `beforeEach` sets: the window picks the hammer by that
 * level.
 */
const fifthHammer = 8006;

beforeAll(async () => {
  await loadTables();
  await loadWindows({ 'Win1/Win2Piggy': Win2Piggy });
});
beforeEach(() => {
  clock = ManualClock.install();
  PlayerRecord.replace({ VipLevel: 5, SMoney: 0, PropInfo: [], CrabProp: [] });
  enterScene();
  playServer({ BankerInfoResp: () => ({ NowMaxBankerScore: gold, LimitMaxBankerScore: 1000 }) });
  vi.spyOn(SDKManager, 'pay').mockReturnValue();
});
afterEach(() => {
  // `AppConfig` is shared by the tests, so the setting that one of them turns on must not reach
  // the next.
  Object.assign(AppConfig, { isVouchersOnly: false });
  // Lets waits that are still running end before their scene is destroyed.
  clock.play(5);
  stage.scene?.destroy();
  vi.restoreAllMocks();
});

/** Plays for some seconds and lets pictures that are loaded meanwhile arrive. */
async function play(seconds: number): Promise<void> {
  // Time moves in quarter seconds, with a chance for pictures to arrive before each: `play(5)`
  // makes 20 rounds.
  for (let i = 0; i < seconds * 4; i++) {
    await arrival();
    clock.play(0.25);
  }
}

// The bank holds 1000 at most, so these amounts sit on both sides of the limits. 9 is refused and
// 10 is enough. With vouchers, 499 is below 1000 * 0.5 and brings the question, which nobody
// answers here, so nothing is paid. 500 breaks the pig at once. Without vouchers the question is
// skipped, so 10 goes straight to the payment.
test.each([
  ['next to nothing', 9, 0, true, 0],
  ['one part in a hundred', 10, 0, false, 1],
  ['less than half, and the player has vouchers', 499, 5000, true, 0],
  ['half, and the player has vouchers', 500, 5000, false, 1],
])('when the bank contains %s, the player is told or asked first, or the hammer is bought', async (_what, inside, SMoney, isTold, paid) => {
  gold = inside;
  PlayerRecord.setSMoney(SMoney);
  Mgr.showWin1('Win2Piggy');
  await play(1);
  tapText(SMoney > 0 ? vouchers : price, clock);
  // Long enough for the blows and the burst, 7 * 0.05 + 2 = 2.35 seconds, after which the payment
  // is called.
  await play(5);
  expect(Mgr.getWin4() !== null).toBe(isTold);
  expect(vi.mocked(SDKManager.pay).mock.calls.map(([goods]) => goods)).toEqual(Array(paid).fill(fifthHammer));
});

test.each(['OperateError', 'ClientSocketReconnected'] as const)(
  'the pig is whole again if its hammer was not sold: %s',
  async (failure) => {
    gold = 700;
    PlayerRecord.setSMoney(5000);
    Mgr.showWin1('Win2Piggy');
    await play(1);
    tapText(vouchers, clock);
    await play(5);
    // The price is hidden with the offer while the pig is broken, so its text tells whether the
    // pig is whole.
    expect(textsOf(Mgr.getWin1())).not.toContain(vouchers);
    LNotificationCenter.postNotification(CommandManager.findMsg(failure).key, {});
    await play(1);
    expect(textsOf(Mgr.getWin1())).toContain(vouchers);
  },
);

test('where only vouchers are accepted, the pig stays whole if the player has too few', async () => {
  // The player has no vouchers here, as `beforeEach` sets SMoney to 0. The 700 lies above both
  // limits, so only the lack of vouchers can stop the purchase.
  Object.assign(AppConfig, { isVouchersOnly: true });
  gold = 700;
  Mgr.showWin1('Win2Piggy');
  await play(1);
  tapText(vouchers, clock);
  await play(5);
  expect([textsOf(Mgr.getWin1()).includes(vouchers), vi.mocked(SDKManager.pay).mock.calls]).toEqual([true, []]);
});

test('if the hammer is paid with money, the gold is shown at once, and then the window closes', async () => {
  gold = 700;
  Mgr.showWin1('Win2Piggy');
  await play(1);
  // Posted directly, without a tap, as the payment itself is mocked.
  LNotificationCenter.postNotification(NotifyKey.ON_PIGGY_BUY_SUCCESS);
  await play(1);
  expect(textsOf(Mgr.getWin1())).not.toContain(price);
  // The gold is shown for 2 seconds. After 1 the window must still be there, and after 3 it must
  // be gone.
  await play(2);
  expect(Mgr.getWin1()).toBeNull();
});
