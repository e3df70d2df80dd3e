import { across, dots, line, oval, palette, picture, place, polygon, shape, slant, solid } from '../../../../tools/art/draw';
import { star, ticket } from '../../../../tools/art/items';

const ink = palette.brownInk;

/** Seen from the front, a little from above. */
const coin =
  oval(0, 3.5, 31, 31, ink) +
  oval(0, 3, 28, 28, '#a8560c') +
  oval(0, -1, 28, 28, slant('#fff6b8', '#ffd23e 40%', '#e08a14')) +
  oval(0, -1, 21, 21, '#c0700f') +
  oval(0, 0, 20, 20, slant('#ffcf4a', '#f5ab28')) +
  place(0, 0, shape(star(14.5), '#a8560c') + place(-0.8, -1.4, shape(star(13), '#fff2a8'))) +
  line('M-20 -12C-15 -21 -6 -25 3 -25', '#ffffffd0', 3.2);
/** Lying flat. */
const flat = (x: number, y: number) =>
  place(x, y, oval(0, 4, 27, 12, ink) + oval(0, 3, 24, 9.5, '#b8660f') + oval(0, -1, 24, 9.5, slant('#fff6b8', '#ffd23e 45%', '#e08a14')));
const gold = flat(-16, 32) + flat(17, 33) + flat(-14, 24) + flat(18, 25) + place(1, -7, coin);

const facets = (points: string, paint: string) => shape(polygon(points), paint);
const diamonds =
  solid(polygon('-24,-30 24,-30 40,-9 0,38 -40,-9'), across('#6fe4ff', '#c8f8ff 45%', '#2a9cf0'), '#0b2f6b', 4) +
  facets('-24,-30 -14,-9 -40,-9', '#a8f0ffb0') +
  facets('24,-30 14,-9 40,-9', '#1f7fe0a0') +
  facets('-14,-9 14,-9 0,-30', '#ffffffc0') +
  facets('-14,-9 0,38 -40,-9', '#38b8f890') +
  facets('14,-9 0,38 40,-9', '#0f5cc8a0') +
  line('M-24 -30L-14 -9L0 -30L14 -9L24 -30M-38 -9L38 -9M-14 -9L0 36L14 -9', '#ffffff80', 1.8) +
  dots([[-20, -20]], '#ffffff', 5);

/** The three kinds of money: gold, diamonds and lottery tickets. */
export default {
  item_0: picture(96, 96, gold),
  item_1: picture(96, 96, diamonds),
  item_2: picture(96, 96, ticket('#f0503a', shape(star(8.5), '#a8560c'))),
};
