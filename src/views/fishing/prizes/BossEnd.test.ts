/*
 * Loads the skeleton behind each entry of looks and checks that it has both named animations, so a
 * wrong path or name fails here.
 */
import { resolve } from 'node:path';
import { expect, test } from 'vitest';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { looks } from './BossEnd';

test.each(Object.entries(looks))('boss %s can play its own end', async (_kind, { skeleton, moves, dies }) => {
  const { default: source } = (await import(resolve('resources', `${skeleton}.skeleton.ts`))) as { default: SkeletonSource };
  expect(Object.keys(source.animations)).toEqual(expect.arrayContaining([moves, dies]));
});
