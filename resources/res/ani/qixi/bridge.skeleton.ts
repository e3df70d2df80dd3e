import { bridge, flutter } from '#art/magpieBridge';
import { figure } from '#art/skeletons/figure';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/** The magpies' bridge, a page's ornament. While roses fly over it, "pass" lets a hop run through the birds. */
export default {
  ...figure(bridge),
  animations: { idle: flutter(3.2), pass: flutter(3.2, [0.5, 1.9]) },
} satisfies SkeletonSource;
