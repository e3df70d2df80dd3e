/*
 * Puts single buttons into an empty scene and checks their visibility, their taps and their red
 * points. The windows they open are bare nodes, and tracking points are recorded instead of sent.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { RecodeData } from '#data/RecodeData';
import { UserConfigData } from '#data/UserConfigData';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { ManualClock } from '#engine/time/ManualClock';
import { Mgr } from '../Mgr';
import { RedPointManager } from '../redPoints/RedPointManager';
import { enterScene, loadWindows } from '../testing/scene';
import { CustomButton } from './CustomButton';

vi.spyOn(console, 'debug').mockImplementation(() => {});
const tracked = vi.spyOn(RecodeData, 'sendRecodeById').mockImplementation(() => {});
/**
 * Both window prefabs are this one object, so a spy on its `instantiate` counts the openings of
 * either.
 */
const window = { instantiate: () => new Node() };
let clock: ManualClock;

beforeEach(async () => {
  clock = ManualClock.install();
  // The spy outlives a test, and its recorded calls would too.
  tracked.mockClear();
  await loadWindows({ 'Win1/Win1Task': window, 'Win2/Win2Piggy': window, 'Toast/redPointPre': { instantiate: () => new Node() } });
  enterScene();
});
afterEach(() => {
  UserConfigData.SpreaderConfig = null;
  stage.scene?.destroy();
});

/**
 * `btnName` must be set before the node joins the scene, because `onLoad` reads it there. For the
 * same reason the switches have to be set before this is called.
 */
function put(btnName: string): Node {
  const node = new Node(btnName);
  node.setSize(100, 100);
  Object.assign(node.addComponent(CustomButton), { btnName });
  stage.scene?.getChildByName('Canvas')?.addChild(node);
  return node;
}

// The pair for Piggy is cannon, then VIP level: [0, 0] lets everyone in, while [1000, 0] asks for
// a cannon that this player lacks.
test.each<[name: string, switches: Record<string, unknown>, shown: boolean]>([
  ['shopBtn', {}, true],
  ['nothingBtn', {}, false],
  ['pigBtn', { Piggy: [0, 0] }, true],
  ['pigBtn', { Piggy: [1000, 0] }, false],
])('whether the button %s is visible with the switches %j: %s', (name, switches, shown) => {
  UserConfigData.SpreaderConfig = switches;
  expect(put(name).active).toBe(shown);
});

test('two quick taps open the window once, and send one tracking point', () => {
  UserConfigData.SpreaderConfig = { Piggy: [0, 0] };
  const opened = vi.spyOn(window, 'instantiate');
  const finger = new Finger(clock);
  const button = put('taskBtn');
  finger.tap(button);
  // With the window closed, nothing but the button's own pause can stop the second tap.
  Mgr.closeWin1();
  finger.tap(button);
  expect([opened.mock.calls.length, tracked.mock.calls]).toEqual([1, [[33]]]);
  clock.play(0.4);
  finger.tap(put('pigBtn'));
  expect(Mgr.getwinName()).toEqual([null, 'Win2Piggy', null, null]);
});

test("a button's red point lies at the edge of its picture, and a button without one has none", () => {
  RedPointManager.init();
  // Both buttons exist before the point is switched on, so the mail button has to follow the
  // change.
  const [mail, shop] = [put('mailBtn'), put('shopBtn')];
  RedPointManager.productPointInfo('mail', true);
  expect([mail, shop].map((node) => node.children.map(({ x, y, active }) => [x, y, active]))).toEqual([[[35, 30, true]], []]);
});
