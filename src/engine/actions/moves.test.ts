/*
 * Checks the actions that move a node, by position after a quarter of the time and at the end,
 * then on the way back. Further tests cover moves that overlap and moves made of many small steps.
 */
import { beforeEach, expect, test } from 'vitest';
import { loop } from '../Loop';
import { Node } from '../Node';
import { stage } from '../Stage';
import type { Action } from './Action';
import { bezierBy, bezierTo, jumpBy, jumpTo, moveBy, moveTo } from './moves';

let node: Node;

beforeEach(() => {
  node = new Node();
  stage.show('test', node);
  // Set after `stage.show`, because that places the node at the centre of the screen.
  node.setPosition(10, 20);
});

const close = (x: number, y: number) => ({ x: expect.closeTo(x), y: expect.closeTo(y) });

// In two arcs, a quarter of the time is the top of the first: 20 + 80 + 10 = 110. The curves use
// multiples of 64 because the weights of a cubic curve at 0.25 are 64ths, which gives whole
// numbers.
test.each<[string, Action, quarter: [number, number], end: [number, number]]>([
  ['moveBy', moveBy(1, 100, -40), [35, 10], [110, -20]],
  ['moveTo', moveTo(1, 110, -20), [35, 10], [110, -20]],
  ['jumpBy in one arc', jumpBy(1, 100, 0, 80), [35, 80], [110, 20]],
  ['jumpBy in two arcs', jumpBy(1, 100, 40, 80, 2), [35, 110], [110, 60]],
  ['jumpTo', jumpTo(1, 110, 60, 80, 2), [35, 110], [110, 60]],
  ['bezierBy', bezierBy(1, { x: 0, y: 64 }, { x: 64, y: 64 }, { x: 64, y: 0 }), [20, 56], [74, 20]],
  ['bezierTo', bezierTo(1, { x: 10, y: 84 }, { x: 74, y: 84 }, { x: 74, y: 20 }), [20, 56], [74, 20]],
])('%s', (name, action, quarter, end) => {
  node.runAction(action);
  loop.step(0.25);
  expect(node.position).toEqual(close(...quarter));
  loop.step(0.75);
  expect(node.position).toEqual({ x: end[0], y: end[1] });
  // Matches the capital "To" of actions with a fixed target, which have no way back.
  if (name.includes('To')) {
    expect(() => action.reverse()).toThrow("can't be reversed");
    return;
  }
  node.runAction(action.reverse());
  // Three quarters of the way back is the same place as one quarter of the way there.
  loop.step(0.75);
  expect(node.position).toEqual(close(...quarter));
  loop.step(0.25);
  expect(node.position).toEqual(close(10, 20));
});

// Each move adds its own share. At 0.5 s, `y` is 20 + 50 from `moveTo` + 50 from the top of the
// jump = 120. At the end `x` is 1110, not the 10 that `moveTo` names.
test('several moves at once add up, together with changes by other code', () => {
  node.runAction(moveBy(1, 100, 0));
  node.runAction(moveTo(2, 10, 220));
  node.runAction(jumpBy(1, 0, 0, 50));
  loop.step(0.5);
  expect(node.position).toEqual(close(60, 120));
  node.x += 1000;
  loop.step(0.5);
  loop.step(1);
  expect(node.position).toEqual(close(1110, 220));
});

test('a move in small steps ends exactly at its target', () => {
  node.runAction(moveTo(1, 77, 33));
  for (let i = 0; i < 60; i++) loop.step(1 / 60);
  expect(node.position).toEqual({ x: 77, y: 33 });
});
