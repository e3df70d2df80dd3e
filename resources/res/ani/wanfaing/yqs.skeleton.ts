/*
 * Sways a small tree around its foot in an endless loop.
 */
import { picture, place } from '#art/draw';
import { seatMark } from '#art/effects/seatMark';
import { sapling } from '#art/skeletons/moneyTree';
import { wave } from '#art/skeletons/motion';

/**
 * The mark and the sway must share this length, or the loop would jump.
 */
const duration = 1.2;

/** Shows that another player is shaking a money tree. */
export default seatMark({
  colour: '#7a4ae0',
  duration,
  endless: true,
  limbs: { tree: { on: 'mark', at: [0, 42], scale: 1.1, picture: picture(110, 110, place(0, -40, sapling), [55, 96]), depth: 1 } },
  moves: { bones: { tree: { angle: wave(duration, 7, { beats: 4 }) } } },
});
