/*
 * Checks how a skeleton component handles calls before its data arrives, loops in each cache mode,
 * and destruction or replacement during loading. Every test gets a new clock, canvas and list of
 * heard calls; time only passes through clock.play, and data arrives separately.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { SkeletonData } from '#engine/animation/SkeletonData';
import { assets } from '#engine/assets/Assets';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { arrival, useContent } from '../testing/content';
import { ModuleSpineAni } from './ModuleSpineAni';

const animations = {
  swim: { duration: 1, events: [[0.5, 'turn']] as [number, string][] },
  die: { duration: 1 },
  stand: { duration: 1 },
};
let clock: ManualClock;
let canvas: Node;
let heard: string[];
/**
 * Makes a listener that notes its label, the animation and the event, as in 'event swim turn'.
 * Ends have no event, and trim removes the space that this leaves.
 */
const hear =
  (what: string) =>
  (entry: { animation: string }, event = '') =>
    heard.push(`${what} ${entry.animation} ${event}`.trim());

beforeEach(() => {
  useContent({ skeletons: { fish: { animations }, late: { animations }, boss: { animations }, shark: { animations } } });
  clock = ManualClock.install();
  canvas = new Node();
  stage.show('test', canvas);
  heard = [];
});
afterEach(() => stage.scene?.destroy());

test('calls before the data has loaded take effect afterwards, and only the last play counts', async () => {
  const fish = ModuleSpineAni.new('late', 'swim', 3, 4);
  fish.setAnimationEnded(hear('end'));
  fish.play(true);
  fish.addto(canvas).pos(10, 20);
  fish.playStand();
  fish.playAni('die');
  clock.play(2);
  // Two seconds on the clock don't bring the data, so nothing has played yet.
  expect(heard).toEqual([]);
  await arrival();
  clock.play(2);
  expect([heard, fish.aniName, fish.spine.node.position]).toEqual([['end die'], 'die', { x: 3, y: 4 }]);

  fish.playAni('swim');
  clock.play(2);
  // Without a name, this plays 'die' again, which aniName held above, and not the 'swim' that has
  // just ended.
  fish.play();
  clock.play(2);
  expect(heard).toEqual(['end die', 'end swim', 'end die']);
});

// Only the realtime mode reports an end after each round of a loop. Without a mode, the result is
// the same as with 'shared'.
test.each([
  [null, ['event swim turn', 'event swim turn']],
  ['shared', ['event swim turn', 'event swim turn']],
  ['realtime', ['event swim turn', 'end swim', 'event swim turn', 'end swim']],
] as const)('a loop in %s mode', async (mode, expected) => {
  const data = (await assets.request('skeleton', 'boss')) as SkeletonData;
  const boss = ModuleSpineAni.new('').addto(canvas);
  if (mode) boss.setAnimationCacheMode(mode);
  boss.setAnimationEnded(hear('end'));
  boss.setFrameCallBack(hear('event'));
  boss.createSpine(data);
  boss.playAni('swim', true);
  // Covers two rounds of 1 second, with events at 0.5 and 1.5; the third would come at 2.5.
  clock.play(2.2);
  expect(heard).toEqual(expected);
  // The loop goes on, but after null no listener may hear it.
  boss.setAnimationEnded(null);
  boss.setFrameCallBack(null);
  clock.play(2);
  expect(heard).toEqual(expected);
});

test('a component that was destroyed while loading shows nothing, and a later skeleton replaces one that is still loading', async () => {
  const gone = ModuleSpineAni.new('shark', 'swim').addto(canvas);
  const changed = ModuleSpineAni.new('shark', 'swim').addto(canvas);
  gone.clear();
  // The shark is still loading here. When both have arrived, the fish must be the one that stays.
  changed.changeSpine(null, 'fish');
  changed.play();
  await arrival();
  expect([gone.isLoaded, changed.spine.data]).toEqual([false, assets.get('skeleton', 'fish')]);
  // Even after its node is destroyed, a skeleton can be replaced: the new one is the only child,
  // and it plays to its end.
  changed.spine.node.destroy();
  changed.changeSpine(assets.get('skeleton', 'shark'), '');
  changed.setAnimationEnded(hear('end'));
  changed.play();
  clock.play(1.1);
  expect([changed.node.children.length, heard]).toEqual([1, ['end swim']]);
});
