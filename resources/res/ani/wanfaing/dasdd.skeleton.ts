/*
 * Shows a furnace over three flickering flames, with a lid that hops twice in each round. The
 * flames lie behind the body and the lid in front of it.
 */
import { picture } from '#art/draw';
import { flamePictures } from '#art/effects/flame';
import { furnaceBody, furnaceLid } from '#art/effects/furnace';
import { flicker } from '#art/effects/moves';
import { seatMark } from '#art/effects/seatMark';
import { ease, wave } from '#art/skeletons/motion';

/**
 * Shared by the mark, the body's wave and the flicker, so that they repeat together. The lid is
 * back at 0 by 0.92 and rests until the next round, which keeps the loop free of a jump.
 */
const duration = 1.2;
/**
 * Pictures through which each flame runs. They must match the names made with the prefix 'fire'
 * below; each flame gets a different last argument to its flicker.
 */
const flames = ['fire0', 'fire1', 'fire2'];

/** Shows that another player is making elixirs. */
export default seatMark({
  colour: '#3a6ad0',
  duration,
  endless: true,
  limbs: {
    ...Object.fromEntries(
      [-24, 0, 24].map((x, i) => [
        `flame${i}`,
        { on: 'mark', at: [x, 46] as const, scale: i === 1 ? 0.56 : 0.44, like: 'fire0', depth: 1 },
      ]),
    ),
    body: { on: 'mark', at: [0, 4], scale: 0.48, picture: picture(270, 240, furnaceBody), depth: 2 },
    lid: { on: 'mark', at: [0, -13], scale: 0.48, picture: picture(220, 130, furnaceLid, [110, 106]), depth: 3 },
  },
  pictures: flamePictures('fire', 66, 18),
  moves: {
    bones: {
      lid: { y: ease(0, 0, 0.14, 11, 0.3, 0, 0.6, 0, 0.74, 14, 0.92, 0), angle: ease(0, 0, 0.14, 7, 0.3, 0, 0.6, 0, 0.74, -8, 0.92, 0) },
      body: { scaleY: wave(duration, 0.03, { beats: 2, middle: 1 }) },
    },
    slots: Object.fromEntries([0, 1, 2].map((i) => [`flame${i}`, { picture: flicker(duration, flames, 0.08, i) }])),
  },
});
