/*
 * Builds a plesiosaur with a baby on its back. Neck and tail are drawn by one helper as flat tubes
 * and then bent into chains of bones by arms, while body, head and paddles are single pictures.
 * The head hangs on the last neck bone, so its angle has to undo the whole curve of the neck.
 * figure gathers the bones, two more eye pictures are added to its result, and the swim movement
 * then sways the chains and rows with the paddles.
 */
import { dots, line, oval, shape, slant, smooth, tube } from '#art/draw';
import { arms } from '#art/skeletons/arms';
import { creature } from '#art/skeletons/creature';
import { cut } from '#art/skeletons/cut';
import { eyes } from '#art/skeletons/faces';
import { figure } from '#art/skeletons/figure';
import { ease, wave } from '#art/skeletons/motion';
import { moulded } from '#art/skeletons/moulded';

const ink = '#4a0f3c';
const width = 3.8;
const hide = slant('#ffd8e8', '#f0609a 42%', '#8f1c78');
const belly = '#fff0d0';
const spot = '#6ff0e0c0';
const piece = moulded({ ink, width });

/** The shape of the neck and of the tail. Both are drawn lying flat to the left of their root. */
const long = (along: string, spots: string) => {
  // The tube comes back as one closed outline: first the points of the underside, then those of
  // the back. Cutting the list in half separates the two edges.
  const outline = tube(along);
  const [under, back] = [outline.slice(0, outline.length / 2), outline.slice(outline.length / 2)];
  // The ink is laid down first at double width, so the piece on top needs almost none of its own
  // and gets a width of 0.01. The light streak follows the back, moved 7 inwards and without its
  // two end points, so that it stays clear of the rounded ends.
  return (
    line(smooth(outline), ink, width * 2) +
    moulded({ ink, width: 0.01 })(outline, hide, line(smooth(under, false), belly, 20) + dots(spots, spot, 13)) +
    line(
      smooth(
        back.slice(1, -1).map(([x, y]) => [x, y + 7]),
        false,
      ),
      '#ffffff70',
      5,
    )
  );
};
const neckLine = '26,0,34 0,0,32 -40,0,26 -84,0,21 -128,0,18 -168,0,17 -196,0,17';
const tailLine = '30,0,34 0,0,32 -36,0,25 -76,0,18 -114,0,12 -146,0,7 -166,0,4';
/**
 * The neck is mirrored, which reverses the sense of its curl. That is why the sum for the head
 * adds the first angle and subtracts the later ones.
 */
const neck = arms(
  {
    drawing: long(neckLine, '-10,-12 -44,-8 -78,-9 -112,-6 -146,-7'),
    along: neckLine,
    ink,
    joints: [0, 24, 47, 69, 91, 112, 133, 154, 174],
  },
  { neck: { on: 'whole', at: [76, -14], angle: 222, mirrored: true, depth: 2, curl: [-14, -8, 10, 26] } },
);
const tail = arms(
  { drawing: long(tailLine, '-10,-14 -40,-10 -72,-8 -100,-5'), along: tailLine, ink, joints: [0, 22, 43, 64, 84, 104, 123, 142] },
  { tail: { on: 'whole', at: [-92, 2], angle: 8, depth: -1, curl: [4, -8, -14] } },
);

/** How far the end of the neck has turned. The head is turned back by as much, so that it looks forwards. */
const turned = Object.values(neck.limbs).reduce((sum, { angle = 0 }, i) => (i === 0 ? angle : sum - angle), 0);

const body = piece(
  '-112,4 -96,-34 -54,-62 0,-70 54,-58 92,-30 104,2 88,34 48,54 -4,60 -58,50 -96,30',
  hide,
  shape(smooth('-120,22 -60,34 0,38 60,30 110,6 110,80 -120,80'), belly) +
    dots('-70,-30 -40,-46 -8,-52 26,-46 56,-32 -52,-16 -18,-26 18,-22 50,-8 -84,-6', spot, 16),
);
/**
 * One drawing serves all four paddles; the others differ only in place, angle and scale.
 */
const paddle = piece('18,-12 28,8 12,34 -14,62 -50,88 -76,92 -74,72 -54,40 -30,12 -8,-12', hide, dots('2,14 -16,36 -38,58', spot, 11));
/** The plesiosaur's baby, which rides on its back. */
const baby =
  piece(
    '-34,8 -30,-14 -10,-22 10,-18 14,-40 8,-62 24,-80 48,-78 58,-62 48,-50 34,-48 36,-20 30,6 0,14',
    slant('#e8fff0', '#5fd8b8 42%', '#17788a'),
    dots('-14,-8 4,-6 20,-10', '#ffe07ac0', 8),
  ) +
  oval(38, -66, 8, 8.6, ink) +
  oval(38, -66, 6.4, 7, '#fff') +
  oval(40, -65, 3.8, 4.6, '#1d1020') +
  oval(38.6, -67.4, 1.5, 1.7, '#fff') +
  line('M44 -54Q50 -53 54 -57', ink, 2.6);

