/*
 * Shows steps of the newcomer guide over a scene and checks where the hand and the prompt stand,
 * and when a step ends. Targets are given as offsets from the middle of the screen, so the numbers
 * in the tables are also the overlay's own coordinates. A manual clock drives updates and touches,
 * and NewHandData and GameSceneData tell what a step leaves behind. That data isn't reset between
 * the tests, so a test reads or sets it before it compares. The last test calls promptPlace()
 * directly, without a scene.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import type { TextKey } from '#cache/names';
import { Mgr } from '#common/Mgr';
import { enterScene, loadWindows } from '#common/testing/scene';
import { type Guide, NewHandData } from '#data/NewHandData';
import { GameSceneData } from '#data/room/GameSceneData';
import { Button } from '#engine/controls/Button';
import type { Point } from '#engine/Matrix';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import type { RichText } from '#engine/text/RichText';
import { ManualClock } from '#engine/time/ManualClock';
import type { GuideRow } from '#rules/Tables';
import reconnectTip from '../../../resources/Toast/reconnectTip';
import Win4NewHandPrefab from '../../../resources/Win4/Win4NewHand';
import { promptPlace } from './promptPlace';
import { Win4NewHand } from './Win4NewHand';

/**
 * `voiceid` and `id` are the pair under which the step is remembered. An `unlockmultiple` of 20
 * makes it the step after which the bomb is no longer dropped automatically.
 */
const bomb = { id: 2, operation: 'Hi' as TextKey, unlockmultiple: 20, voiceid: 'guide_nuclear' } as GuideRow;
/** The middle of the screen, where the overlay has its origin. */
const middle = { x: 667, y: 375 };
let clock: ManualClock;

beforeAll(() => loadWindows({ 'Toast/reconnectTip': reconnectTip, 'Win4/Win4NewHand': Win4NewHandPrefab }));
beforeEach(() => {
  clock = ManualClock.install();
  enterScene('ViewFishing');
});
afterEach(() => stage.scene?.destroy());

/**
 * Takes the target as an offset from the middle and returns the overlay's component. init() runs
 * in the window's callback because onLoad() already needs the target and the guide.
 */
function show(x: number, y: number, guide: Guide = bomb): Win4NewHand {
  Mgr.showWin4('Win4NewHand', (window) => window.getComponent(Win4NewHand)?.init({ x: middle.x + x, y: middle.y + y }, guide));
  return Mgr.getWin4()?.getComponent(Win4NewHand) as Win4NewHand;
}

// The rows stand on both sides of the limits. A target is low under -375 / 3 = -125, so -124 keeps
// the first hand and -126 takes the other. The arm is outside the screen beyond 667 - 100 = 567,
// so 568 mirrors it. The prompt moves back by 100 if its middle would be beyond 400, and by 150
// beyond 500.
test.each([
  [0, 0, 'hand', 1, 0],
  [0, -124, 'hand', 1, 0],
  [0, -126, 'hand_new', 1, 0],
  [380, 0, 'hand', 1, -100],
  [480, 0, 'hand', 1, -150],
  [568, 0, 'hand', -1, -150],
])('at a target at %i, %i the picture "%s" points, and the prompt stands beside it', (x, y, picture, side, shift) => {
  const { hand, hand_new, handNode, tipNode, descTTf, newhand_img_2 } = show(x, y);
  const shown = [hand, hand_new].filter((node) => node?.active).map((node) => node?.name);
  expect([shown, handNode?.position, handNode?.scaleX]).toEqual([[picture], { x, y }, side]);
  const { width, height } = (descTTf as RichText).node;
  expect([newhand_img_2?.width, newhand_img_2?.height]).toEqual([width + 60, height + 30]);
  expect(tipNode?.position).toEqual({ x: x + (width + 60) / 2 + 40 + shift, y: y + height + 70 });
});

