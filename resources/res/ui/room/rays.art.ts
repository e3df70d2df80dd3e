import { picture } from '#art/draw';
import { sunburst } from '#art/festive';

export default {
  /** Rays that turn behind the fish that brings the laser. */
  fish_rays: picture(200, 200, sunburst(98, 12)),
};
