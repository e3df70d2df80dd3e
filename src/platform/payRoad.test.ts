/*
 * Runs purchases through `payRoad` and checks what reaches the outside. Mocks for the socket, the
 * HTTP requests, the messages and the channel's adapter write a line to the shared list `done`,
 * which the tests compare with the expected steps. Prices and switches come from small tables
 * here, and `reply` is the server's answer to an order. Answers are handled in a timer, so a test
 * has to wait for `nextTimer` before it looks at their effects.
 */
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { Alert } from '#common/windows/Alert';
import { FuncCfg } from '#data/FuncCfg';
import { PlayerRecord } from '#data/PlayerRecord';
import { UserConfigData } from '#data/UserConfigData';
import { NoHost, useHost } from '#engine/host/Host';
import { MemoryStorage, useStorage } from '#engine/host/storage';
import { GameState, gamestate } from '#GameUtils/gamestate';
import { HttpManager } from '#network/http/HttpManager';
import { SocketMananger } from '#network/socket/SocketMananger';
import { current } from './current';
import { payRoad } from './payRoad';
import { SDKBase } from './SDKBase';

const done: string[] = [];
// Vitest moves this call above the imports. That works because `done` is read when a message is
// shown, not when the mock is created.
vi.mock('#common/navigation/overlays', () => ({ alertTxt: (text: string) => done.push(`says ${text}`), clearWaiting() {}, waiting() {} }));
vi.spyOn(SocketMananger, 'send').mockImplementation((name, body) => void done.push(`${name} ${JSON.stringify(body)}`));
let reply = '{}';
// Answers at once, before `getMessage` returns, so any delay a test sees comes from `placeOrder`.
// The host is cut off, because the expected lines start with the path.
vi.spyOn(HttpManager, 'getMessage').mockImplementation(async (url, answer) => {
  done.push(url.replace(/^http:\/\/[^/]+/, ''));
  answer(reply, 200);
});
/**
 * Goods that aren't listed here have no row, as 5 in the table below. A price of 0 marks goods
 * that are delivered without an order.
 */
const prices: Record<number, number> = { 999: 0, 8508: 0, 1000: 60, 7034: 300, 7035: 680, 10302: 680 };
vi.spyOn(FuncCfg, 'getQuickRecharge').mockImplementation((ID) => (ID in prices ? ({ ID, Pay: prices[ID], Open: 1 } as never) : null));
vi.spyOn(FuncCfg, 'getPaymentCfgById').mockReturnValue(undefined as never);
const switches: Record<string, number> = {};
/**
 * Bound before the spy is installed. Otherwise, names that aren't in `switches` would lead the
 * mock back to itself without end.
 */
const findCfg = UserConfigData.findCfg.bind(UserConfigData);
vi.spyOn(UserConfigData, 'findCfg').mockImplementation(
  ((name: string, fallback: never) => switches[name] ?? findCfg(name as never, fallback)) as never,
);

beforeEach(() => {
  done.length = 0;
  reply = '{}';
  for (const name of Object.keys(switches)) delete switches[name];
  Object.assign(AppConfig.release, { APP_CHANEL: 10064, CHARGE_TEST: 0 });
  gamestate.changeState(GameState.notInFishing);
  PlayerRecord.replace({ UserID: 7, PropInfo: [], CrabProp: [] });
  current.sdk = Object.assign(new SDKBase(), {
    pay: (goods: number) => done.push(`own ${goods}`),
    showAuth: () => done.push('asks for the name'),
  });
});

/** Answers to orders are handled in a timer. */
const nextTimer = () => new Promise((goOn) => setTimeout(goOn));
// Lets pending answers run out after each test, so that none of them writes to the `done` of the
// next one.
afterEach(nextTimer);

const common = (goods: number) => `/index.php/home/pay818/order?userid=7&stroeid=${goods}&channel=10064`;

// Goods 10302 with `is7Day: true` become 7034, with false 7035, and with null they keep their id,
// because `pay` converts it for booleans alone. Goods 10211 have no row but are ordered while
// sales are closed, since `pay` looks at its unlisted goods before the switch. Channel 800003
// places its own orders, but a test payment is chosen before the channel is considered.
test.each<[string, Parameters<typeof payRoad.pay>, () => void, string[]]>([
  ['that are bought for a week', [10302, { is7Day: true }], () => {}, [common(7034)]],
  ['that are bought for ever', [10302, { is7Day: false }], () => {}, [common(7035)]],
  ['without such a choice', [10302, { is7Day: null }], () => {}, [common(10302)]],
  ['that are free, in the lobby', [999], () => {}, ['ChargeInLobbery {"GoodsID":999}']],
  ['that are free, in a room', [999], atTable, ['ChargeInGame {"GoodsID":999}']],
  ['with several purposes', [8508, { type: 3 }], atTable, ['ChargeInGame {"GoodsID":8508,"Params":[3]}']],
  ['that don’t exist', [5], () => {}, []],
  ['while sales are closed', [1000], () => Object.assign(switches, { QuickRechargeSwitch: 0 }), []],
  ['without a price, even while sales are closed', [10211], () => Object.assign(switches, { QuickRechargeSwitch: 0 }), [common(10211)]],
  ['that need the player’s real name', [1000], () => Object.assign(switches, { realNamePay: 1 }), ['asks for the name']],
  ['on a channel that places its orders itself', [1000], () => on(800003), ['own 1000']],
  ['on the game’s own channel', [1000], () => on(800004), ['/index.php/home/pay800004/order?userid=7&stroeid=1000&channel=800004']],
  ['in a test payment', [1000], () => on(800003, 1), ['/home/alipay/pay?userid=7&channel=0&stroeid=1000']],
])('are ordered correctly: goods %s', (_what, order, prepare, expected) => {
  prepare();
  payRoad.pay(...order);
  expect(done).toEqual(expected);
});

