import { line, oval, palette, picture, place, shape, slant } from '#art/draw';
import { star, ticket } from '#art/items';
import { diamond } from '#art/treasure';

const ink = palette.brownInk;

/** A coin, seen from the front and a little from above. */
const coin =
  oval(0, 3.5, 31, 31, ink) +
  oval(0, 3, 28, 28, '#a8560c') +
  oval(0, -1, 28, 28, slant('#fff6b8', '#ffd23e 40%', '#e08a14')) +
  oval(0, -1, 21, 21, '#c0700f') +
  oval(0, 0, 20, 20, slant('#ffcf4a', '#f5ab28')) +
  place(0, 0, shape(star(14.5), '#a8560c') + place(-0.8, -1.4, shape(star(13), '#fff2a8'))) +
  line('M-20 -12C-15 -21 -6 -25 3 -25', '#ffffffd0', 3.2);
/** A coin that lies flat. */
const flat = (x: number, y: number) =>
  place(x, y, oval(0, 4, 27, 12, ink) + oval(0, 3, 24, 9.5, '#b8660f') + oval(0, -1, 24, 9.5, slant('#fff6b8', '#ffd23e 45%', '#e08a14')));
const gold = flat(-16, 32) + flat(17, 33) + flat(-14, 24) + flat(18, 25) + place(1, -7, coin);

/** The three currencies: gold, diamonds and lottery tickets. */
export default {
  item_0: picture(96, 96, gold),
  item_1: picture(96, 96, diamond),
  item_2: picture(96, 96, ticket('#f0503a', shape(star(8.5), '#a8560c'))),
};
