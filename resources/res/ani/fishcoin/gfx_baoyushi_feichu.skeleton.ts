import { jadePictures } from '#art/effects/coin';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import gold from './gfx_baojinbi_feichu.skeleton';

/** Jade that bursts out of a fish in the time temple. */
export default { ...gold, pictures: { ...gold.pictures, ...jadePictures } } satisfies SkeletonSource;
