/*
 * Checks `doubleClickAvoid` on a plain `Button`, which unlike a `TapButton` relies on it for both
 * the sound and the rest.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Button } from '#engine/controls/Button';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { Finger } from '#engine/testing/Finger';
import { ManualClock } from '#engine/time/ManualClock';
import { AudioManager } from '#GameUtils/AudioManager';
import { doubleClickAvoid } from './clicks';

afterEach(() => stage.scene?.destroy());

test('after each tap, a button ignores further taps for a moment, and only taps that count make a sound', () => {
  const clock = ManualClock.install();
  const sound = vi.spyOn(AudioManager, 'sound').mockImplementation(() => {});
  vi.spyOn(console, 'debug').mockImplementation(() => {});
  const node = new Node();
  node.setSize(100, 100);
  const button = node.addComponent(Button);
  stage.show('test', new Node());
  stage.scene?.getChildByName('Canvas')?.addChild(node);
  let taps = 0;
  node.events.on('click', (event: { target: Node }) => {
    taps++;
    doubleClickAvoid(event);
  });
  const finger = new Finger(clock);
  // Taps come at about 0, 0.2, 0.4 and 0.6 seconds. The first starts a rest until 0.3, and the
  // third one until 0.7, so the second and fourth are ignored.
  for (const wait of [0, 0.2, 0.2, 0.2]) {
    clock.pass(wait);
    finger.tap(node);
  }
  expect([taps, button.interactable, sound.mock.calls]).toEqual([2, true, [['effect/easeAction'], ['effect/easeAction']]]);
  // A node without a button still makes the third sound; without an event nothing happens.
  doubleClickAvoid({ target: new Node() });
  doubleClickAvoid();
  expect(sound).toHaveBeenCalledTimes(3);
});
