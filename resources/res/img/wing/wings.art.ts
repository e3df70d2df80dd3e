import { portrait } from '../../../../tools/art/cannons/portrait';
import { picture, place } from '../../../../tools/art/draw';
import fish_wing_10302 from '../../ani/wing/fish_wing_10302.skeleton';
import fish_wing_10303 from '../../ani/wing/fish_wing_10303.skeleton';
import fish_wing_10304 from '../../ani/wing/fish_wing_10304.skeleton';
import fish_wing_10305 from '../../ani/wing/fish_wing_10305.skeleton';
import fish_wing_10306 from '../../ani/wing/fish_wing_10306.skeleton';
import fish_wing_10307 from '../../ani/wing/fish_wing_10307.skeleton';
import fish_wing_10313 from '../../ani/wing/fish_wing_10313.skeleton';

const wings = { fish_wing_10302, fish_wing_10303, fish_wing_10304, fish_wing_10305, fish_wing_10306, fish_wing_10307, fish_wing_10313 };

/** Pairs of wings, for lists. */
export default Object.fromEntries(
  Object.entries(wings).map(([name, skeleton]) => {
    const scale = 0.6;
    const pair = place(0, 0, portrait(skeleton, 'l'), { scale, flip: true }) + place(0, 0, portrait(skeleton, 'r'), { scale });
    return [name, picture(220, 170, pair, [110, 106])];
  }),
);
