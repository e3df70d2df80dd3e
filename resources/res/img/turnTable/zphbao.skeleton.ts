import { picture, place, shape } from '#art/draw';
import { rings, sector } from '#art/effects/rings';
import { treasureBurst } from '#art/effects/treasureBurst';

/** A field of a ring. */
const field = (colour: string) =>
  picture(
    76,
    54,
    place(
      0,
      96,
      shape(sector(78, 114, -17, 17), '#5a2a08') +
        shape(sector(82, 110, -14.5, 14.5), colour) +
        shape(sector(104, 110, -14.5, 14.5), '#ffffff70'),
    ),
  );

/** The burst when the roulette table appears, and when it disappears. */
export default treasureBurst('animation', { things: rings.flatMap(({ colours }) => colours.slice(0, 2).map(field)), size: 1.15 });
