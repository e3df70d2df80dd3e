import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { enterScene, loadWindows } from '../mgr/testScene';
import { WinBase } from './WinBase';

class Window extends WinBase {
  entered = 0;
  override onEnterComplete(): void {
    this.entered++;
  }
}

let clock: ManualClock;
beforeAll(() => loadWindows());
beforeEach(() => {
  clock = ManualClock.install();
  enterScene();
});
afterEach(() => stage.scene?.destroy());

function open(values: Partial<Window>): Window {
  const window = Object.assign(new Node().addComponent(Window), values);
  stage.scene?.addChild(window.node);
  return window;
}
const look = ({ node, entered }: Window) => [node.scaleX, node.scaleY, entered, node.children.map((child) => child.zIndex)];

test('a window pops up and then shuts the scene off behind its content', () => {
  const window = open({});
  clock.play(0.18);
  expect(look(window)).toEqual([0, 0.4, 0, []]);
  clock.play(0.15);
  expect(look(window)).toEqual([1, 1, 1, [-100]]);
});

test.each([
  [true, [-100]],
  [false, []],
])('one without animation is open at once; its mask is a choice: %s', (isBlockInput, masks) => {
  expect(look(open({ noaction: false, isBlockInput }))).toEqual([1, 1, 1, masks]);
});
