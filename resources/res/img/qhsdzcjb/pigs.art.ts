import { picture, place } from '#art/draw';
import { moneyPigs } from '#art/heroes/moneyPigs';
import { glint } from '#art/items';

/** The piggy banks that fill with gold, from the simplest to the richest. */
export default Object.fromEntries(
  moneyPigs.map((pig, i) => [
    `pig${i + 1}`,
    picture(300, 280, place(0, 126, pig) + (i ? glint(-58 - i * 8, -92 + i * 10, 8 + i * 2) + glint(84, 20, 7 + i) : '')),
  ]),
);
