import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { jadePictures } from '../../../../tools/art/effects/coin';
import gold from './gfx_baojinbi_feichu.skeleton';

/** Jade that bursts out of a fish in the time temple. */
export default { ...gold, pictures: { ...gold.pictures, ...jadePictures } } satisfies SkeletonSource;
