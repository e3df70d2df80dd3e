/*
 * Draws a humpback whale with a starry back and passes it to `swimmer` as a trunk with fins,
 * barnacles and two streams. One stream sends out sound rings and the other musical notes, both
 * from near the mouth. A stream is used in two places: its parts go into `parts`, and its movement
 * is merged into `run`. Leaving out either half would separate the pictures from their motion.
 */
import { blend, dots, down, line, lines, oval, shape, slant, smooth } from '#art/draw';
import { barnacles } from '#art/skeletons/barnacles';
import { eyes } from '#art/skeletons/faces';
import { together, wave } from '#art/skeletons/motion';
import { moulded } from '#art/skeletons/moulded';
import { sparkle } from '#art/skeletons/sparkle';
import { stream } from '#art/skeletons/stream';
import { swimmer } from '#art/skeletons/swimmer';
import { trunk } from '#art/skeletons/trunk';

const ink = '#141247';
const width = 3.6;
const skin = slant('#b9c8ff', '#5c6cf0 36%', '#2c2a9c');
const cream = down('#fffaf0', '#ffe8cc 70%', '#ffc8a0');
const piece = moulded({ ink, width });

/**
 * Six curves fan out over the throat. At the front they lie 10 apart in height, from 24 to 74, and
 * at the rear only 7 apart, from 20 to 55, so they draw together towards the tail.
 */
const grooves = [0, 1, 2, 3, 4, 5].map((i) =>
  smooth(`${188 - i * 9},${24 + i * 10} ${130 - i * 6},${42 + i * 9} 60,${44 + i * 8} 0,${36 + i * 7} -50,${20 + i * 7}`, false),
);
/** A star on the whale's back, which looks like the night sky. */
const star = (x: number, y: number, r: number) => sparkle(x, y, r, '#ffe27a');
/**
 * The corners of the line are the centres of the six stars, in the same order. A star that moves
 * needs its corner moved too. The line comes first, so the stars cover its bends.
 */
const sky =
  line('M-112 -26L-76 -34L-44 -22L-6 -44L30 -22L52 -42', '#ffe27a70', 2.4) +
  star(-112, -26, 7) +
  star(-76, -34, 10) +
  star(-44, -22, 8) +
  star(-6, -44, 13) +
  star(30, -22, 9) +
  star(52, -42, 11) +
  dots('-92,-14 -60,-8 -28,-38 -22,-10 10,-8 12,-54 40,-56 -58,-44 24,-2 130,-30 116,-42 148,-20', '#dfe8ff', 4.4) +
  dots('-98,-36 -36,-2 -10,-26 46,-6 30,-44 140,-36', '#dfe8ff', 2.8);

/**
 * The sky is added after the grooves and so lies over them. The grooves are separate open paths,
 * joined into one string so that a single line call draws them.
 */
const body = trunk({
  outline:
    '196,2 190,-20 166,-38 124,-54 72,-66 20,-68 -28,-60 -76,-48 -114,-40 -144,-38 -160,-42 -160,-28 -160,-28 -140,-16 -106,2 -66,28 -20,54 30,74 84,84 134,76 176,52 196,24',
  paint: skin,
  ink,
  dusk: '#4a2aa8',
  width,
  belly: '204,6 172,16 136,24 104,20 60,22 10,18 -50,8 -120,-14 -170,-28',
  bellyPaint: cream,
  marks: line(grooves.join(''), '#d9806a', 3) + sky,
  gloss: '170,-28 126,-44 72,-56 20,-58 -60,-44 20,-46 76,-45 126,-36',
});

const flipper = piece(
  '70,34 50,30 30,40 14,56 4,58 -6,72 -18,76 -26,92 -40,98 -50,116 -64,124 -66,134 -50,134 -20,124 14,106 44,82 66,58',
  slant('#b9c8ff', '#5c6cf0 45%', '#2c2a9c'),
  shape(smooth('-70,140 -20,116 20,92 56,56 80,40 60,100 0,140'), '#ffe3c0') + line('M40 50L4 84M20 66L-20 100', `${ink}50`, 3),
);
const fluke = piece(
  '-146,-42 -162,-52 -170,-76 -190,-100 -218,-112 -214,-92 -216,-76 -206,-58 -196,-48 -212,-36 -222,-18 -238,-4 -236,14 -208,10 -184,-4 -164,-22 -146,-28',
  skin,
  shape(smooth('-196,-48 -214,-36 -240,0 -236,20 -200,12 -216,-12'), '#ffe3c060') +
    line('M-156 -40Q-190 -70 -212 -104M-158 -32Q-200 -22 -230 8', `${ink}60`, 3),
);

