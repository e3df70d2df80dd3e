/*
 * Checks the toast's lifetime, size and position against the real windows, which are loaded once
 * for all tests. Each test gets a new clock and a new scene, and the scene is destroyed
 * afterwards, so no toast is left for the next test.
 */
import { afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { enterScene, loadWindows, textsOf } from '../testing/scene';
import { Alert } from '../windows/Alert';
import { scenes } from '../windows/scenes';
import { alertTxt } from './overlays';

let clock: ManualClock;
beforeAll(() => loadWindows({ 'scene/ViewLogin': { instantiate: () => new Node() } }));
beforeEach(() => {
  clock = ManualClock.install();
  enterScene();
});
afterEach(() => stage.scene?.destroy());

// The first toast would end at 2 seconds and is replaced at 1.5. At 2.5 the second is still there,
// being 1 second old, and at 3.6 it has passed its own two seconds.
test('a toast replaces the previous one and disappears after two seconds', () => {
  alertTxt('first' as string);
  clock.play(1.5);
  alertTxt('second {a}' as string, [5]);
  clock.play(1);
  expect([textsOf(stage.scene), stage.scene?.getChildByName('Toast')?.zIndex]).toEqual([['second 5'], 100]);
  clock.play(1.1);
  expect(textsOf(stage.scene)).toEqual([]);
});

// The time doesn't start again with the new scene: after 1.5 + 0.4 = 1.9 seconds the toast is
// there, after 2.1 it is gone.
test('a toast stays for its whole time when the scene changes', () => {
  alertTxt('why' as string);
  clock.play(1.5);
  scenes.load('ViewLogin');
  clock.play(0.4);
  expect([stage.scene?.name, textsOf(stage.scene)]).toEqual(['ViewLogin', ['why']]);
  clock.play(0.2);
  expect(textsOf(stage.scene)).toEqual([]);
});

// A short text gets exactly the smallest width, 340, and even the longest may not exceed 920.
test.each([
  ['ok', 340, 340],
  ['a rather long text, which nevertheless fits', 341, 920],
  ['a text as servers like to send them, which tells everything twice, and then once more, until no screen is wide enough', 600, 920],
])("the toast's background fits its text: %j", (text, least, most) => {
  alertTxt(text);
  const plate = stage.scene?.find('Toast/bg');
  expect(plate?.width).toBeGreaterThanOrEqual(least);
  expect(plate?.width).toBeLessThanOrEqual(most);
  expect(plate?.height).toBeGreaterThanOrEqual(84);
});

test('a toast never covers a message box, no matter which of them opens first', () => {
  const place = () => stage.scene?.getChildByName('Toast')?.y;
  alertTxt('why' as string);
  clock.play(0.1);
  const usual = place();
  Alert.alertTxt('what now');
  clock.play(0.1);
  const above = place();
  expect(above).toBeGreaterThan((usual ?? 0) + 200);
  // This toast opens after the box and must take the same raised place as the one that was there
  // before.
  alertTxt('why' as string);
  clock.play(0.1);
  expect(place()).toBe(above);
});
