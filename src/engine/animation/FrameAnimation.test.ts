/*
 * Tests a series of four frames, a to d, by stepping the loop by hand. Callbacks write into a list
 * that is emptied before each test, so their order can be checked. They read the frame's name when
 * they are called, which shows that the sprite has the new picture by then.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Sprite } from '../draw/Sprite';
import { SpriteFrame } from '../draw/SpriteFrame';
import { Texture } from '../draw/Texture';
import { loop } from '../Loop';
import { Node } from '../Node';
import { stage } from '../Stage';
import { FrameAnimation } from './FrameAnimation';
import { gatherFrames } from './gatherFrames';

const texture = new Texture(null, 100, 100);
const frames = (...names: string[]) => names.map((name) => new SpriteFrame(name, texture, 0, 0, 10, 10, 10, 10));
const strip = frames('a', 'b', 'c', 'd');

let animation: FrameAnimation;
let heard: string[];

beforeEach(() => {
  stage.show('test', new Node());
  animation = new Node().addComponent(FrameAnimation);
  stage.scene?.addChild(animation.node);
  heard = [];
  animation.onEnd = () => heard.push('end');
  animation.onFrame(1, () => heard.push(`second ${shown()}`));
  // Index 11 is beyond the four frames, so it counts as the last: min(11, 3) = 3.
  animation.onFrame(11, () => heard.push(`last ${shown()}`));
});
afterEach(() => stage.scene?.destroy());

const shown = () => animation.getComponent(Sprite)?.frame?.name;

test.each([0.05, 0.1, 5])('in steps of %f s, each frame of a series is reported, and its end once', (dt) => {
  animation.play(strip, 0.1);
  expect(shown()).toBe('a');
  for (let time = 0; time < 5; time += dt) loop.step(dt);
  expect(heard).toEqual(['second b', 'last d', 'end']);
  expect([shown(), animation.playing]).toEqual(['d', false]);
});

test('a loop reports each frame once per pass, and never an end', () => {
  animation.play(strip, 0.134, true);
  const pass = ['second b', 'last d'];
  // A pass lasts 4 * 0.134 = 0.536 s. Three passes end at 1.608, and the second frame of the
  // fourth would only come at 1.742, after this loop.
  for (let i = 0; i < 60 * 1.7; i++) loop.step(1 / 60);
  expect(heard).toEqual([...pass, ...pass, ...pass]);
});

test('stop keeps the current frame, play starts again from the first one, and pause holds the animation', () => {
  animation.play(strip, 0.1);
  loop.step(0.25);
  animation.stop();
  loop.step(1);
  expect(shown()).toBe('c');
  animation.play(strip, 0.1);
  expect(shown()).toBe('a');
  animation.pause();
  loop.step(1);
  animation.resume();
  animation.speed = 2;
  // At double speed, 0.06 s count as 0.12, which is past the start of the second frame at 0.1.
  loop.step(0.06);
  expect(shown()).toBe('b');
});

test('onEnd may start the next series, and followers show the same frames', () => {
  const shadow = new Node().addComponent(Sprite);
  const gone = new Node().addComponent(Sprite);
  animation.followers.push(gone, shadow);
  gone.node.destroy();
  animation.onEnd = () => animation.play(frames('x', 'y'), 0.1, true);
  animation.play(strip, 0.1);
  // The series ends after 0.4 s. The other 0.6 are dropped, because `update` leaves its loop once
  // another series has begun, so the new one still shows its first frame.
  loop.step(1);
  expect(shown()).toBe('x');
  loop.step(0.15);
  expect([shown(), shadow.frame?.name]).toEqual(['y', 'y']);
});

test('gatherFrames sorts frames by their numbers, and skips missing and other ones', () => {
  const found = gatherFrames(
    frames('fish_10', 'fish_2', 'fish_x', 'fish_2', 'catfish_3', 'fish_03', 'fish_', 'fish_11', 'fish_1'),
    'fish_',
    2,
    10,
  );
  // Both bounds are included, a repeated number is kept once, and 03 counts as 3.
  expect(found.map((frame) => frame.name)).toEqual(['fish_2', 'fish_03', 'fish_10']);
});
