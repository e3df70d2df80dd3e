import { picture, place } from '#art/draw';
import { seatMark } from '#art/effects/seatMark';
import { boxFront, boxLid } from '#art/effects/surpriseBox';
import { ease, sharp } from '#art/skeletons/motion';

/** Shows that another player is opening a surprise box. */
export default seatMark({
  colour: '#2a9ae0',
  duration: 1.4,
  limbs: {
    box: { on: 'mark', at: [0, 46] },
    front: { on: 'box', at: [0, 46], scale: 0.5, picture: picture(190, 150, place(0, -78, boxFront), [95, 128]), depth: 1 },
    lid: { on: 'box', at: [0, -13], scale: 0.5, picture: picture(220, 130, boxLid, [110, 94]), depth: 2 },
  },
  moves: {
    bones: {
      box: {
        x: sharp(0.5, 0, 0.55, -3, 0.6, 3, 0.65, -3, 0.7, 3, 0.75, 0, 0.95, 0, 1, -3, 1.05, 3, 1.1, -2, 1.15, 0),
        scaleY: ease(0, 0.7, 0.2, 1.12, 0.32, 0.94, 0.42, 1),
      },
      lid: {
        y: ease(0.5, 0, 0.62, 9, 0.76, 0, 0.95, 0, 1.07, 13, 1.2, 3),
        angle: ease(0.5, 0, 0.62, 6, 0.76, 0, 0.95, 0, 1.07, -9, 1.2, -5),
      },
    },
  },
});
