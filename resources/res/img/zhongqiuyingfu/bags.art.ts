import { picture, place } from '#art/draw';
import { glint } from '#art/items';
import { closed, luckyBags } from '#art/moonBags';

/** The closed lucky bags of the full moon festival, from the ordinary to the legendary one. */
export default Object.fromEntries(
  luckyBags.map((bag, i) => [
    `${i + 1}`,
    picture(
      168,
      166,
      place(0, 74, closed(bag), { scale: 0.72 }) + (i > 0 ? glint(46, -22, 6 + i * 2) : '') + (i > 2 ? glint(-50, 12, 8) : ''),
    ),
  ]),
);
