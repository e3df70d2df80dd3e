/*
 * Checks how actions are combined: in sequence, in parallel, repeated, reversed and at another
 * speed. Most tests start an action on one node, advance `loop` by chosen steps and compare either
 * the node's `x` or the order in which callbacks wrote to `log`. The node and the log are made
 * anew before each test. Several cases deliberately use steps that are longer than an action or
 * end right on its boundary.
 */
import { beforeEach, expect, test } from 'vitest';
import { loop } from '../Loop';
import { Node } from '../Node';
import { stage } from '../Stage';
import type { Action } from './Action';
import { fadeTo, hide, scaleTo } from './changes';
import { backOut, easeIn, elasticOut } from './easings';
import { call, delay, parallel, removeSelf, repeat, repeatForever, reverse, sequence, speed } from './flow';
import { jumpBy, moveBy, moveTo } from './moves';

let node: Node;
let log: string[];

beforeEach(() => {
  node = new Node();
  stage.show('test', node);
  // Has to come after `stage.show`, which moves the node to the centre of the screen.
  node.x = 0;
  log = [];
});

/**
 * Looks up `log` when the callback runs, so it also writes to an array that was assigned after the
 * action was made.
 */
const say = (what: string) => call(() => void log.push(what));

/** The node's place after each step. */
function play(action: Action, ...steps: number[]): number[] {
  node.runAction(action);
  // Rounded to thousandths, since sums of steps are not exact and the places are compared with
  // `toEqual`.
  return steps.map((dt) => {
    loop.step(dt);
    return Math.round(node.x * 1000) / 1000;
  });
}

test('one long step can finish several actions, and the rest of its time goes to the next one', () => {
  const steps = sequence(say('a'), moveBy(0.1, 10, 0), say('b'), delay(0.1), moveTo(0, 50, 0), say('c'), moveBy(1, 100, 0), say('d'));
  // The first step uses 0.1 s for the move and 0.1 s for the delay, jumps to 50, and has 0.5 s
  // left for half of the last move: 50 + 50 = 100.
  expect(play(steps, 0.7, 0.4)).toEqual([100, 140]);
  expect(log).toEqual(['a', 'b', 'c']);
  loop.step(0.1);
  expect(log).toEqual(['a', 'b', 'c', 'd']);
});

// The sum of thirty steps may fall just short of 0.5. Without the tolerance of `instant`, 'half'
// and 'end' could come one step late.
test('sixty steps of a sixtieth of a second make exactly one second', () => {
  node.runAction(sequence(repeat(delay(0.1), 5), say('half'), scaleTo(0.5, 0.7), say('end')));
  for (let i = 0; i < 30; i++) loop.step(1 / 60);
  expect(log).toEqual(['half']);
  for (let i = 0; i < 30; i++) loop.step(1 / 60);
  expect([log, node.scale]).toEqual([['half', 'end'], 0.7]);
});

// `places` holds `x` after each of the `steps`. In the `repeat` case one round takes 2 s and adds
// 6, so at 5.5 s there are two rounds (12), a full first move (10) and half of the second (-2),
// which makes 20. In the overshooting sequence the eased time at 1 s is 1.0875 * 2 = 2.175, so the
// move is shown at 1.175 of its way.
test.each<[string, Action, steps: number[], places: number[]]>([
  [
    'a parallel lasts as long as its longest part',
    sequence(parallel(moveBy(1, 10, 0), moveBy(2, 100, 0)), moveBy(1, 5, 0)),
    [1, 1, 1],
    [60, 110, 115],
  ],
  ['repeat', repeat(sequence(moveBy(1, 10, 0), moveBy(1, -4, 0)), 3), [1, 2, 2.5, 9], [10, 16, 20, 18]],
  ['a repeat of zero times does nothing', sequence(repeat(moveBy(1, 10, 0), 0), moveBy(1, 5, 0)), [1], [5]],
  ['a duration that is NaN counts as 0', sequence(moveBy(Number.NaN, 10, 0), moveBy(1, 5, 0)), [1], [15]],
  ['repeatForever', repeatForever(moveBy(0.5, 10, 0)), [0.25, 2, 100], [5, 45, 2045]],
  ['speed', speed(sequence(moveBy(1, 10, 0), moveBy(1, 90, 0)), 4), [0.25, 0.125, 1], [10, 55, 100]],
  ['a sequence with an easing', sequence(moveBy(1, 100, 0), moveBy(1, 20, 0)).easing(easeIn(2)), [1, 0.5, 0.5], [50, 102.5, 120]],
  ['a step with an easing inside a sequence', sequence(moveBy(1, 100, 0).easing(easeIn(2)), moveBy(1, 20, 0)), [0.5, 1, 1], [25, 110, 120]],
  ['a sequence with an easing that overshoots', sequence(delay(1), moveBy(1, 100, 0)).easing(backOut), [1, 1], [117.5, 100]],
  ['reverse', reverse(sequence(moveBy(1, 100, 0), moveBy(1, 20, 0)).easing(easeIn(2))), [0.5, 0.5, 1], [-17.5, -70, -120]],
  [
    'reverse works for nested actions',
    reverse(repeat(parallel(jumpBy(1, 10, 0, 5), speed(moveBy(1, 4, 0), 2)), 2)),
    [0.5, 0.5, 1],
    [-9, -14, -28],
  ],
])('%s', (_, action, steps, places) => {
  expect(play(action, ...steps)).toEqual(places);
});

