/*
 * Draws two kinds of weapon, each in two colourings. Both builders draw the weapon upright around
 * the origin and hand the result to leaning, which tilts it and makes the icon, so the shapes need
 * no slanted coordinates.
 */
import { line, place } from '#art/draw';
import { glint, icon, post, thing } from '#art/items';

/**
 * The glint is added after the turn, so it stays at 28, -20 for each weapon. The scale shortens
 * the rake's pole from 47 below the middle to about 44.
 */
const leaning = (drawing: string) => icon(place(0, 0, drawing, { angle: 40, scale: 0.94 }) + glint(28, -20, 8));

/** A staff with heavy ends. */
const cudgel = (metal: string, ends: string) =>
  leaning(
    post('-6,-30 -6,-30 6,-30 6,-30 6,30 6,30 -6,30 -6,30', metal) +
      line('M-4 -10L4 -16M-4 0L4 -6M-4 10L4 4M-4 20L4 14', '#ffffff90', 2.4) +
      [-1, 1]
        .map((end) =>
          place(
            0,
            end * 35,
            post('-11,-11 -11,-11 11,-11 11,-11 11,11 11,11 -11,11 -11,11', ends) +
              post('-13,-3 -13,-3 13,-3 13,-3 13,3 13,3 -13,3 -13,3', metal, 2.6),
          ),
        )
        .join(''),
  );

/** A rake with nine teeth. */
const rake = (metal: string, pole: string) =>
  leaning(
    post('-4.5,-26 -4.5,-26 4.5,-26 4.5,-26 4.5,47 4.5,47 -4.5,47 -4.5,47', pole, 3.2) +
      [-28, -21, -14, -7, 0, 7, 14, 21, 28]
        .map((x) =>
          thing(
            [
              [x - 2.6, -22],
              [x - 2.6, -22],
              [x + 2.6, -22],
              [x + 2.6, -22],
              [x * 1.06, 2],
              [x * 1.06, 2],
            ],
            '#e8f2ff',
            2.4,
          ),
        )
        .join('') +
      post('-34,-34 -34,-34 34,-34 34,-34 32,-20 32,-20 -32,-20 -32,-20', metal) +
      post('-9,-42 -9,-42 9,-42 9,-42 9,-14 9,-14 -9,-14 -9,-14', metal, 3) +
      line('M-28 -30L-12 -30M14 -30L26 -30', '#ffffffa0', 3),
  );

/**
 * The two colours mean different things: a cudgel takes its shaft and then its ends, a rake its
 * head and then its pole. The rake's teeth keep their pale colour in both versions.
 */
export default {
  /** The staff and the rake made of jade, and those made of gold. */
  item_10061: cudgel('#4fd08a', '#ffbb2c'),
  item_10062: rake('#4fd08a', '#a86a3a'),
  item_10063: cudgel('#f0402e', '#ffc62e'),
  item_10064: rake('#ffc62e', '#c8402e'),
};
