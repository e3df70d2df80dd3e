import * as cannons from '#art/cannons/all';
import { portrait } from '#art/cannons/portrait';
import { picture } from '#art/draw';

/** Still pictures of cannons, for lists. */
export default Object.fromEntries(
  Object.entries(cannons).map(([name, skeleton]) => [
    name,
    picture(230, 250, portrait(skeleton), [115, 155 + (skeleton.bones[0]?.y ?? 0)]),
  ]),
);
