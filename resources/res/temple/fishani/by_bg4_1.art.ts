/*
 * Draws a single picture: a glow, a blurred moon with darker spots, and on top a ring of ribs held
 * by a hoop.
 */
import { hoop, lines, oval, picture, place } from '#art/draw';
import { blurred, worn } from '#art/sea/brush';
import { tones } from '#art/sea/ground';
import { shine } from '#art/sea/light';

// A ring of ribs with the moon inside. The white-bone lady floats in front of it.

const { light, colour, dark } = tones('#fff0dc', '#7a44a8', 0.44, '#2a0e4a');
/**
 * Starts at radius 196, close to the hoop of 194 that is drawn later and hides the root. Scaled by
 * 1.14, the tip reaches about 326, inside the picture's half width of 340.
 */
const rib = 'M0 -196Q26 -236 10 -286';
/**
 * 24 ribs at steps of 15 degrees close the circle. The strokes go from wide and dark to narrow and
 * light, which leaves an outline and a shine.
 */
const spokes = Array.from({ length: 24 }, (_, i) => place(0, 0, lines(rib, [dark, 22], [colour, 14], [light, 4]), { angle: i * 15 })).join(
  '',
);

export default {
  by_bg4_1: picture(
    680,
    680,
    shine(0, 0, 336, '#f0b0ff', 0.55) +
      blurred(2, oval(0, 0, 186, 186, '#f4dcff50') + oval(-50, -60, 40, 34, '#c890e838') + oval(60, 40, 56, 46, '#c890e838')) +
      place(0, 0, worn(4, 3, spokes + hoop(194, dark, 30) + hoop(194, colour, 20) + hoop(191, light, 5)), { scale: 1.14 }),
  ),
};
