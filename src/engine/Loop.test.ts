/*
 * Checks the order and fault handling of `loop.step` by letting components, timers, actions and a
 * draw listener write their names to one shared log. Each test puts components into a fresh scene,
 * advances the loop by the manual clock or by a direct step, and then compares the log.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { call, delay, repeatForever, sequence } from './actions';
import { Component } from './Component';
import { loop } from './Loop';
import { Node } from './Node';
import { reportErrorsTo } from './report';
import { stage } from './Stage';
import { ManualClock } from './time/ManualClock';

let clock: ManualClock;
let log: string[] = [];
let draw = () => {};
// Registered once for all tests, since `afterStep` only ever adds listeners. The arrow looks up
// `draw` at each call, so a test can replace it.
loop.afterStep(() => draw(), true);

const note = (what: string) => () => void log.push(what);
const noted = () => [...new Set(log.splice(0))].sort();

/** Records everything that the loop calls. */
class Witness extends Component {
  override start = note('start');
  override update = note('update');
  override lateUpdate = note('lateUpdate');
}

function add(type: new () => Component): Component {
  const node = new Node();
  stage.scene?.addChild(node);
  return node.addComponent(type);
}

beforeEach(() => {
  clock = ManualClock.install();
  stage.show('test', new Node());
  log = [];
  draw = note('draw');
});
afterEach(() => {
  stage.scene?.destroy();
  loop.paused = false;
});

test('while the game is paused, updates, timers and actions stop, but drawing and wall-clock timers go on', () => {
  const witness = add(Witness);
  witness.schedule(note('timer'), 0.1);
  witness.node.runAction(repeatForever(sequence(delay(0.1), call(note('action')))));
  const plain = clock.every(100, note('plain'));
  clock.play(0.5);
  expect(noted()).toEqual(['action', 'draw', 'lateUpdate', 'plain', 'start', 'timer', 'update']);
  loop.paused = true;
  clock.play(0.5);
  expect(noted()).toEqual(['draw', 'plain']);
  clock.cancel(plain);
});

test('a component that appears during a step is started before it is drawn', () => {
  // A timer fires after the updates of its step, so the new witness misses `update`. The second
  // round of starts and the late updates still reach it.
  add(Component as new () => Component).scheduleOnce(() => add(Witness));
  loop.step(0.1);
  expect(log).toEqual(['start', 'lateUpdate', 'draw']);
});

test('an error that happens in every frame is reported only once, and everything else still runs', () => {
  class Broken extends Component {
    override update(): void {
      throw new Error('update');
    }
    override lateUpdate(): void {
      throw new Error('lateUpdate');
    }
  }
  const errors: string[] = [];
  const before = reportErrorsTo((error) => errors.push((error as Error).message));
  add(Broken);
  add(Broken);
  add(Witness);
  draw = () => {
    throw new Error('draw');
  };
  clock.play(1);
  reportErrorsTo(before);
  // Errors are reported once per component or listener, not per method: each `Broken` counts once
  // for `update`, and its later `lateUpdate` error stays silent.
  expect(errors).toEqual(['update', 'update', 'draw']);
  expect(noted()).toEqual(['lateUpdate', 'start', 'update']);
});
