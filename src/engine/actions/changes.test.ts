/*
 * Checks the actions that change a node's scale, angle, opacity and colour by running them on a
 * real node in a real scene. Before each test the node gets fresh starting values; the tests then
 * start actions, advance `loop` by hand and compare the node's properties. Times are given in
 * seconds, so nothing depends on a real clock.
 */
import { beforeEach, expect, test } from 'vitest';
import { loop } from '../Loop';
import { Node } from '../Node';
import { stage } from '../Stage';
import type { Action } from './Action';
import { blink, fadeIn, fadeOut, fadeTo, hide, rotateBy, rotateTo, scaleBy, scaleTo, show, tintTo } from './changes';
import { backOut } from './easings';

let node: Node;

beforeEach(() => {
  node = new Node();
  stage.show('test', node);
  node.setScale(2, -1);
  node.angle = 90;
  node.opacity = 100;
  node.color = 0x204060;
});

type Values = Partial<Pick<Node, 'scaleX' | 'scaleY' | 'angle' | 'opacity' | 'color'>>;

// `half` is the state after 0.5 s and `end` after 1 s. From an angle of 90 the rotation is -90;
// halfway to 60 it is -15, so the angle is 15. With `backOut` the part at 0.5 is 1.0875, which
// would take red below 0 and green above 255, so both are clamped.
test.each<[string, Action, half: Values, end: Values]>([
  ['scaleTo', scaleTo(1, 1), { scaleX: 1.5, scaleY: 0 }, { scaleX: 1, scaleY: 1 }],
  ['scaleBy', scaleBy(1, 2, 3), { scaleX: 3, scaleY: -2 }, { scaleX: 4, scaleY: -3 }],
  ['rotateTo is clockwise', rotateTo(1, 60), { angle: 15 }, { angle: -60 }],
  ['rotateTo makes whole turns', rotateTo(1, 720), { angle: -315 }, { angle: -720 }],
  ['rotateBy is clockwise', rotateBy(1, 30), { angle: 75 }, { angle: 60 }],
  ['fadeTo', fadeTo(1, 0), { opacity: 50 }, { opacity: 0 }],
  ['fadeIn', fadeIn(1), { opacity: 177.5 }, { opacity: 255 }],
  ['fadeOut', fadeOut(1), { opacity: 50 }, { opacity: 0 }],
  ['tintTo', tintTo(1, 0x40ff00), { color: 0x30a030 }, { color: 0x40ff00 }],
  [
    'tintTo with an easing that overshoots keeps to its colours',
    tintTo(1, 0x00ff60).easing(backOut),
    { color: 0x00ff60 },
    { color: 0x00ff60 },
  ],
  ['blink', blink(1, 3), { opacity: 100 }, { opacity: 100 }],
])('%s', (_, action, half, end) => {
  node.runAction(action);
  loop.step(0.5);
  expect(node).toMatchObject(half);
  loop.step(0.5);
  expect(node).toMatchObject(end);
});

// At 0.25 s the second fade writes 150 over the 75 of the first. It ends within the next step, so
// at 0.875 s the first is alone and gives 12.5.
test('if two actions change the same value, the one started last wins, and an action that has ended changes nothing', () => {
  node.runAction(fadeTo(1, 0));
  node.runAction(fadeTo(0.5, 200));
  loop.step(0.25);
  expect(node.opacity).toBe(150);
  loop.step(0.5);
  loop.step(0.125);
  expect(node.opacity).toBe(12.5);
});

test('blink and hide only change how the node looks, and restore its opacity', () => {
  const seen: number[] = [];
  node.runAction(blink(1, 2));
  // The first step is shorter so that the samples fall at 0.125, 0.375, 0.625 and 0.875 s, in the
  // middle of each hidden or visible phase and not on its edge.
  for (let i = 0; i < 4; i++) {
    loop.step(i === 0 ? 0.125 : 0.25);
    seen.push(node.opacity);
  }
  loop.step(0.125);
  expect([seen, node.opacity]).toEqual([[0, 100, 0, 100], 100]);
  node.runAction(hide());
  loop.step(0.1);
  expect([node.opacity, node.awake]).toEqual([0, true]);
  node.runAction(show());
  loop.step(0.1);
  expect(node.opacity).toBe(100);
});
