import type { SkeletonSource } from '#engine/animation/SkeletonSource';
import { bridge, flutter } from '../../../../tools/art/magpieBridge';
import { figure } from '../../../../tools/art/skeletons/figure';

/** The magpies' bridge, a page's ornament. While roses fly over it, "pass" lets a hop run through the birds. */
export default {
  ...figure(bridge),
  animations: { idle: flutter(3.2), pass: flutter(3.2, [0.5, 1.9]) },
} satisfies SkeletonSource;
