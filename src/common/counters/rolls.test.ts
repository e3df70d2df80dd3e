/*
 * Runs the functions of `rolls` and the component `NumericScrolling` on a manual clock and
 * compares the texts that their label shows. Each test starts a roll on the shared node, then
 * `watch` plays the clock and gathers the texts. `ended` records the nodes that the rolls report
 * when they finish.
 */
import { beforeEach, expect, test } from 'vitest';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Label } from '#engine/text/Label';
import { ManualClock } from '#engine/time/ManualClock';
import { E_NumericScrollingType, NumericScrolling } from './NumericScrolling';
import * as rolls from './rolls';

let clock: ManualClock;
let node: Node;
let label: Label;
let ended: Node[];
/**
 * Looks up `ended` at the time of the call, so it fills the new array that `beforeEach` sets for
 * each test.
 */
const end = (by: Node) => ended.push(by);

beforeEach(() => {
  clock = ManualClock.install();
  node = new Node();
  label = node.addComponent(Label);
  const canvas = new Node();
  canvas.addChild(node);
  stage.show('test', canvas);
  ended = [];
});

/** The different texts that the label shows one after another, and the seconds until it stops. */
function watch(): [texts: string[], seconds: number] {
  const texts: string[] = [];
  let last = 0;
  // Looks 200 times at intervals of 0.05 seconds, 10 seconds in all. If the last new text comes at
  // look 5, the result is 0.25 seconds.
  for (let i = 1; i <= 200; i++) {
    clock.play(0.05, 20);
    if (label.string === texts.at(-1) || !label.string) continue;
    texts.push(label.string);
    last = i;
  }
  return [texts, Math.round(last * 5) / 100];
}

// The requested seconds aren't always the time taken: 0 to 5 is requested in 1 second, but its
// five texts are through after 0.25.
test.each([
  [0, 5, 1, ['1', '2', '3', '4', '5'], 0.25],
  [7, 7, 1, ['7'], 0.05],
  [3, 0, 1, ['2', '1', '0'], 0.15],
  // 2500 a step, less 1 so that the last digits change, too
  [0, 6000, 0.024, ['2,499', '4,998', '6,000'], 0.15],
  [0, 1234567, 0, ['1,234,567'], 0.05],
])('a number rolls from %i to %i', (from, to, seconds, texts, took) => {
  rolls.startUpdateText(node, label, from, to, seconds, end);
  expect(watch()).toEqual([texts, took]);
  expect(ended).toEqual([node]);
});

test('a number with a prefix rolls from its first value on', () => {
  rolls.startUpdateTextWithExt(node, label, 0, 5, 0.9, 'x');
  expect(watch()).toEqual([['x0', 'x1', 'x2', 'x3', 'x4', 'x5'], 0.3]);
});

test('a number takes exactly the requested time, and shows only whole numbers', () => {
  rolls.startUpdateTextFloot(node, label, 1000, 1015, 1, end, false);
  const [texts, took] = watch();
  // These texts fit steps of 1.5 that are rounded down: 1001.5, 1003, 1004.5, 1006.
  expect([texts.slice(0, 4), texts.at(-1), took]).toEqual([['1001', '1003', '1004', '1006'], '1015', 1]);
  expect(ended).toHaveLength(1);
});

test("a pool's number stops the node's other actions, and always has the same number of digits", () => {
  rolls.startUpdateText(node, label, 0, 100, 0.1, end);
  rolls.startUpdateJiangChi(node, label, 8, 11, 1, 4, end);
  expect(watch()).toEqual([['0009', '0010', '0011'], 0.15]);
  // Both rolls were given `end`, so a single entry shows that the stopped one didn't report.
  expect(ended).toHaveLength(1);
});

test("if the node's actions are stopped, the end isn't reported", () => {
  rolls.startUpdateText(node, label, 0, 100, 1, end);
  clock.play(0.2);
  node.stopAllActions();
  const shown = label.string;
  clock.play(10);
  expect([label.string, ended]).toEqual([shown, []]);
});

test.each([
  [E_NumericScrollingType.section, 10000, ['9 000', '10 000'], 0.1],
  [E_NumericScrollingType.Incremental, 5, ['1 005', '2 005', '3 005'], undefined],
])('a number grows as its type %i says', (scrollingType, value, texts, took) => {
  const growing = Object.assign(node.addComponent(NumericScrolling), { scrollingType, scrollingSpeed: 0.05, separator: ' ' });
  growing.setData(value);
  // `setData` only schedules the steps. The start value of 8000 is therefore never shown, and the
  // first text is 9 000.
  expect(label.string).toBe('');
  const [shown, seconds] = watch();
  expect(shown.slice(0, 3)).toEqual(texts);
  if (took) expect(seconds).toBe(took);
  else expect(shown).toHaveLength(200);
});

test("a pool's number doesn't drop when a new value arrives while it grows", () => {
  // From 8000, steps of 500 need four rounds of 0.02 seconds to reach 10000, so the number is
  // still on its way after 0.07.
  const pool = Object.assign(node.addComponent(NumericScrolling), { scrollingType: E_NumericScrollingType.section, addValue: 500 });
  pool.setData(10_000);
  clock.play(0.07);
  const before = pool.value;
  pool.setData(10_100);
  // Starting afresh would put the number at 8080, which is 0.8 of 10100.
  expect([before > 8000, pool.value]).toEqual([true, before]);
});
