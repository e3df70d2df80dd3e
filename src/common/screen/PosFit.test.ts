/*
 * Checks that PosFit moves a node on a listed platform, leaves it alone elsewhere, and moves it
 * only once.
 */
import { expect, test, vi } from 'vitest';
import { AppConfig } from '#cfg/AppConfig';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { PosFit } from './PosFit';

test.each([
  [10013, [60, 80]],
  [800004, [100, 100]],
])('a node moves only if the platform %d has buttons of its own there', (platform, expected) => {
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  AppConfig.release.APP_PLAT = platform;
  const canvas = new Node();
  stage.show('test', canvas);
  const node = new Node();
  node.setPosition(100, 100);
  Object.assign(node.addComponent(PosFit), { xMoveDistance: 40, yMoveDistance: 20 });
  canvas.addChild(node);
  // Hiding and showing the node must not move it again; a second move would end at 20 and 60.
  node.active = false;
  node.active = true;
  expect([node.x, node.y]).toEqual(expected);
});
