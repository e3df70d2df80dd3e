/*
 * Drives one `RedDot` through the shared `RedDotManager` and reads its node's opacity: 255 while a
 * listed number is on, otherwise 0.
 */
import { expect, test, vi } from 'vitest';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { RedDot } from './RedDot';
import { RedDotManager } from './RedDotManager';

vi.spyOn(console, 'debug').mockImplementation(() => {});

test('a dot follows its numbers while its node is active, and is updated when the node is shown again', () => {
  const { instance } = RedDotManager;
  const canvas = new Node();
  stage.show('test', canvas);
  const node = new Node();
  node.addComponent(RedDot).redDotList = [100, 101];
  canvas.addChild(node);
  expect(node.opacity).toBe(0);
  instance.openRedDot(101);
  expect(node.opacity).toBe(255);
  instance.openRedDot(102);
  instance.closeRedDot(101);
  expect(node.opacity).toBe(0);
  node.active = false;
  instance.openRedDot(100);
  expect(node.opacity).toBe(0);
  node.active = true;
  expect(node.opacity).toBe(255);
  // `clear` posts no notification, so the dot stays visible. Opening 102, which isn't in its list,
  // posts the refresh that hides it.
  instance.clear();
  expect(node.opacity).toBe(255);
  instance.openRedDot(102);
  expect(node.opacity).toBe(0);
});
