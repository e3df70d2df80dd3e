/*
 * Composes the title and corner of the vip theme and lets themed join them with the theme's
 * settings.
 */
import { onBothSides, place } from '#art/draw';
import { crown } from '#art/festive';
import { thing } from '#art/items';
import { crystal, feather, jewel, spangle } from '#art/windows/ornaments';
import { themed, titlePlate } from '#art/windows/themed';
import { themes } from '#prefab/kit/themes';

/**
 * The rows hold angle and length. The feathers start at one point and are 18 degrees apart, with
 * the longest near the middle of the fan.
 */
const wing = [
  [-34, 78],
  [-16, 90],
  [2, 94],
  [20, 82],
  [38, 64],
]
  .map(([angle = 0, long = 0]) => place(158, 6, feather(long), { angle }))
  .join('');

/** The theme "vip": a crown with golden wings. */
const title =
  onBothSides(wing) + titlePlate(themes.vip) + place(0, -50, crown(78)) + onBothSides(place(178, 0, jewel('#e070ff'), { scale: 0.8 }));

/**
 * The purple ground comes after the crystals to cover their feet, and the spangles go on top.
 */
const corner =
  place(12, 8, crystal(13, 92, '#c06aff'), { angle: -12 }) +
  place(46, 10, crystal(11, 66, '#ff7ae0'), { angle: 20 }) +
  place(28, 12, crystal(16, 112, '#a04af8'), { angle: 4 }) +
  place(66, 12, crystal(8, 40, '#c06aff'), { angle: 34 }) +
  thing('-20,18 -18,6 -4,-4 14,2 30,-6 48,2 66,-4 82,8 84,19 40,21', '#6a4a9c', 3.4) +
  place(8, 12, spangle(6.4)) +
  place(58, 10, spangle(8.2));

export default themed(themes.vip, title, corner);
