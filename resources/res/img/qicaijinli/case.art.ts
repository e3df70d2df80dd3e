import { inset, picture, place } from '../../../../tools/art/draw';
import { digitCase } from '../../../../tools/art/effects/digitCase';
import { koi } from '../../../../tools/art/effects/emblems/animals';

/** The seven-colour koi beside its four digits. */
export default {
  qicaijinli_1: picture(
    540,
    250,
    place(0, 33, digitCase({ windows: [-180, -110, -40, 30], half: 32, high: 38, colour: '#e0302c' })) +
      place(138, 14, inset(picture(110, 110, koi), 'k'), { scale: 1.6 }),
  ),
};
