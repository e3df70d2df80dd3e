/*
 * Checks how the game goes on when a window or another file can't be loaded: the toast, the mask,
 * the next pop-up, the offer to reload, and the promises of the functions that open windows.
 * Before each test, a bare scene with `SceneBase` is shown, and the content gets two windows
 * without a prefab. Loads finish during `arrival`, and game time passes only in `clock.play`, so
 * the tests alternate between the two.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { StepPaymentData } from '#data/StepPaymentData';
import { assets } from '#engine/assets/Assets';
import { NoHost, useHost } from '#engine/host/Host';
import { Node } from '#engine/Node';
import { reportErrorsTo } from '#engine/report';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { Ui } from '#GameUtils/ports/Ui';
import { arrival, playOn, useContent } from '../testing/content';
import { loadWindows, tapText } from '../testing/scene';
import { SceneBase } from '../windows/SceneBase';
import { missFile } from './missing';
import { sceneName } from './sceneBase';
import { getWin1, getWin2, showWin, showWin1, showWin2 } from './windows';

vi.spyOn(console, 'debug').mockImplementation(() => {});
// Failed loads are the subject here, so their reports are swallowed.
reportErrorsTo(() => {});

let clock: ManualClock;
let canvas: Node;
const nextPopup = vi.fn();
const named = (name: string) => ({ instantiate: () => new Node(name) });

beforeEach(async () => {
  clock = ManualClock.install();
  // The casts let undefined stand in the place of a prefab, which the types would refuse.
  const lost = { 'Win1/Win1Nothing': undefined, 'Win2/Win2Nothing': undefined } as never;
  const there = { 'Toast/Toast': named('Toast'), 'Toast/LoadingTips': named('mask'), 'Win1/Win1Mail': named('Win1Mail') };
  useContent({ prefabs: { ...there, ...(lost as object) } });
  // The toast and the mask are loaded in advance, because `open` expects the mask right after the
  // call, before anything else can arrive.
  await Promise.all(['Toast/Toast', 'Toast/LoadingTips'].map((path) => assets.request('prefab', path)));
  canvas = new Node();
  canvas.addComponent(SceneBase);
  stage.show('ViewMain', canvas);
  nextPopup.mockReset();
  // Replaces the call that leads to the next pop-up, so that the tests can count how often it is
  // made.
  Object.assign(StepPaymentData, { onCompeleteTopup: nextPopup });
});

const toast = () => stage.scene?.getChildByName('Toast') ?? null;

/** Opens a window, and waits until it has opened or failed. */
async function open(show: typeof showWin1, name: string): Promise<void> {
  show(name);
  expect(canvas.getChildByName('mask')).not.toBeNull();
  await arrival();
  clock.play(0.1);
  expect(canvas.getChildByName('mask')).toBeNull();
}

test("if a window can't be loaded, the player is told, nothing stays masked, and the next pop-up opens", async () => {
  await open(showWin1, 'Win1Nothing');
  expect([toast() !== null, nextPopup.mock.calls.length]).toEqual([true, 1]);
});

/** Lets the server have a newer version of the page. Returns what reloads the page. */
function update() {
  // Puts the default host back, otherwise later tests would also find an outdated page.
  onTestFinished(() => useHost());
  Object.assign(Ui, { scene: sceneName });
  const restart = vi.fn();
  useHost(Object.assign(new NoHost(), { isOutdated: async () => true, restart }));
  return restart;
}

// `loadWindows` isn't called here, so `Win3Alert` has no prefab. The offer then ends as 'missing',
// and the page restarts without a question.
test('if the offer itself is missing, too, the new version is loaded at once', async () => {
  const restart = update();
  missFile();
  await playOn(clock, 0.3);
  expect(restart).toHaveBeenCalledOnce();
});

// The second case loses two files at once, yet there may be only one question. `isAsking` covers
// the time until the server answers, and `asked` the time after that.
test.each([
  ['window', () => void showWin1('Win1Nothing' as 'Win1Mail')],
  ['file', () => [missFile(), missFile()]],
])('if the server has a newer version of the page, a missing %s leads to an offer to reload', async (_, miss) => {
  const restart = update();
  // Unlike in the test above, the window with the offer can be loaded.
  await loadWindows();
  miss();
  // The failed load, the server's answer and the offer's window come one after the other, so a
  // single round of waiting isn't enough.
  for (let i = 0; i < 3; i++) {
    await arrival();
    clock.play(0.5);
  }
  // The toast about the missing window may have come first. The offer removes it when it opens.
  expect(toast()).toBeNull();
  tapText('game_1357', clock);
  expect(restart).toHaveBeenCalledOnce();
});

test("if a window can't be loaded, the open one stays, and the next pop-up waits until that has closed", async () => {
  showWin1('Win1Mail');
  await arrival();
  expect(toast()).toBeNull();
  await open(showWin2, 'Win2Nothing');
  expect([toast() !== null, canvas.children.map((child) => child.name), nextPopup.mock.calls.length]).toEqual([true, ['Win1Mail'], 0]);
  // Only when the open window is gone may the next pop-up come, and that takes a frame.
  canvas.getChildByName('Win1Mail')?.destroy();
  clock.play(0.1);
  expect(nextPopup).toHaveBeenCalledOnce();
});

test("a window opens on the layer of its prefab's folder, no matter what its name says", async () => {
  // The name begins with Win1 and `showWin1` is called, but the folder is Win2, so `getWin2` must
  // find the window.
  useContent({ prefabs: { 'Win2/Win1Question': named('') } });
  showWin1('Win1Question');
  await arrival();
  expect([getWin1(), getWin2()?.name]).toEqual([null, 'Win1Question']);
});

test('while a window outside of the layers loads, no further tap can open it once more', async () => {
  useContent({ prefabs: { 'Win1/Win1Rank': named('') } });
  void showWin('Win1/Win1Rank');
  expect(canvas.getChildByName('mask')).not.toBeNull();
  await arrival();
  clock.play(0.1);
  expect(canvas.children.map((child) => child.name)).toEqual(['Win1Rank']);
});

test.each([
  ['Win1Mail', () => showWin1('Win1Mail'), true],
  ['Win1/Win1Mail outside the layers', () => showWin('Win1/Win1Mail'), true],
  ['Win2Nothing', () => showWin2('Win2Nothing' as 'Win1Mail'), false],
  ['Win1/Win1Nothing outside the layers', () => showWin('Win1/Win1Nothing'), false],
])("the promise of %s resolves when the window has closed or can't open", async (_, show, comes) => {
  // A window that opens keeps the promise pending until it is destroyed. One that is missing
  // resolves it in the first round, and the second round must not call `goOn` again.
  const goOn = vi.fn();
  void show().then(goOn);
  // The second `arrival` gives promise callbacks that were triggered by the frame time to run.
  const passTime = async () => {
    await arrival();
    clock.play(0.1);
    await arrival();
  };
  await passTime();
  expect(goOn).toHaveBeenCalledTimes(comes ? 0 : 1);
  canvas.getChildByName('Win1Mail')?.destroy();
  await passTime();
  expect(goOn).toHaveBeenCalledOnce();
});
