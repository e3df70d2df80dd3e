/*
 * Plays the lucky money windows against a server with fixed answers, and compares the player's
 * score, the draws that were sent and the windows that are open. Each test gets a new clock, scene
 * and server and a score of 0, while the tables and windows are loaded once. A planned window
 * waits in the queue of `StepPaymentData` and adds "next" to `popups` when its turn comes, which
 * shows whether it opened too early.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { Mgr } from '#common/Mgr';
import { playOn } from '#common/testing/content';
import { enterScene, loadWindows, tapText, textsOf } from '#common/testing/scene';
import { playServer } from '#common/testing/server';
import { PlayerRecord } from '#data/PlayerRecord';
import { StepPaymentData } from '#data/StepPaymentData';
import { loadTables } from '#data/testing/content';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { ManualClock } from '#engine/time/ManualClock';
import { SocketMananger } from '#network/socket/SocketMananger';
import Win1LuckyMoneyDice from '../../../resources/Win1/Win1LuckyMoneyDice';
import Win1LuckyMoneyMain from '../../../resources/Win1/Win1LuckyMoneyMain';
import Win1LuckyMoneyTurn from '../../../resources/Win1/Win1LuckyMoneyTurn';
import Win2LuckyMoneyChargeTip from '../../../resources/Win2/Win2LuckyMoneyChargeTip';

let clock: ManualClock;
let server: ReturnType<typeof playServer>;
const popups: string[] = [];

beforeAll(async () => {
  await loadTables();
  await loadWindows({
    'Win1/Win1LuckyMoneyMain': Win1LuckyMoneyMain,
    'Win1/Win1LuckyMoneyDice': Win1LuckyMoneyDice,
    'Win1/Win1LuckyMoneyTurn': Win1LuckyMoneyTurn,
    'Win2/Win2LuckyMoneyChargeTip': Win2LuckyMoneyChargeTip,
  });
});
beforeEach(() => {
  clock = ManualClock.install();
  PlayerRecord.setScore(0);
  enterScene();
  popups.length = 0;
  StepPaymentData.clearTopupQuene();
  StepPaymentData.pushTopupQuene({ TriggerValue: () => popups.push('next'), writeDB: false });
  // Multiples by type of draw. The score is the multiple times 100,000, so type 3 brings 60 ×
  // 100,000 = 6,000,000.
  const multiples: Partial<Record<number, number>> = { 1: 1, 2: 10, 3: 60, 4: 4, 5: 600 };
  server = playServer({
    GoodLuckGoldInfoReq: () => ({ LeftTimes: 3, AwardTimes: 5, AwardDays: 4 }),
    GoodLuckGoldAwardReq: ({ Type = 0 }) => ({ Type, Multiple: multiples[Type], Score: (multiples[Type] ?? 0) * 100_000 }),
  });
});
afterEach(() => {
  // Plays five more seconds while the scene still exists, before it is destroyed.
  clock.play(5);
  stage.scene?.destroy();
});

/** Plays for some seconds, and lets answers arrive. */
const play = (seconds: number) => playOn(clock, seconds);
async function tap(text: string): Promise<void> {
  tapText(text, clock);
  await play(0.4);
}
/**
 * The types of the draws that were sent: a body with `Type` 2 adds 2 to the list, and other
 * messages add nothing.
 */
const draws = () => server.take().flatMap(([name, body]) => (name === 'GoodLuckGoldAwardReq' ? Object.values(body) : []));

/**
 * Needs an open window: with null there is no button, and the call of `setSize` throws, which
 * fails the test.
 */
async function leave(window: Node | null): Promise<void> {
  const cross = window?.getChildByName('closeBtn') as Node;
  // Without its picture the button has no size.
  cross.setSize(40, 40);
  new Finger(clock).tap(cross);
  await play(1);
}
/** Claims the prize twice: in the window that shows how it is calculated, and in the one that shows the award. */
async function takePrize(): Promise<void> {
  for (let i = 0; i < 2; i++) {
    await tap('tip_310');
    await play(1);
  }
}

test.each([
  ['lucky_throw', '', 'lucky_royal_dice', [2, 3], [1_000_000, 6_000_000]],
  ['lucky_spin', 'lucky_spin', 'lucky_royal_wheel', [4, 5], [400_000, 60_000_000]],
] as const)(
  '%s: the free draw and the paid one are each paid once, and the next planned window opens only after both',
  async (way, begin, royal, types, sums) => {
    Mgr.showWin1('Win1LuckyMoneyMain');
    await play(0.8);
    await tap(way);
    await play(2.5);
    // The wheel turns only when its own button is tapped, whereas the dice window asks for its
    // throw as soon as it has entered.
    if (begin) await tap(begin);
    await play(12);
    // The score has to include the prize before the player has tapped anything to take it.
    expect([draws(), PlayerRecord.Score()]).toEqual([[types[0]], sums[0]]);
    await takePrize();
    await play(3);
    // The royal title proves that the offer has come, and the empty list that no planned window
    // slipped in between the two draws.
    expect([textsOf(stage.scene).includes(royal), popups]).toEqual([true, []]);
    // In the game, the handler of payments sends this.
    SocketMananger.send('GoodLuckGoldAwardReq', { Type: types[1] });
    await play(12);
    // Both prizes together, for the dice 1,000,000 + 6,000,000. A draw that was paid twice would
    // exceed this.
    expect(PlayerRecord.Score()).toBe(sums[0] + sums[1]);
    await takePrize();
    expect([Mgr.getWin1(), popups]).toEqual([null, ['next']]);
  },
);

test('the daily sum is paid once', async () => {
  Mgr.showWin1('Win1LuckyMoneyMain');
  await play(0.8);
  await tap('art_13');
  expect([draws(), PlayerRecord.Score()]).toEqual([[1], 100_000]);
});

test('the window can be closed if the server doesn’t answer a throw; a player who closes the offer of the paid one is asked once more', async () => {
  const { GoodLuckGoldAwardReq } = server.answers;
  const cross = () => Mgr.getWin1()?.getChildByName('closeBtn')?.active;
  // Without an answer the throw can't go on. The cross is still hidden after three seconds and
  // must be there after eleven.
  server.answers.GoodLuckGoldAwardReq = undefined;
  Mgr.showWin1('Win1LuckyMoneyDice');
  await play(3);
  expect(cross()).toBe(false);
  await play(8);
  expect(cross()).toBe(true);
  server.answers.GoodLuckGoldAwardReq = GoodLuckGoldAwardReq;
  Mgr.showWin1('Win1LuckyMoneyDice');
  await play(8);
  await takePrize();
  // Longer than the two seconds for which the offer can't be closed, so that the tap on the cross
  // counts and opens the second window.
  await play(6);
  await leave(Mgr.getWin1());
  expect(textsOf(Mgr.getWin2())).toContain('10,000,000');
  await leave(Mgr.getWin2());
  // Closing the second window closes the offer below it, too, and only then does the planned
  // window get its turn.
  expect([Mgr.getWin1(), Mgr.getWin2(), popups]).toEqual([null, null, ['next']]);
});
