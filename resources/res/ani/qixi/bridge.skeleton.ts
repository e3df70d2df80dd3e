import { bridge, flutter } from '#art/magpieBridge';
import { figure } from '#art/skeletons/figure';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

/** The bridge of magpies on the roses' page. While roses fly over it, "pass" makes the birds hop one after the other. */
export default {
  ...figure(bridge),
  animations: { idle: flutter(3.2), pass: flutter(3.2, [0.5, 1.9]) },
} satisfies SkeletonSource;
