/*
 * Checks that the art named in the cannon table exists, with one test per row. Rows of type 0 need
 * a skeleton, a picture, a bullet and net frames, while rows of type 1 need only a skeleton and a
 * picture.
 */
import { expect, test } from 'vitest';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import rows from '../../resources/config/CfgCannonAndWing.json';
import cannons from '../../resources/res/img/pao/cannons.art';
import wings from '../../resources/res/img/wing/wings.art';
import bullets from '../../resources/res/ui/zidan/bullets.art';

/**
 * The keys are full paths from the project root, so the tests add `/resources/` and the file's
 * ending to the paths in the table.
 */
const skeletons = import.meta.glob<SkeletonSource>('/resources/res/ani/{pao,wing}/*.skeleton.ts', { eager: true, import: 'default' });
const nets = import.meta.glob<Record<string, string>>('/resources/res/ui/wang*/*.art.ts', { eager: true, import: 'default' });

const looks = rows.map(({ ItemId, CannonType, AniPath, Bullet, NetFrame, NetAtlas }) => ({
  ItemId,
  CannonType,
  AniPath,
  Bullet,
  last: NetFrame[1] ?? 0,
  NetAtlas,
}));

test.each(looks.filter((row) => row.CannonType === 0))('cannon $ItemId has all its art', ({ ItemId, AniPath, Bullet, last, NetAtlas }) => {
  const skeleton = skeletons[`/resources/${AniPath}.skeleton.ts`];
  expect(skeleton?.animations).toHaveProperty('stand');
  // Exactly one event may exist, at whatever time.
  expect(skeleton?.animations.animation?.events).toEqual([[expect.any(Number), 'fire']]);
  expect(cannons).toHaveProperty(AniPath.slice('res/ani/pao/'.length));
  expect(bullets).toHaveProperty(Bullet);

  // The cannons of the first levels have a single picture of the open net. The others play all frames from 0 on.
  const id = ItemId % 90000;
  // Both ends count: a `last` of 8 asks for nine frames, 0 to 8.
  const frames = id <= 5 ? [1] : Array.from({ length: last + 1 }, (_, i) => i);
  // Extra frames are allowed, but a net file that isn't found gives an empty list and fails.
  expect(Object.keys(nets[`/resources/${NetAtlas}/nets.art.ts`] ?? {})).toEqual(
    expect.arrayContaining(frames.map((frame) => `wang_v${id}_${frame}`)),
  );
});

test.each(looks.filter((row) => row.CannonType === 1))('wing $ItemId has all its art', ({ AniPath }) => {
  expect(Object.keys(skeletons[`/resources/${AniPath}.skeleton.ts`]?.animations ?? {})).toEqual(['start', 'standby']);
  expect(wings).toHaveProperty(AniPath.slice('res/ani/wing/'.length));
});
