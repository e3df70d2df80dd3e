/*
 * Plays touches on a real button in a scene, with a clock that the tests move by hand. Before each
 * test a new canvas with a window component and one button of 100 by 50 is built; clicks are
 * counted by a listener, handler calls are noted by the window, and reported errors are collected
 * as texts. After each test the reporter is put back and the scene destroyed, so nothing passes
 * from one test to the next.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Component } from '../Component';
import { Sprite } from '../draw/Sprite';
import { Node } from '../Node';
import { reportErrorsTo } from '../report';
import { stage } from '../Stage';
import { Finger } from '../testing/Finger';
import { Label } from '../text/Label';
import { ManualClock } from '../time/ManualClock';
import type { TouchEvent } from '../touch/TouchEvent';
import { Button } from './Button';
import { ClickHandler } from './ClickHandler';

class Window extends Component {
  calls: string[] = [];
  onBuy(event: TouchEvent, text: string): void {
    this.calls.push(`buy ${event.target.name} ${text}`);
  }
  /**
   * Fails on purpose, to show that the handlers after it in the list still run.
   */
  onBroken(): void {
    throw new Error('broken');
  }
}
/**
 * Adds nothing: it makes the name 'Window' that of a base class of the component on the canvas.
 */
class GoldWindow extends Window {}

let clock: ManualClock;
let finger: Finger;
let button: Button;
let window: Window;
let clicks: number;
let errors: string[];
let reporter: ReturnType<typeof reportErrorsTo>;

beforeEach(() => {
  clock = ManualClock.install();
  finger = new Finger(clock);
  const canvas = new Node();
  stage.show('test', canvas);
  window = canvas.addComponent(GoldWindow);
  const node = new Node('btn');
  node.setSize(100, 50);
  node.addComponent(Sprite);
  button = node.addComponent(Button);
  canvas.addChild(node);
  clicks = 0;
  node.events.on('click', () => clicks++);
  errors = [];
  reporter = reportErrorsTo((error) => errors.push((error as Error).message));
});

afterEach(() => {
  reportErrorsTo(reporter);
  stage.scene?.destroy();
});

test('handlers name a method by the component’s class, its name or a base class, and pass the event and their text', () => {
  // Only the first and last entries reach onBuy. The three between them fail in different ways,
  // and each must leave one report without stopping the rest.
  button.clicks = [
    new ClickHandler(window.node, GoldWindow, 'onBuy', '1'),
    new ClickHandler(window.node, 'Window', 'onBroken'),
    new ClickHandler(window.node, 'Nobody', 'onBuy'),
    new ClickHandler(window.node, 'Window', 'onSell'),
    new ClickHandler(window.node, 'Window', 'onBuy', '2'),
  ];
  finger.tap(button.node);
  expect(window.calls).toEqual(['buy btn 1', 'buy btn 2']);
  expect(errors).toEqual(['broken', 'the node "Canvas" has no method Nobody.onBuy', 'the node "Canvas" has no method Window.onSell']);
});

test('a handler looks up its component when it is called', () => {
  const other = new Node('other');
  // The node has no such component yet, so a lookup at this point would find nothing.
  button.clicks = [new ClickHandler(other, 'Window', 'onBuy', 'late')];
  const late = other.addComponent(Window);
  finger.tap(button.node);
  expect(late.calls).toEqual(['buy btn late']);
  // A handler whose node is destroyed returns before the lookup, so the next tap adds neither a
  // call nor an error.
  other.destroy();
  finger.tap(button.node);
  expect([late.calls.length, errors.length]).toEqual([1, 0]);
});

