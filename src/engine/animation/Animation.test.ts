/*
 * Tests clips on a small tree of door, frame and lamp, stepping the loop by hand. The clip changes
 * the door and the lamp, and its events reach a component that records the arguments of each call.
 * Each test adds the door to the scene itself, because `playOnLoad` has to be set before the node
 * is loaded.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Component } from '../Component';
import { loop } from '../Loop';
import { Node } from '../Node';
import { reportErrorsTo } from '../report';
import { stage } from '../Stage';
import { Animation, type Clip } from './Animation';

class Door extends Component {
  heard: unknown[] = [];
  ring(...args: unknown[]): void {
    this.heard.push(args);
  }
}

/**
 * The events are not in order of time. `play` has to sort them, because `Playhead` needs its marks
 * in ascending order.
 */
const open: Clip = {
  duration: 1,
  nodes: {
    '': {
      x: [
        [0, 10],
        [1, 110],
      ],
      opacity: [
        [0, 0],
        [0.5, 255],
      ],
    },
    'frame/lamp': {
      color: [
        [0, 0xff0000],
        [1, 0x0000ff],
      ],
      active: [
        [0, false],
        [0.4, true],
      ],
      angle: [
        [0, 0, 'step'],
        [0.9, 90],
      ],
    },
  },
  events: [
    [1, 'ring', 'open', 2],
    [0.2, 'ring'],
    [0.3, 'noSuchMethod'],
  ],
};

let door: Node;
let lamp: Node;
let animation: Animation;

beforeEach(() => {
  stage.show('test', new Node());
  door = new Node('door');
  const frame = new Node('frame');
  lamp = new Node('lamp');
  door.addChild(frame);
  frame.addChild(lamp);
  door.addComponent(Door);
  animation = door.addComponent(Animation);
  animation.clips = { open, swing: { ...open, loop: true } };
  animation.defaultClip = 'open';
});
afterEach(() => stage.scene?.destroy());

const heard = () => door.getComponent(Door)?.heard;

test('the default clip starts when the node is loaded, moves its nodes, calls methods, and finishes once', () => {
  const finished: string[] = [];
  animation.playOnLoad = true;
  animation.onFinished = (clip) => finished.push(clip);
  stage.scene?.addChild(door);
  expect([door.x, door.opacity, lamp.active]).toEqual([10, 0, false]);
  loop.step(0.5);
  expect([door.x, door.opacity, lamp.active, lamp.angle, lamp.color]).toEqual([60, 255, true, 0, 0x800080]);
  // The event at 0.2 has no arguments, so an empty list is recorded. The one at 0.3 finds no
  // method of its name and is passed over.
  expect(heard()).toEqual([[]]);
  loop.step(5);
  loop.step(5);
  expect([door.x, lamp.angle, lamp.color]).toEqual([110, 90, 0x0000ff]);
  expect([heard(), finished, animation.playing]).toEqual([[[], ['open', 2]], ['open'], '']);
});

test('a loop goes on until it is stopped, and the nodes then stay where they are', () => {
  stage.scene?.addChild(door);
  loop.step(1);
  expect(door.x).toBe(0);
  animation.play('swing');
  loop.step(3.5);
  animation.stop();
  loop.step(1);
  // In 3.5 passes the event at 0.2 comes four times and the one at 1 three times, which makes 7.
  // The door is halfway through a pass, at 10 + 100 * 0.5 = 60.
  expect([door.x, heard()?.length]).toEqual([expect.closeTo(60), 7]);
});

test('a missing clip or node is reported, and the rest of the animation still plays', () => {
  const errors: unknown[] = [];
  const before = reportErrorsTo((error) => errors.push(error));
  stage.scene?.addChild(door);
  animation.play('close');
  lamp.destroy();
  animation.play('open');
  loop.step(0.5);
  reportErrorsTo(before);
  // One error is for the unknown clip, the other for the path of the destroyed lamp.
  expect([errors.length, door.x]).toEqual([2, 60]);
});
