/*
 * Checks a skeleton's data and draws its pictures, then joins the data with the resulting frames
 * and origins in one JSON file. Problems from checking and drawing are thrown together, but a
 * source that can't be loaded, or whose `pictures` are malformed, fails before either starts.
 */
import { join } from 'node:path';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { skeletonFile } from '#engine/animation/skeletonFile';
import { picturesOf } from './buildAtlas';
import { ContentError, problemsOf } from './ContentError';
import { drawAtlas } from './drawAtlas';
import { skeletonProblems } from './skeletonProblems';
import type { Builder } from './Unit';

export const buildSkeleton: Builder = async (unit, tools) => {
  const { path } = unit;
  const [source = ''] = unit.files;
  // The SVG texts are split off here, so `data` goes to `skeletonFile` without them.
  const { pictures, ...data } = (await tools.pool.load(join(tools.root, source))) as SkeletonSource;
  const drawings = new Map(Object.entries(picturesOf(pictures)).map(([name, svg]) => [name, { svg, source }]));
  const problems = skeletonProblems({ pictures, ...data }).map((problem) => `${source}: ${problem}`);
  const drawn = await drawAtlas(unit, drawings, tools).catch((error) => void problems.push(...problemsOf(error, source)));
  if (!drawn || problems.length > 0) throw new ContentError(problems);
  return { [path]: tools.write(`${path}.json`, JSON.stringify(skeletonFile(data, drawn))) };
};