// The head looks to the right. Its neck is at (0,0).
const head = piece(
  '-26,18 -28,-10 -14,-34 12,-44 38,-40 62,-26 88,-16 96,0 86,14 54,20 22,24',
  hide,
  shape(smooth('10,10 50,6 100,-2 100,40 0,40'), belly) + dots('-8,-18 8,-32 -14,0', spot, 10),
);
const smile = line(smooth('94,2 66,8 40,8 26,0', false), ink, 3.8) + line('M84 -9L86 -7', ink, 5) + oval(24, 6, 9, 6, '#ff6a6a90');
const crest = piece(
  '-24,-6 -44,-24 -40,-44 -40,-44 -26,-40 -24,-62 -24,-62 -6,-52 6,-68 6,-68 16,-42',
  slant('#e8fff0', '#5fd8b8 42%', '#17788a'),
);
const look = eyes(26, -20, 13, { ink, iris: '#2fb8a8', skin: '#d04a88' });

/**
 * neck8 is the last of the nine neck bones, so adding or removing a neck joint means changing this
 * name. Crest, smile and eye hang on the head at 0 and share its origin; their depths of 5 and 7
 * put the crest behind the head and the face in front.
 */
const parts = figure({
  root: { at: [16, -34] },
  whole: { on: 'root', at: [16, -34] },
  ...tail.limbs,
  farPaddle: { on: 'whole', at: [60, 30], like: 'paddle', scale: 0.8, angle: 30, depth: -2 },
  farRudder: { on: 'whole', at: [-50, 34], like: 'paddle', scale: 0.66, angle: 20, depth: -2 },
  baby: { on: 'whole', at: [-24, -60], picture: cut(baby), depth: 0 },
  body: { on: 'whole', at: [0, 0], drawing: body, depth: 3 },
  ...neck.limbs,
  head: { on: 'neck8', at: -12, angle: turned - 4, mirrored: true, scale: 1.12, picture: cut(head), depth: 6 },
  crest: { on: 'head', at: 0, picture: cut(crest), depth: 5 },
  smile: { on: 'head', at: 0, picture: cut(smile), depth: 7 },
  eye: { on: 'head', at: 0, picture: cut(look.drawing), depth: 7 },
  paddle: { on: 'whole', at: [48, 36], angle: 1, picture: cut(paddle), depth: 8 },
  rudder: { on: 'whole', at: [-68, 34], like: 'paddle', angle: -8, scale: 0.78, depth: 8 },
});
// The eye is given as a plain cut picture here, so its shut and caught forms do not come along
// with it. They are added by hand under the name of the eye part with Shut and Caught behind it.
parts.pictures.eyeShut = cut(look.shut);
parts.pictures.eyeCaught = cut(look.caught);

export default creature({
  ...parts,
  beat: 1.9,
  // The front paddles lead and the rear ones follow with a lag of 0.4 to 0.5, which gives a rowing
  // stroke in two phases. The baby's stretching runs at double beat and does not depend on
  // strength.
  swim: (duration, beats, strength) => {
    const turn = (size: number, lag = 0) => ({ angle: wave(duration, size * strength, { beats, lag }) });
    return {
      duration,
      bones: {
        ...tail.swing(duration, 6 * strength, { beats, lag: 0.07 }),
        ...neck.swing(duration, 2.4 * strength, { beats, lag: 0.06 }),
        whole: { y: wave(duration, 8 * strength, { beats, lag: 0.2 }), ...turn(2.4) },
        paddle: turn(24),
        farPaddle: turn(20, 0.08),
        rudder: turn(16, 0.4),
        farRudder: turn(14, 0.5),
        head: turn(6, 0.6),
        baby: { ...turn(5, 0.4), scaleY: wave(duration, 0.06, { beats: beats * 2, middle: 1 }) },
      },
    };
  },
  // The head turns by 22 between 0.5 and 0.62 of the run and is back at rest by 0.72. In a run of
  // 10 seconds it holds the pose from 5 to 6.2.
  own: ({ run }) => ({
    run: { bones: { head: { angle: ease(0, 0, run * 0.4, 0, run * 0.5, 22, run * 0.62, 22, run * 0.72, 0, run, 0) } } },
  }),
});
