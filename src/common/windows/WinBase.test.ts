/*
 * Follows windows from the moment they join the scene until they are destroyed: the pop-up, the
 * mask and the login to the festivals' room. The prefabs are loaded once, while each test gets its
 * own clock and scene. Tests add a window with `open` or by hand, move the clock, and compare what
 * they see at that moment.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { SpecialGameSceneData } from '#data/room/SpecialGameSceneData';
import { Button } from '#engine/controls/Button';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { ManualClock } from '#engine/time/ManualClock';
import { enterScene, loadWindows } from '../testing/scene';
import { WinBase } from './WinBase';

/**
 * Counts the calls, so that a second `onEnterComplete` would be noticed, too.
 */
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

/**
 * The values must be set before the node is added: a window with `noaction` false is already open
 * when `addChild` returns.
 */
function open(values: Partial<Window>): Window {
  const window = Object.assign(new Node().addComponent(Window), values);
  stage.scene?.addChild(window.node);
  return window;
}
const look = ({ node, entered }: Window) => [node.scaleX, node.scaleY, entered, node.children.map((child) => child.zIndex)];

test('a window darkens the scene at once and pops up, and then has its mask behind its content', () => {
  const window = open({});
  clock.play(0.18);
  expect(look(window)).toEqual([0, 0.4, 0, []]);
  // During the pop-up the dark background is a node of the scene below the window, not its child:
  // at a horizontal scale of 0 a child couldn't be seen.
  const [behind] = stage.scene?.children.filter(({ zIndex }) => zIndex < window.node.zIndex) ?? [];
  expect(behind?.opacity).toBeGreaterThan(100);
  clock.play(0.15);
  expect(look(window)).toEqual([1, 1, 1, [-100]]);
});

test('nothing below a window can be tapped, even while it pops up, until the window is destroyed', () => {
  const taps = vi.fn();
  const below = Object.assign(new Node(), { width: 100, height: 100 });
  below.addComponent(Button);
  below.events.on('click', taps);
  stage.scene?.addChild(below);
  const finger = new Finger(clock);
  const { node } = open({});
  // The taps come just after the start, in the middle of the pop-up and when the window is open.
  for (const seconds of [0.01, 0.18, 0.15]) {
    clock.play(seconds);
    finger.tap(below);
  }
  expect(taps).not.toHaveBeenCalled();
  node.destroy();
  // This window is destroyed before the clock moves, and must not leave anything behind that
  // blocks touches.
  open({}).node.destroy();
  clock.play(0.1);
  finger.tap(below);
  expect(taps).toHaveBeenCalledTimes(1);
});

test.each([
  [true, [-100]],
  [false, []],
])('a window without animation is open at once, and has a mask only if it blocks touches: %s', (isBlockInput, masks) => {
  expect(look(open({ noaction: false, isBlockInput }))).toEqual([1, 1, 1, masks]);
});

test("the player stays logged in to the festivals' room while a window needs it, also if one such window follows another", () => {
  const log: string[] = [];
  vi.spyOn(SpecialGameSceneData, 'doLogin').mockImplementation(() => void log.push('in'));
  vi.spyOn(SpecialGameSceneData, 'doLogOut').mockImplementation(() => void log.push('out'));
  class Festival extends Window {
    override onLoad(): void {
      this.needsRoom();
    }
  }
  const [greeting, main] = [0, 1].map(() => new Node().addComponent(Festival).node) as [Node, Node];
  stage.scene?.addChild(greeting);
  clock.play(0.5);
  greeting.destroy();
  // Added before the clock moves again, so the room is still needed when the next step comes. That
  // is why there is no 'out' between the two logins.
  stage.scene?.addChild(main);
  clock.play(0.5);
  expect(log).toEqual(['in', 'in']);
  main.destroy();
  clock.play(0.1);
  expect(log).toEqual(['in', 'in', 'out']);
});
