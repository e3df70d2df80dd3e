/*
 * Draws a golden dolphin with a wreath of flowers and lets the swimmer bend it along its spine.
 * Fins and tail are separate parts with their own flap and lag, so they trail the body's wave. The
 * stars stream from behind it: their parts are merged into the dolphin's parts, and their motion
 * into the run animation, where the dolphin also leaps.
 */
import { down, line, oval, slant, smooth } from '#art/draw';
import { eyes } from '#art/skeletons/faces';
import { ease, together } from '#art/skeletons/motion';
import { moulded } from '#art/skeletons/moulded';
import { sparkle } from '#art/skeletons/sparkle';
import { stream } from '#art/skeletons/stream';
import { swimmer } from '#art/skeletons/swimmer';
import { trunk } from '#art/skeletons/trunk';

const ink = '#5a2408';
const width = 3.6;
const skin = slant('#fffce0', '#ffc93a 40%', '#d8760f');
const piece = moulded({ ink, width });
/**
 * The stars drift 190 backwards from the body and stay behind it.
 */
const stars = stream('star', {
  things: [sparkle(0, 0, 17, '#fff6b0'), sparkle(0, 0, 12, '#ffffff')],
  count: 6,
  from: [-60, -20],
  way: [-190, 10],
  swing: 46,
  turn: 90,
  behind: true,
});

/**
 * The outline runs from the snout along the back to the tail, then returns along the belly. It
 * ends at x -152, past the tail fin's front edge at -134, so the trunk covers the seam of the fin
 * behind it.
 */
const body = trunk({
  outline:
    '204,18 186,6 160,2 152,-14 140,-36 112,-54 70,-62 18,-60 -36,-46 -88,-27 -130,-11 -152,-5 -152,7 -130,11 -88,20 -36,36 18,50 70,56 114,52 146,38 172,30 198,28',
  paint: skin,
  ink,
  width,
  belly: '190,14 140,14 104,20 60,22 0,20 -60,12 -160,4',
  bellyPaint: down('#fffef2', '#ffe2b0'),
  marks:
    line(smooth('118,-6 84,-14 30,-12 -30,-16 -100,-8', false), '#b8560c60', 7) +
    line(smooth('96,-30 40,-36 -20,-28 -80,-14', false), '#fff6c080', 6),
  gloss: '136,-26 112,-44 66,-54 16,-51 -40,-38 -100,-19 -40,-30 16,-40 66,-38 102,-28',
});

/**
 * In the wreath, the step of 1.257 is a fifth of a full turn, which spaces five petals evenly
 * around a centre. The six flowers alternate between two pinks, and each sits 1.5 further forward
 * than the one above it.
 */
export default swimmer({
  body,
  beat: 1,
  swing: 30,
  waves: 0.5,
  spine: '48,0 26,0 4,0 -18,0 -40,0 -62,0 -84,0 -106,0 -128,0',
  parts: {
    ...stars.parts,
    tail: {
      drawing: piece(
        '-134,-6 -158,-32 -186,-52 -212,-56 -206,-30 -188,-6 -176,2 -190,12 -208,38 -212,58 -184,48 -156,28 -134,8',
        skin,
        line('M-150 -4L-200 -46M-150 6L-200 48', '#b8560c60', 4),
      ),
      joint: [-138, 0],
      behind: true,
      flap: 15,
      lag: 0.7,
    },
    dorsal: {
      drawing: piece(
        '44,-44 16,-66 0,-96 -20,-116 -20,-116 -26,-84 -40,-56 -54,-34',
        skin,
        line('M24 -52Q-4 -78 -16 -104', '#fff6c0b0', 4),
      ),
      joint: [0, -46],
      behind: true,
    },
    farFin: {
      drawing: piece('96,30 84,60 62,88 50,88 54,60 62,34', slant('#ffd86a', '#c86a10')),
      joint: [80, 34],
      behind: true,
      flap: 12,
      lag: 0.5,
    },
    fin: {
      drawing: piece('72,22 50,44 16,80 -14,102 -26,98 -20,72 2,42 30,20', skin, line('M50 34Q20 60 -10 88', '#fff6c0b0', 4)),
      joint: [50, 28],
      flap: 15,
      lag: 0.3,
    },
    // A wreath of coral flowers.
    wreath: {
      drawing: [-44, -26, -8, 10, 28, 42]
        .map(
          (y, i) =>
            [0, 1, 2, 3, 4]
              .map((k) =>
                oval(88 + i * 1.5 + Math.cos(k * 1.257) * 9, y + Math.sin(k * 1.257) * 9, 7.6, 7.6, i % 2 ? '#ff5a7a' : '#ff8ad0'),
              )
              .join('') + oval(88 + i * 1.5, y, 5, 5, '#fff6a0'),
        )
        .join(''),
      joint: [92, 0],
    },
    smile: {
      drawing: line(smooth('202,23 176,18 154,22 136,16 128,4', false), ink, 4) + oval(126, 20, 11, 7, '#ff7a5a90'),
      joint: [140, 14],
    },
    eye: eyes(134, -12, 14, { ink, iris: '#2a9ae8', skin: '#e8a02e' }),
  },
  // The tilt runs ahead of the height: the nose is up at 0.15 of the run, about level at the top
  // of the leap at 0.3, and down at 0.45 during the fall. Both return to 0, so the leap joins the
  // swimming without a jump. The bone whole is not among the parts above; it has to come from the
  // swimmer.
  own: ({ run }) => ({
    run: together(stars.run(run), {
      bones: {
        whole: {
          y: ease(0, 0, run * 0.3, 20, run * 0.6, -14, run, 0),
          angle: ease(0, 0, run * 0.15, 7, run * 0.45, -8, run * 0.8, 5, run, 0),
        },
      },
    }),
  }),
});
