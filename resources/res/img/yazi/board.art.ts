import { picture, place } from '#art/draw';
import { digitCase } from '#art/effects/digitCase';
import { duck } from '#art/effects/emblems/animals';

/** The duck's case for four digits, with room for a line of text above them. The room shows it 1.6 times as large. */
export default {
  yaziDi: picture(
    330,
    220,
    place(0, 17, digitCase({ windows: [-74, -24, 26, 76], half: 22, high: 27, colour: '#f08a1e' })) + place(-128, 4, duck, { scale: 0.8 }),
  ),
};
