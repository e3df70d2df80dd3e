/*
 * Makes one list picture for each export of the wings module, under the same name, so whatever
 * that module exports must be a skeleton.
 */
import { portrait } from '#art/cannons/portrait';
import * as wings from '#art/cannons/wings';
import { picture, place } from '#art/draw';

/** Pictures of pairs of wings, for lists. */
export default Object.fromEntries(
  Object.entries(wings).map(([name, skeleton]) => {
    const scale = 0.6;
    const pair = place(0, 0, portrait(skeleton, 'l'), { scale, flip: true }) + place(0, 0, portrait(skeleton, 'r'), { scale });
    return [name, picture(220, 170, pair, [110, 106])];
  }),
);
