import { picture, place } from '#art/draw';
import { koi, pig } from '#art/effects/emblems/animals';
import { crown, gems, lantern } from '#art/effects/emblems/things';
import { bossFace } from '#art/fishIcon';
import wealth from '../../ani/heroes/wealth.skeleton';

const symbol = (drawing: string, scale = 1.35) => picture(150, 150, place(0, 4, drawing, { scale }));

/** The symbols on the golden pig's reels: the god of wealth, and then the others from the least to the most valuable. */
export default {
  pig_1: bossFace(wealth, [1.5, 0, 0.3]),
  pig_2: symbol(koi),
  pig_3: symbol(lantern),
  pig_4: symbol(gems),
  pig_5: symbol(crown),
  pig_6: symbol(pig),
};
