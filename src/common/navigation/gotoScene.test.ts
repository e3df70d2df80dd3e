/*
 * Runs `gotoScene` with a scene whose arrival or failure each test triggers itself. The module of
 * windows is replaced, so the loading window is prepared at once and `window` is set when
 * `gotoScene` returns. `arrive` or `fail` settles the scene's promise, `arrival` lets the result
 * get through, and the clock decides whether the loading window has been up for its 100 ms.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Prefab } from '#engine/assets/Prefab';
import { Component } from '#engine/Component';
import { startScreen } from '#engine/host/startScreen';
import { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { arrival, useContent } from '../testing/content';
import { gotoScene } from './gotoScene';

/**
 * Its node never gets a parent, so `gotoScene` takes it as not shown and destroys it. That is why
 * `coverNext` isn't needed here.
 */
class Win1Loading extends Component {
  aim = '';
  timer = 0;
  leadTo(scene: string): void {
    this.aim = scene;
  }
  setLoadingPro(): void {}
  setInterval(timer: number): void {
    this.timer = timer;
  }
}

let window: Win1Loading;
vi.mock('./windows', () => ({
  showWin1: (_name: string, prepare: (node: Node, script: Win1Loading) => void) => {
    window = new Node().addComponent(Win1Loading);
    prepare(window.node, window);
  },
  closeWin1: () => window.node.destroy(),
}));

let clock: ManualClock;
let count = 0;
let name: string;
let arrive: (scene: Prefab) => void;
let fail: (error: Error) => void;
beforeEach(() => {
  clock = ManualClock.install();
  stage.show('old', new Node());
  // A scene that was loaded once is available at once, so each test uses a new name.
  name = `scene${++count}`;
  // Keeps both ends of the promise, so that a test can settle it after the change of scenes has
  // begun.
  const scene = new Promise<Prefab>((resolve, reject) => {
    arrive = resolve;
    fail = reject;
  });
  useContent({ prefabs: { [`scene/${name}`]: scene } });
});

const scene: Prefab = { instantiate: () => new Node() };

test('a scene that loads quickly waits until the loading window has been visible', async () => {
  const done = vi.fn();
  gotoScene(name, done);
  expect(window.aim).toBe(name);
  clock.pass(0.05);
  arrive(scene);
  await arrival();
  // 50 ms and 49 ms make 99, one short of the minimum of 100. The next millisecond brings the
  // scene.
  clock.pass(0.049);
  expect(stage.scene?.name).toBe('old');
  clock.pass(0.001);
  expect([stage.scene?.name, done.mock.calls.length]).toEqual([name, 1]);
});

// After 600 ms the remaining time is 100 - 600 = -500, so there is no wait. In the second row no
// time passes, and the destroyed window alone ends the wait.
test.each([
  ['that has loaded slowly', () => clock.pass(0.6)],
  ['whose loading window was closed', () => window.node.destroy()],
])('a scene %s is shown at once', async (_which, happen) => {
  gotoScene(name);
  happen();
  arrive(scene);
  await arrival();
  expect(stage.scene?.name).toBe(name);
});

// The check for a newer scene runs twice, when the scene has loaded and again when the wait is
// over. Each state reaches one of them.
test.each(['loading', 'waiting for the loading window'])(
  "a scene isn't shown if another one has appeared while it was %s",
  async (state) => {
    gotoScene(name);
    if (state !== 'loading') {
      arrive(scene);
      await arrival();
    }
    stage.show('ViewLogin', new Node());
    // Has no effect in the second state, because a promise settles only once.
    arrive(scene);
    await arrival();
    clock.pass(2);
    expect(stage.scene?.name).toBe('ViewLogin');
  },
);

test('if a scene is missing, the old one stays; of two changes, only the later one happens', async () => {
  const errors: unknown[] = [];
  const reporter = reportErrorsTo((error) => errors.push(error));
  const gone = new Error('gone');
  const missing = vi.fn();
  gotoScene(name, undefined, missing);
  fail(gone);
  await arrival();
  expect([stage.scene?.name, window.isValid, errors.filter((error) => error === gone)]).toEqual(['old', false, [gone]]);
  expect(missing).toHaveBeenCalledOnce();
  reportErrorsTo(reporter);

  // The executor runs immediately, so `arrive` now belongs to the slow scene. It arrives after the
  // second change has become the latest one, and is ignored.
  useContent({ prefabs: { 'scene/slow': new Promise<Prefab>((resolve) => (arrive = resolve)), 'scene/new': scene } });
  gotoScene('slow');
  gotoScene('new');
  clock.pass(2);
  arrive(scene);
  await arrival();
  clock.pass(4);
  expect(stage.scene?.name).toBe('new');
});

test('the lobby appears directly after the start screen, a room only after the loading window', async () => {
  startScreen.isUp = true;
  useContent({ prefabs: { 'scene/ViewMain': scene, 'scene/ViewFishing': scene } });
  const bringPictures = vi.fn();
  // Would bring the pictures if the loading window still existed when the start screen leaves. The
  // window therefore has to be destroyed first.
  startScreen.postpone(async () => window.isValid && bringPictures());
  gotoScene('ViewMain');
  expect(startScreen.isUp).toBe(true);
  await arrival();
  expect([stage.scene?.name, startScreen.isUp]).toEqual(['ViewMain', false]);
  expect(bringPictures).not.toHaveBeenCalled();

  startScreen.isUp = true;
  gotoScene('ViewFishing');
  expect(startScreen.isUp).toBe(false);
  await arrival();
  // The clock hasn't moved since the change began, so the full 100 ms are still left and the lobby
  // stays.
  expect(stage.scene?.name).toBe('ViewMain');
});