function atTable(): void {
  gamestate.changeState(GameState.fishing);
}

const on = (APP_CHANEL: number, CHARGE_TEST = 0) => void Object.assign(AppConfig.release, { APP_CHANEL, CHARGE_TEST });

test('if the browser blocks a payment page, it opens at the next tap', async () => {
  // The first attempt is blocked and later ones succeed, as in a browser that wants a new tap.
  const open = vi.fn().mockReturnValueOnce(false).mockReturnValue(true);
  useHost(Object.assign(new NoHost(), { open }));
  const asks = vi.spyOn(Alert, 'alertTxt').mockImplementation(() => {});
  reply = '{"data":"https://pay.example/1"}';
  payRoad.pay(1000);
  // Safari would block a page that is opened before the next timer.
  expect(open).not.toHaveBeenCalled();
  await nextTimer();
  expect([open.mock.calls.length, asks.mock.calls[0]?.[0]]).toEqual([1, 'page_held_back']);
  // Calls the function that the alert was given for the next tap, which opens the same address
  // again.
  asks.mock.calls[0]?.[1]?.();
  expect(open.mock.calls.flat()).toEqual(['https://pay.example/1', 'https://pay.example/1']);
});

test('guests whose account will be lost are warned before their first payment, and can buy anyway or bind a phone', () => {
  useStorage(new MemoryStorage(false));
  onTestFinished(() => useStorage());
  const asks = vi.spyOn(Alert, 'Win3Alert').mockImplementation(() => {});
  // Free goods go straight to the server without passing `paySpotItem`, where guests are warned.
  payRoad.pay(999);
  expect(asks).not.toHaveBeenCalled();
  payRoad.pay(1000);
  // Seeing the warning isn't enough to silence it. The guest is remembered once they choose to
  // buy, so this second attempt asks again.
  payRoad.pay(1000);
  expect([asks.mock.calls.length, asks.mock.calls[0]?.[0].txt, done]).toEqual([2, 'guest_forgotten', ['ChargeInLobbery {"GoodsID":999}']]);
  // Chooses to buy anyway. This orders the goods and remembers player 7, so the next purchase is
  // ordered without a question.
  asks.mock.calls[1]?.[0].desc2Func?.();
  payRoad.pay(1000);
  expect([asks.mock.calls.length, done.slice(1)]).toEqual([2, [common(1000), common(1000)]]);
  // Player 9 was never warned, but has a phone number and so isn't asked. The four entries are the
  // free goods, two orders of player 7 and this one.
  PlayerRecord.replace({ UserID: 9, Phone: '13800000001', PropInfo: [], CrabProp: [] });
  payRoad.pay(1000);
  expect([asks.mock.calls.length, done.length]).toEqual([2, 4]);
});

test('two taps with a slow connection place two orders, and the channel gets both answers', async () => {
  // Keeps the callbacks instead of answering, so that both orders are open at the same time.
  const answers: ((text: string, status: number) => void)[] = [];
  const placeSlowly: typeof HttpManager.getMessage = async (_url, answer) => void answers.push(answer);
  vi.mocked(HttpManager.getMessage).mockImplementationOnce(placeSlowly).mockImplementationOnce(placeSlowly);
  const heard = vi.spyOn(current.sdk as SDKBase, 'onAlipayBack').mockImplementation(() => {});
  payRoad.pay(1000);
  payRoad.pay(1000);
  answers.forEach((answer, i) => void answer(`${i}`, 200));
  await nextTimer();
  expect(heard.mock.calls.flat()).toEqual(['0', '1']);
});

test('the answer to an order is ignored if another player has logged in meanwhile', async () => {
  const open = vi.fn();
  useHost(Object.assign(new NoHost(), { open }));
  vi.mocked(HttpManager.getMessage).mockImplementationOnce(async (_url, answer) => {
    // The order was placed by player 7. When the timer runs, the player is 8, so the answer is
    // dropped before it reaches the channel.
    PlayerRecord.replace({ UserID: 8, PropInfo: [], CrabProp: [] });
    answer('{"data":"https://pay.example/1"}', 200);
  });
  payRoad.pay(1000);
  await nextTimer();
  expect(open).not.toHaveBeenCalled();
});

// A refusal is shown if its code has a text: -1 has one, -5 has none. Status 1 and an answer that
// isn't JSON show nothing.
test.each([
  ['{"status":0,"msg":-1}', ['says 充值失败，已达到每日充值限额！每日00:00刷新额度。']],
  ['{"status":0,"msg":-5}', []],
  ['{"status":1}', []],
  ['<html>', []],
])('reacts correctly if a test payment is answered with %s', async (answer, expected) => {
  on(1, 1);
  reply = answer;
  payRoad.pay(1000);
  await nextTimer();
  // The first entry is the address of the order itself.
  expect(done.slice(1)).toEqual(expected);
});
