/*
 * Builds the title and corner of the ice theme from crystals, icicles and snow, and hands them to
 * themed.
 */
import { onBothSides, place } from '#art/draw';
import { crystal, icicle, snow, snowflake } from '#art/windows/ornaments';
import { themed, titlePlate } from '#art/windows/themed';
import { themes } from '#prefab/kit/themes';

/**
 * The rows hold angle, half width and height. The crystals share one foot point, so the angles
 * spread them like a fan.
 */
const crystals = [
  [44, 12, 62],
  [72, 13, 70],
  [98, 10, 52],
]
  .map(([angle = 0, half = 0, tall = 0]) => place(170, 4, crystal(half, tall, '#7ad0ff'), { angle }))
  .join('');
/**
 * The rows hold x and length. The title mirrors them, so five rows give ten icicles.
 */
const icicles = [
  [40, 10],
  [62, 17],
  [88, 11],
  [118, 15],
  [146, 9],
]
  .map(([x = 0, long = 0]) => place(x, 32, icicle(long)))
  .join('');
/**
 * The points follow the upper edge from left to right, then return along the ragged lower edge.
 */
const cap = snow(
  '-172,-22 -176,-38 -150,-46 -112,-42 -70,-48 -30,-44 0,-48 30,-44 74,-48 112,-42 150,-46 176,-38 172,-22 156,-28 138,-20 120,-29 92,-27 74,-20 56,-29 20,-30 0,-27 -26,-30 -54,-24 -72,-30 -96,-20 -118,-29 -142,-27 -156,-18',
);

/** The theme "ice": snow on the title, and ice beside it. */
const title = onBothSides(crystals) + onBothSides(icicles) + titlePlate(themes.ice) + cap + place(0, -54, snowflake(26));

const corner =
  place(8, 4, crystal(13, 84, '#7ad0ff'), { angle: -14 }) +
  place(46, 6, crystal(10, 62, '#a8e4ff'), { angle: 18 }) +
  place(26, 6, crystal(15, 104, '#5ab8ff'), { angle: 2 }) +
  snow('-20,18 -22,2 -6,-12 12,-8 28,-20 48,-12 62,-14 82,0 92,16 60,20 20,20');

export default themed(themes.ice, title, corner);
