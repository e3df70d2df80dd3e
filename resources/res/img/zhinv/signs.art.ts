import { picture, place } from '#art/draw';
import { hearts, rose } from '#art/effects/emblems/things';
import { plate } from '#art/festive';

/** Signs that show what the weaver girl is worth. The number is 8 above the middle. The fourth sign is for the highest worth. */
export default Object.fromEntries(
  ['#3a8ae0', '#8a4af0', '#e0508a', '#e02a3a'].map((colour, i) => {
    const ornament = i < 2 ? rose : hearts;
    return [
      `sign_${i + 1}`,
      picture(
        270,
        120,
        place(-92, -8, ornament, { scale: 0.5, angle: -8 }) +
          place(92, -8, ornament, { scale: 0.5, angle: 8, flip: true }) +
          place(0, 10, plate(92, 30, colour)),
        [135, 66],
      ),
    ];
  }),
);