// The steps are functions because the table is built before beforeEach has made the finger and the
// button.
test.each<[string, () => void, number]>([
  ['a tap', () => finger.tap(button.node), 1],
  [
    'a finger that leaves the button and is lifted outside',
    () => {
      finger.down(button.node);
      // 150 is more than the button's width of 100 plus the slack of 20, so the finger is outside
      // wherever it started.
      finger.move(150, 0);
      finger.up();
    },
    0,
  ],
  [
    'a finger that leaves the button and comes back',
    () => {
      finger.down(button.node);
      finger.move(150, 0);
      finger.move(-150, 0);
      finger.up();
    },
    1,
  ],
  [
    'a finger at the edge, although the pressed button shrinks',
    () => {
      // Fully pressed, the half size of 50 by 25 shrinks by 0.92 to 46 by 23, which leaves (49,
      // 24) outside. The slack still counts it as over the button.
      finger.down(button.node.convertToWorldSpace({ x: 49, y: 24 }));
      finger.move(0, 0);
      finger.up();
    },
    1,
  ],
  [
    'a cancelled touch',
    () => {
      finger.down(button.node);
      finger.cancel();
    },
    0,
  ],
  [
    'two fingers at the same time',
    () => {
      const second = new Finger(clock, 2);
      finger.down(button.node);
      // The button follows one finger at a time, so neither the start nor the end of the second
      // has an effect.
      second.down(button.node);
      second.up();
      finger.up();
    },
    1,
  ],
  [
    'a button that is hidden and shown while it is pressed',
    () => {
      finger.down(button.node);
      // Hiding makes the button forget its finger; the later lift then belongs to no press.
      button.node.active = false;
      button.node.active = true;
      finger.up();
    },
    0,
  ],
  [
    'a double tap on a button that ignores taps for a while',
    () => {
      // With taps about 0.2 seconds apart, the first clicks, the second falls into the rest of
      // 0.3, the third clicks and the fourth is ignored again. Ignored taps don't prolong the
      // rest.
      button.node.events.on('click', () => button.rest(0.3));
      for (let i = 0; i < 4; i++) {
        finger.tap(button.node);
        clock.play(0.2);
      }
    },
    2,
  ],
])('the number of clicks after %s', (_, play, expected) => {
  play();
  expect(clicks).toBe(expected);
});

test('a button that can’t be used is grey and swallows taps', () => {
  const below = new Node();
  below.setSize(100, 50);
  // Stays 0 as long as the button keeps the touches for itself, even while it is off.
  let reached = 0;
  below.events.on('touchstart', () => reached++);
  button.node.parent?.addChild(below, -1);
  button.interactable = false;
  finger.tap(button.node);
  expect([clicks, reached, button.getComponent(Sprite)?.grey]).toEqual([0, 0, true]);
  button.interactable = true;
  finger.tap(button.node);
  expect([clicks, reached, button.getComponent(Sprite)?.grey]).toEqual([1, 0, false]);
});

test('a prefab may disable a button before its pictures are loaded', () => {
  const off = new Button();
  // The button isn't loaded yet, so this only stores the value. The grey is applied in onLoad,
  // when the scene takes the node, and thus reaches the sprite and label added in between.
  off.interactable = false;
  const node = new Node();
  node.attach(off);
  const picture = new Node();
  node.addChild(picture);
  const sprite = picture.addComponent(Sprite);
  const text = picture.addComponent(Label);
  stage.scene?.addChild(node);
  expect([sprite.grey, text.grey]).toEqual([true, true]);
});

test('the pressed look ends with the touch, or at once when the button is hidden', () => {
  const { node } = button;
  // Uneven signs show that the press multiplies the node's own scale, and so keeps a mirrored node
  // mirrored.
  node.setScale(2, -2);
  finger.down(node);
  clock.play(0.2);
  expect([node.scaleX, node.scaleY]).toEqual([2 * button.pressScale, -2 * button.pressScale]);
  finger.up();
  // Presses again before the clock has moved, so the release is still under way. The node must
  // return to its own scale, not to one taken halfway.
  finger.down(node);
  finger.up();
  clock.play(0.5);
  expect([node.scaleX, node.scaleY]).toEqual([2, -2]);
  finger.down(node);
  clock.play(0.2);
  // The clock doesn't move after this, so the scale must be back without any further step.
  node.active = false;
  expect([node.scaleX, node.scaleY]).toEqual([2, -2]);
});