const arc = 'M0 -30Q18 0 0 30';
const ring = lines(arc, ['#1f4fc0', 10], ['#8ff4ff', 6], ['#ffffff', 2.4]);
/**
 * The heads go between the dark and the bright stroke of the stem. The bright stroke then runs
 * into the head without a dark edge across the join.
 */
const note = (d: string, heads: string) => line(d, '#5a2a00', 9) + heads + line(d, '#ffe27a', 4.4);
const head = (x: number, y: number) => oval(x, y, 10, 8, '#5a2a00') + oval(x, y, 7.6, 5.6, '#ffe27a');
const notes = [note('M6 10L6 -18Q10 -8 18 -6', head(0, 10)), note('M-6 10L-6 -16L16 -20L16 6', head(-12, 11) + head(10, 7))];
/**
 * The ring is 60 high, so it grows from 30 to 114 as it moves away from the whale. It starts at x
 * = 206, just in front of the body, which ends at 196.
 */
const song = stream('song', {
  things: [ring],
  count: 4,
  from: [206, 4],
  way: [110, -18],
  grow: [0.5, 1.9],
  rounds: 2,
});
/**
 * The parts of both streams are spread into one object, so the two need different names to keep
 * their keys apart.
 */
const tune = stream('note', {
  things: notes,
  count: 4,
  from: [196, -22],
  way: [70, -96],
  swing: 20,
  grow: [0.5, 1.25],
  turn: 30,
  rounds: 1,
});

/**
 * The spine climbs from y = 0 to -34 towards the rear, following the raised tail, and ends two
 * units before the fluke's joint.
 */
export default swimmer({
  body,
  beat: 1.8,
  swing: 20,
  waves: 0.45,
  spine: '40,0 18,-3 -4,-6 -26,-10 -48,-15 -70,-20 -92,-25 -112,-29 -130,-32 -146,-34',
  parts: {
    farFlipper: {
      drawing: piece('96,58 80,62 70,84 62,112 70,118 92,104 112,78', skin),
      joint: [94, 62],
      behind: true,
      flap: 10,
      lag: 0.6,
    },
    fluke: { drawing: fluke + barnacles('-206,-92,6 -196,-84,4', ink), joint: [-148, -34], behind: true, flap: 16, lag: 0.75 },
    dorsal: { drawing: piece('-22,-56 -44,-76 -62,-80 -58,-66 -66,-48', skin), joint: [-44, -56], behind: true },
    mouth: {
      drawing:
        line(smooth('198,4 172,15 138,23 108,19 90,4', false), ink, 4.4) + line('M62 2Q66 10 76 12M58 -30Q72 -42 92 -40', `${ink}80`, 3.2),
      joint: [110, 16],
    },
    eye: eyes(84, -14, 14, { ink, iris: '#6fe6ff', skin: blend('#5c6cf0', ink, 0.2) }),
    barnacles: {
      drawing: barnacles('182,-24,8 168,-34,6 176,-14,4.5 150,66,8 134,74,6 164,58,5 120,72,4 30,-62,6 18,-58,4', ink),
      joint: [150, 0],
    },
    flipper: { drawing: flipper + barnacles('10,62,6 -2,72,4.5 -34,100,5', ink), joint: [56, 44], flap: 13, lag: 0.3 },
    ...tune.parts,
    ...song.parts,
  },
  // `together` takes two animations, so it is nested to merge three. The waves use whole numbers
  // of beats, 4 and 2, so they end where they began and the loop closes. The fluke's height varies
  // around 0.9, from 0.68 to 1.12.
  own: ({ run }) => ({
    run: together(together(song.run(run), tune.run(run)), {
      bones: {
        fluke: { scaleY: wave(run, 0.22, { beats: 4, lag: 0.95, middle: 0.9 }) },
        whole: { y: wave(run, 6, { beats: 2 }), angle: wave(run, 2.5, { beats: 2, lag: 0.2 }) },
      },
    }),
  }),
});