// `Repeat` returns after one round per step when its action has no duration; otherwise its loop
// would never end.
test('an endless repeat of an action without duration runs once per step', () => {
  node.runAction(repeatForever(say('x')));
  node.runAction(repeatForever(sequence(say('y'), delay(0))));
  for (let i = 0; i < 3; i++) loop.step(0.1);
  expect(log.join('')).toBe('xyxyxy');
});

// A sequence moves forward through its steps and never back to a finished one. The 70 steps add up
// to 2.1 s, enough to finish its 2 s.
test('callbacks run only once, even if an easing passes them several times', () => {
  play(sequence(delay(1), say('a'), say('b'), delay(1)).easing(elasticOut(0.1)), ...Array<number>(70).fill(0.03));
  expect(log).toEqual(['a', 'b']);
});

// The state of a run lives in what `begin` returns, not in the action. So `step` can start from 0
// the first time and from 50 the second: at 2.5 s it is halfway from 50 to 100.
test('an action can run again, on several nodes, and twice in one sequence', () => {
  const other = new Node();
  node.addChild(other);
  const step = moveTo(1, 100, 0);
  const way = sequence(step, moveBy(1, -50, 0), step);
  other.runAction(way);
  expect(play(way, 2.5)).toEqual([75]);
  other.stopAction(way);
  loop.step(1);
  expect([node.x, other.x]).toEqual([100, 75]);
  node.x = 0;
  expect(play(way, 1, 1, 1)).toEqual([100, 50, 100]);
});

test('actions wait until their node is in the scene, and pause while it is hidden or the game is paused', () => {
  const child = new Node();
  child.runAction(moveBy(1, 100, 0));
  loop.step(0.5);
  // Placed after `runAction` but before the first step that counts, so the move starts from 1000.
  // Two steps of 0.25 s take effect, 25 units each.
  child.x = 1000;
  node.addChild(child);
  loop.step(0.25);
  child.active = false;
  loop.step(0.25);
  child.active = true;
  loop.paused = true;
  loop.step(0.25);
  loop.paused = false;
  expect(child.x).toBe(1025);
  loop.step(0.25);
  expect(child.x).toBe(1050);
});

test.each<[string, (end: Action) => Action]>([
  ['a sequence', (end) => sequence(end, say('too late'))],
  ['a parallel', (end) => parallel(end, say('too late'))],
  ['a repeat', (end) => repeat(end, 3)],
  ['an endless repeat', (end) => repeatForever(end)],
])('if a callback ends the action, nothing else happens in %s', (_, make) => {
  // `destroy` comes last because a node that is no longer valid takes no new actions.
  for (const end of [() => node.stopAllActions(), () => node.destroy()]) {
    log = [];
    const last = call(() => {
      log.push('end');
      end();
    });
    node.runAction(make(last));
    loop.step(1);
    // A second step shows that the ended run doesn't come back later.
    loop.step(1);
    expect(log).toEqual(['end']);
  }
});

// The new run begins with the next step, not within the current one, so the places are 10 and 20
// and then half a move more.
test('a callback may start its own action again', () => {
  const again: Action = sequence(
    moveBy(1, 10, 0),
    call(() => void node.runAction(again)),
  );
  expect(play(again, 1, 1, 0.5)).toEqual([10, 20, 25]);
});

test('removeSelf destroys the node', () => {
  const child = new Node();
  node.addChild(child);
  child.runAction(sequence(hide(), removeSelf(), say('too late')));
  loop.step(0.1);
  expect([child.isValid, node.children.length, log]).toEqual([false, 0, []]);
});

test('a part of a parallel that has ended no longer changes its node', () => {
  node.runAction(parallel(delay(1), fadeTo(0.25, 100)));
  loop.step(0.5);
  // The fade ended at 0.25 s, but the parallel still calls it with that same time. `begin` skips a
  // repeated time, so this value stays.
  node.opacity = 200;
  loop.step(0.25);
  expect(node.opacity).toBe(200);
});
