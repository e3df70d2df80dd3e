import { join } from 'node:path';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import type { SkeletonFile } from '#engine/assets/Content';
import { picturesOf } from './buildAtlas';
import { ContentError, problemsOf } from './ContentError';
import { skeletonProblems } from './skeletonProblems';
import type { Builder } from './Unit';
import { renderPictures, writeAtlas } from './writeAtlas';

export const buildSkeleton: Builder = async ({ path, files, detail }, tools) => {
  const [source = ''] = files;
  const { pictures, ...data } = (await tools.pool.load(join(tools.root, source))) as SkeletonSource;
  const drawings = new Map(Object.entries(picturesOf(pictures)).map(([name, svg]) => [name, { svg, source }]));
  const problems = skeletonProblems({ pictures, ...data }).map((problem) => `${source}: ${problem}`);
  const rendered = await renderPictures(drawings, tools.pool, detail).catch((error) => void problems.push(...problemsOf(error, source)));
  if (!rendered || problems.length > 0) throw new ContentError(problems);
  const file: SkeletonFile = {
    data,
    atlas: await writeAtlas(path, rendered, tools.write),
    origins: Object.fromEntries(rendered.map(({ name, origin }) => [name, origin])),
  };
  return { [path]: tools.write(`${path}.json`, JSON.stringify(file)) };
};