// A high hand has its arm to the right and is mirrored in the right corner. A low one has it to
// the left and is mirrored in the left corner.
test.each([
  [640, 350, -1],
  [-640, 350, 1],
  [640, -350, 1],
  [-640, -350, -1],
])('for a target in the corner at %i, %i the hand and the prompt are inside the screen and do not cover the target', (x, y, side) => {
  // The long text makes the prompt too wide for its usual place, so the limits at the edges come
  // into effect.
  const long = { ...bomb, operation: 'Tap here to upgrade your cannon and catch bigger fish' as TextKey };
  const { tipNode, newhand_img_1: pointer, newhand_img_2, handNode } = show(x, y, long);
  expect(handNode.scaleX).toBe(side);
  const { width, height } = newhand_img_2 as Node;
  const { x: tipX, y: tipY } = tipNode as Point;
  expect(Math.abs(tipX) + width / 2).toBeLessThan(middle.x);
  expect(Math.abs(tipY) + height / 2).toBeLessThan(middle.y);
  // The pointer's position is relative to the prompt, so both are added.
  expect(Math.abs(tipX + pointer.x) + pointer.width / 2).toBeLessThan(middle.x);
  // The prompt covers the target only if the target is within half its size in both directions.
  // One direction outside is enough.
  expect(Math.abs(tipX - x) > width / 2 || Math.abs(tipY - y) > height / 2).toBe(true);
});

test('a tap on the target also reaches the control below, ends the step and is remembered', () => {
  const control = new Node();
  control.setSize(80, 80);
  let taps = 0;
  control.addComponent(Button);
  control.events.on('click', () => taps++);
  Mgr.getScene()?.getChildByName('Canvas')?.addChild(control);
  // Both values are set to the opposite of what the tap must leave, so that the checks below can't
  // succeed by themselves.
  NewHandData.setNewHandState(true);
  GameSceneData.setAutoUseBoom(1);
  // Earlier tests have shown the same step, and closing it counts as seen. So the increase is
  // compared, not the total.
  const seen = NewHandData.readLocalReocde('guide_nuclear', 2);

  const overlay = show(0, 0);
  new Finger(clock).tap(control);
  expect([taps, overlay.isValid, NewHandData.getNewHandState()]).toEqual([1, false, false]);
  expect([NewHandData.readLocalReocde('guide_nuclear', 2), NewHandData.getNewHandConfig()]).toEqual([seen + 1, bomb]);
  expect(GameSceneData.autoUseBoom()).toBe(0);
});

test('the hand follows its target when the screen is turned, and the waiting mask covers it', () => {
  const target = { x: middle.x + 100, y: middle.y };
  Mgr.showWin4('Win4NewHand', (_window, script) => script.init(() => target, bomb));
  const overlay = Mgr.getWin4()?.getComponent(Win4NewHand) as Win4NewHand;
  // Changes the object that the function returns. update() notices that the point differs from the
  // one it placed last.
  Object.assign(target, { x: middle.x + 600, y: middle.y - 200 });
  clock.play(0.1);
  // 1267 - 667 = 600 and 175 - 375 = -200. This is below -125, so the other hand takes over. Its
  // arm is to the left, where there is space, and it isn't mirrored.
  expect([overlay.handNode.position, overlay.touchSP.position, overlay.handNode.scaleX]).toEqual([
    { x: 600, y: -200 },
    { x: 600, y: -200 },
    1,
  ]);
  expect([overlay.hand.active, overlay.hand_new.active]).toEqual([false, true]);
  Mgr.showReconnectTip();
  // The last child is drawn on top, so it must not be the overlay.
  expect(overlay.node.parent?.children.at(-1)).not.toBe(overlay.node);
});

test('a finger that leaves the target doesn’t end the step; a change of scenes counts as seen', () => {
  const overlay = show(0, 0, 'guide_welcome');
  const finger = new Finger(clock);
  // The welcome area is 600 wide and reaches 300 from the middle. The finger goes down inside it,
  // at 290, but what counts is where it is lifted.
  finger.down({ x: middle.x + 290, y: middle.y });
  finger.move(60, 0);
  finger.up();
  // The count of 0 requires that no earlier test has closed the welcome step.
  expect([overlay.isValid, NewHandData.readLocalReocde('guide_welcome', 0)]).toEqual([true, 0]);
  enterScene('ViewMain');
  expect(NewHandData.readLocalReocde('guide_welcome', 0)).toBe(1);
});

test('if there is no space beside a high target, the prompt is shown below the hand', () => {
  // The prompt is 960 wide, so its middle may be at most 667 - 46 - 480 = 141 from the centre.
  // Beside the target it would be at 10 - 590 = -580, so it goes below, to y = 260 - 170 - 156 -
  // 45 = -111.
  const { x, y } = promptPlace({ x: 10, y: 260 }, 900, 60);
  expect(Math.abs(x) + 480).toBeLessThan(middle.x);
  expect(y + 45).toBeLessThan(260 - 170);
});
