/*
 * Follows pictures from loading to release while `ResManager` counts their holders, and once more
 * while it doesn't. The manager is shared, so counting is switched off after the test. Time passes
 * on a manual clock, which makes the moment of release exact.
 */
import { afterEach, expect, test } from 'vitest';
import { assets } from '#engine/assets/Assets';
import { Sprite } from '#engine/draw/Sprite';
import { Node } from '#engine/Node';
import { stage } from '#engine/Stage';
import { ManualClock } from '#engine/time/ManualClock';
import { useContent } from '../testing/content';
import { setSpriteFrame } from './loading';
import { ResManager } from './ResManager';

const manager = ResManager.instance();
afterEach(() => {
  manager.autoRelease = false;
});

async function show(path: string, sprite: Sprite): Promise<void> {
  setSpriteFrame(sprite, path);
  await expect.poll(() => sprite.frame?.name).toBe(path.split('/').at(-1));
}

test('while holders are counted, an asset without holders is released after some seconds, and can load again', async () => {
  useContent({ atlases: { 'res/sea': ['crab', 'eel'] } });
  const clock = ManualClock.install();
  const isLoaded = (name: string) => assets.get('frame', `res/sea/${name}`) !== null;
  const canvas = new Node();
  stage.show('test', canvas);
  const sprite = () => {
    const node = new Node();
    canvas.addChild(node);
    return node.addComponent(Sprite);
  };

  // This creates the counter, which registers its regular check with the clock at once, so the
  // manual clock has to be installed before.
  manager.autoRelease = true;
  const first = sprite();
  await show('res/sea/crab', first);
  // The copy becomes a holder of "crab" itself, so the picture outlives the first node, even for
  // much longer than the delay.
  const copy = manager.instantiateNode(first.node);
  canvas.addChild(copy);
  manager.destroyNode(first.node);
  clock.pass(20);
  expect(isLoaded('crab')).toBe(true);

  const second = sprite();
  await show('res/sea/eel', second);
  copy.destroy();
  // The last holder went at 20 seconds, so "crab" is due at 26. At 25 it is still there, and by 30
  // one of the checks, which run every 3 seconds, has released it.
  clock.pass(5);
  expect(isLoaded('crab')).toBe(true);
  clock.pass(5);
  expect([isLoaded('crab'), isLoaded('eel'), manager.getTextureUsage().count]).toEqual([false, true, 1]);
  second.node.destroy();
  clock.pass(10);
  expect([isLoaded('eel'), manager.getTextureUsage().count]).toEqual([false, 0]);

  manager.autoRelease = false;
  const third = sprite();
  await show('res/sea/crab', third);
  third.node.destroy();
  clock.pass(60);
  expect(isLoaded('crab')).toBe(true);
});
