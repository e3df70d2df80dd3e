import * as cannons from '../../../../tools/art/cannons/all';
import { portrait } from '../../../../tools/art/cannons/portrait';
import { picture } from '../../../../tools/art/draw';

/** Cannons standing still, for lists. */
export default Object.fromEntries(
  Object.entries(cannons).map(([name, skeleton]) => [
    name,
    picture(230, 250, portrait(skeleton), [115, 155 + (skeleton.bones[0]?.y ?? 0)]),
  ]),
);
