/*
 * Checks that a picture of a prefab behind the start screen is loaded when that screen goes away,
 * and not at all if its node is gone by then.
 */
import { expect, test } from 'vitest';
import { arrival, useContent } from '#common/testing/content';
import { assets } from '#engine/assets/Assets';
import { Sprite } from '#engine/draw/Sprite';
import { startScreen } from '#engine/host/startScreen';
import { prefab } from '#prefab/kit/index';

test('behind the start screen, only pictures that players will see are loaded', async () => {
  useContent({ atlases: { hidden: ['left', 'stays'] } });
  startScreen.isUp = true;
  const [left, stays] = ['left', 'stays'].map((name) =>
    prefab(null, ({ Node, Picture }) => (
      <Node>
        <Picture src={`hidden/${name}` as never} />
      </Node>
    ))
      .hidden()
      .instantiate(),
  );
  await arrival();
  // Has to happen before `leave`: the postponed load checks whether its component is still valid
  // before it requests the picture.
  left?.destroy();
  startScreen.leave();
  await arrival();
  expect(assets.present).toEqual(['frame:hidden/stays']);
  expect(stays?.getComponentInChildren(Sprite)?.frame?.name).toBe('stays');
});
