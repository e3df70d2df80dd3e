/*
 * Opens the windows that celebrate an amount, each with its real prefab, and plays a manual clock
 * to check when the amount is readable, when the window goes away and what it tells others by
 * then. Callbacks are counted in `done`, and notifications are collected in `posted`, which starts
 * empty for each test.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows, textsOf } from '#common/testing/scene';
import type { Component } from '#engine/Component';
import { Button } from '#engine/controls/Button';
import type { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import FadaCai from '../../../../resources/Win3/Win3AlertFadaCai';
import HaidaoCatch from '../../../../resources/Win3/Win3AlertHaidaoCatch';
import mineAward from '../../../../resources/Win3/Win3AlertmineAward';
import Reward from '../../../../resources/Win3/Win3AlertReward';
import WellBeing from '../../../../resources/Win3/Win3AlertWellBeing';
import type { AmountWindow } from './AmountWindow';

/**
 * `init` is added here because the base class doesn't declare it, and its arguments after the
 * amount differ between the windows.
 */
type Window = AmountWindow & { init(amount: number, ...rest: unknown[]): void };

vi.spyOn(console, 'debug').mockImplementation(() => {});
let clock: ManualClock;
let posted: string[];
const notifications = [NotifyKey.ON_AUTO_SHOOT_RESUME, NotifyKey.ON_RESUME_AUTO_UNLOCK_CANNON];

beforeAll(() => {
  const prefabs = { FadaCai, HaidaoCatch, Reward, WellBeing, mineAward };
  return loadWindows(Object.fromEntries(Object.entries(prefabs).map(([name, prefab]) => [`Win3/Win3Alert${name}`, prefab])));
});
beforeEach(() => {
  clock = ManualClock.install();
  enterScene('ViewFishing');
  posted = [];
  // The clock also serves as the observer's identity, so `afterEach` must pass the same object to
  // remove it.
  for (const name of notifications) LNotificationCenter.addObserver(clock, name, () => posted.push(name));
});
afterEach(() => {
  for (const name of notifications) LNotificationCenter.removeObserver(clock, name);
  stage.scene?.destroy();
});

function open(name: string, ...given: unknown[]): void {
  Mgr.showWin3(`Win3Alert${name}`, (node: Node) => {
    (node.getComponent(`Win3Alert${name}`) as Component as Window).init(12345, ...given);
  });
}

const { ON_AUTO_SHOOT_RESUME: shoots, ON_RESUME_AUTO_UNLOCK_CANNON: unlocks } = NotifyKey;

// `rolled` and `closes` are seconds since opening, and `told` lists the notifications expected by
// the end.
test.each<[name: string, given: (done: () => void) => unknown[], rolled: number, closes: number, told: string[]]>([
  ['FadaCai', (done) => [2, done], 1.7, 4.1, []],
  ['HaidaoCatch', (done) => [done], 10.3, 12.7, [shoots]],
  ['Reward', () => [], 1.7, 3.5, []],
  ['mineAward', () => [], 1.2, 4, [unlocks]],
  // The window's shows are missing in this test. It must close all the same.
  ['WellBeing', () => [], 1.7, 8, [shoots]],
])('%s shows the whole amount and then closes', (name, given, rolled, closes, told) => {
  let done = 0;
  const calls = given(() => done++);
  open(name, ...calls);
  clock.play(rolled);
  expect(textsOf(Mgr.getWin3())).toContain('12,345');
  // Stops 0.2 seconds before the expected end, and the next step goes 0.3 past it. For `FadaCai`
  // that means still open at 3.9 seconds and gone at 4.4.
  clock.play(closes - rolled - 0.2);
  expect([Mgr.getWin3() === null, done, posted]).toEqual([false, 0, []]);
  clock.play(0.5);
  // Rows that pass no callback expect a count of 0.
  expect([Mgr.getWin3(), done, posted]).toEqual([null, calls.length > 0 ? 1 : 0, told]);
});

test.each([
  ['FadaCai', (done: () => void) => [null, done]],
  ['HaidaoCatch', (done: () => void) => [done]],
  ['WellBeing', (done: () => void) => [done]],
])('%s calls back once when it has closed, even if another window has closed it', (name, given) => {
  let done = 0;
  open(name, ...given(() => done++));
  clock.play(0.5);
  Mgr.showWin1('plain' as string);
  expect(done).toBe(0);
  // By the table above, `HaidaoCatch` would stay open for about 12.7 seconds, so its call within
  // 10.5 must come from the early closing. The others would have ended by themselves by now, so a
  // second call would show up too.
  clock.play(10);
  expect(done).toBe(1);
});

test('the reward can be closed once its number has been seen', () => {
  open('Reward');
  const button = Mgr.getWin3()?.getComponentInChildren(Button);
  clock.play(1);
  expect(button?.interactable).toBe(false);
  // Adds up to 1.7 seconds, the time at which the table expects the whole amount of `Reward`.
  clock.play(0.7);
  expect(button?.interactable).toBe(true);
});
