/*
 * Builds the drawings of a winged figure with a scythe, hangs them on a tree of bones and exports
 * the result as a creature with its movements. The helpers near the top turn points and colours
 * into drawing strings. `figure` then gives the drawings a parent, a place and a depth, and `swim`
 * and `own` move the bones by the names set there. The drawings are constants computed once, when
 * the module loads, so a helper must stand above the first constant that calls it. The falling
 * feathers come from a `stream`, which supplies both parts for the figure and a movement for the
 * `run` loop.
 */
import { ball, down, eachSide, glow, line, lines, oval, type Point, shape, slant, smooth, tube } from '#art/draw';
import { creature } from '#art/skeletons/creature';
import { cut } from '#art/skeletons/cut';
import { figure } from '#art/skeletons/figure';
import { ease, together, wave } from '#art/skeletons/motion';
import { moulded } from '#art/skeletons/moulded';
import { at, symmetric } from '#art/skeletons/points';
import { stream } from '#art/skeletons/stream';
import { upright } from '#art/skeletons/upright';

const ink = '#160a2c';
const width = 3.8;
const steel = slant('#d0c0ff', '#5a4a9a 42%', '#1c1244');
const gold = slant('#fffbd0', '#ffc23a 45%', '#b8560f');
const flame = slant('#ffe0f4', '#ff4aa8 45%', '#9a0f6a');
const skin = slant('#fffaff', '#eadcff 55%', '#b89ae0');
const hair = slant('#ffffff', '#e8f0ff 45%', '#98a8e0');
const piece = moulded({ ink, width, rim: '#ff7ad090' });
/**
 * The ink disc is 3.4 larger in radius than the coloured one laid over it, and the part left
 * showing is the outline. For r = 11 the ink reaches 14.4.
 */
const gem = (x: number, y: number, r: number) =>
  oval(x, y, r + 3.4, r + 3.4, ink) + oval(x, y, r, r, ball('#ffffff', '#ff5ab8 45%', '#8a0f5a'));

/** A feather from its root to its tip. The angle is in degrees: 0 points to the right, 90 upwards. */
const feather = (x: number, y: number, angle: number, length: number, half: number, paint: string) => {
  // The drawing's y axis points down, so the angle is negated to make 90 point up. With angle 90
  // and length 104, the tip lands at (x, y - 104).
  const turn = (-angle * Math.PI) / 180;
  const turned = ([along, aside]: Point): Point => [
    x + along * Math.cos(turn) - aside * Math.sin(turn),
    y + along * Math.sin(turn) + aside * Math.cos(turn),
  ];
  // Points are (along, aside) in the feather's own frame, before it is turned. The vane is widest
  // near the middle, at `half` to either side, and half as wide at the root. The tip is listed
  // twice, as are many pointed ends in the outlines below.
  const outline: Point[] = [
    [0, -half * 0.5],
    [length * 0.5, -half],
    [length * 0.85, -half * 0.75],
    [length, 0],
    [length, 0],
    [length * 0.8, half * 0.8],
    [length * 0.45, half],
    [0, half * 0.5],
  ];
  // The quill is turned by the same function as the outline, so it stays in the vane at any angle.
  // It stops at 90% of the length, short of the tip.
  return piece(outline.map(turned), paint, line(smooth([turned([0, 0]), turned([length * 0.9, 0])], false), '#ff8ad870', 3));
};
/**
 * Paint of the eight long wing feathers and of the falling ones. The wing's shorter, lighter row
 * is drawn after the long row, and the wing's arm last, so that it covers the roots of both.
 */
const black = slant('#ffc0f0', '#9a3cd0 36%', '#38126e');
/** A wing, spread to the right of the shoulder. */
const wing =
  [-78, -58, -36, -14, 8, 30, 50, 66]
    .map((angle, i) => feather(86 - (7 - i) * 7, -62 + (7 - i) * 5, angle, 104 + i * 12 - (i === 7 ? 14 : 0), 17, black))
    .join('') +
  [-74, -50, -26, -4, 20]
    .map((angle, i) => feather(56 + i * 8, -44 - i * 7, angle, 66 + i * 5, 15, slant('#ffe0fa', '#c060e0 42%', '#5a1e9a')))
    .join('') +
  piece(
    tube('-6,6,13 30,-28,17 66,-58,18 98,-84,13 112,-108,4'),
    slant('#fff4ff', '#d88af0 42%', '#6a2cb0'),
    line(smooth('0,0 40,-38 92,-82', false), '#ffffff80', 4),
  );

/**
 * The steel plates come after the cloth in the string and so lie over it. They are written once
 * for one side, and `side` (1 or -1) mirrors them.
 */
const robe =
  piece(
    '-34,0 34,0 50,40 58,86 84,128 74,170 92,206 92,206 58,190 44,160 34,198 12,236 12,236 4,196 -8,168 -30,190 -44,222 -44,222 -50,180 -46,150 -72,166 -96,160 -96,160 -72,130 -58,86 -50,40',
    slant('#9a6ae8', '#4a288e 45%', '#1c0c44'),
    line('M-16 10Q-40 90 -44 200M0 10L6 210M16 10Q44 90 74 180', '#ff5ab850', 5),
  ) +
  eachSide((side) =>
    piece(
      at(0, 0, '6,2 40,-2 56,34 50,76 50,76 28,60 10,84 10,84 4,40', side),
      steel,
      line(smooth(at(0, 0, '14,10 40,10 46,50', side), false), '#ff5ab8', 4),
    ),
  );
const torso =
  piece(
    symmetric('0,-86 -30,-82 -48,-66 -44,-36 -32,-10 -34,6 0,12'),
    steel,
    eachSide((side) => line(smooth(at(0, 0, '40,-60 14,-44 6,-10', side), false), '#ff5ab8', 4)),
  ) +
  gem(0, -44, 11) +
  piece(symmetric('0,-8 -35,-10 -38,6 0,12'), gold);
const pauldron = piece(
  '-18,8 -20,-14 4,-30 28,-36 50,-58 50,-58 48,-26 36,0 14,14',
  steel,
  line(smooth('-10,0 14,-14 38,-34', false), '#ff5ab8', 4),
);
const arm =
  piece(tube('0,0,12 34,4,11 62,0,10'), slant('#8a70d8', '#34207a 50%', '#1a0f44')) +
  piece('44,-14 72,-13 76,12 46,14', steel) +
  piece('70,-10 86,-13 96,-4 94,8 82,13 70,9', skin, line('M84 -4L95 -2M84 3L94 4', ink, 2.4));
/**
 * The pole is drawn first, so that the blade, the gem and the pommel cover it where they meet. The
 * origin lies on the pole, because this picture is placed and turned by its own (0,0).
 */
const blade =
  lines('M0 130L0 -120', [ink, 15], ['#7a5ad0', 7.6]) +
  piece(
    '10,-104 -18,-112 -64,-100 -108,-62 -128,-6 -128,-6 -138,-72 -106,-128 -54,-158 0,-158 34,-136 34,-136 16,-128',
    flame,
    line(smooth('0,-138 -54,-138 -102,-106 -126,-50', false), '#ffffffc0', 5),
  ) +
  gem(0, -122, 11) +
  piece('-8,120 8,120 0,158 0,158', gold);

const face =
  piece(symmetric('0,-172 -32,-166 -42,-140 -38,-112 -18,-88 0,-82'), skin) +
  line(smooth('-11,-99 0,-96 12,-102', false), ink, 3.4) +
  line('M0 -114L2 -110', '#8a6ac0', 2.6);
/**
 * The layers go from back to front: glow, ink, iris, pupil, brow. The iris repeats the ink shape
 * at a smaller size, which leaves the dark rim around it.
 */
const gazeAt = (side: 1 | -1) =>
  oval(side * 18, -126, 14, 11, '#ff4aa860') +
  shape(smooth(at(side * 18, -126, '-11,3 -9,-4 0,-7 13,-8 10,4 0,8', side)), ink) +
  shape(smooth(at(side * 18, -126, '-7,3 -6,-2 1,-4 9,-5 7,3 0,5', side)), down('#ffffff', '#ff6ac0')) +
  oval(side * 18, -126, 2.6, 4, '#5a0f4a') +
  line(smooth(at(side * 18, -140, '-11,5 2,1 15,-6', side), false), '#7a80c0', 4.4);
/**
 * Replaces the open eyes. The brow has the same points, colour and width as in `gazeAt`, so it
 * does not jump when the eyes close; change both together.
 */
const shut = eachSide(
  (side) =>
    line(smooth(at(side * 18, -126, '-11,2 0,6 13,-2', side), false), ink, 4.4) +
    line(smooth(at(side * 18, -140, '-11,5 2,1 15,-6', side), false), '#7a80c0', 4.4),
);
const caught = eachSide((side) => line(`M${side * 10} -134L${side * 26} -126L${side * 10} -118`, ink, 4.6));
const locks = piece(
  '-38,-104 -50,-128 -66,-126 -66,-126 -54,-144 -72,-158 -72,-158 -50,-168 -56,-192 -56,-192 -32,-186 -18,-212 -18,-212 -2,-192 24,-208 24,-208 28,-186 58,-188 58,-188 48,-166 70,-152 70,-152 52,-142 62,-122 62,-122 48,-126 38,-104 40,-132 28,-148 22,-134 8,-154 -6,-132 -18,-150 -28,-134 -36,-140',
  hair,
  line('M-12 -196Q-20 -176 -18 -156M20 -194Q16 -176 10 -158M-46 -166L-30 -150M46 -166L32 -150', '#98a8e0', 3.4),
);
const cape = piece(symmetric('0,-100 -40,-96 -66,-60 -76,0 -92,60 -70,52 -54,84 -30,60 0,90'), slant('#ff8ad0', '#b01a7a 42%', '#4a0838'));
/** The broken halo. */
const halo =
  oval(0, 0, 74, 30, glow('#ff7ad000 50%', '#ff5ab870 75%', '#ff5ab800')) +
  ['-20,-17 -46,-9 -54,2 -40,12 -12,17 20,16 46,9', '4,-18 34,-15 54,-4']
    .map((points) => lines(smooth(points, false), [ink, 15], ['#ff5ab8', 8.4], ['#ffe0f4', 3]))
    .join('');
const aura = oval(0, 0, 230, 230, glow('#ffb0f0a0', '#e05ae060 45%', '#c03ae000'));
/**
 * The feathers start at x = -20, so the longest, 40, is centred on the origin about which it is
 * drawn.
 */
const falling = stream('down', {
  things: [40, 35, 30].map((length) => feather(-20, 0, 0, length, 8, black)),
  count: 5,
  from: [0, -30],
  way: [40, 250],
  swing: 150,
  turn: 160,
  grow: [0.7, 1],
  alpha: 0.9,
  rounds: 2,
});

/**
 * Positions share one drawing space even for nested parts: `gaze` is at y = -126, where `gazeAt`
 * draws the eyes. Parts with a `drawing` are drawn in that space, while the wings, arms and pads
 * are cut pictures drawn about their own origin. The stream's parts carry a `joint`, which becomes
 * `at` here, and depth -9 puts them between the aura and the wings. The scythe's 84 falls within
 * the hand, which `arm` draws from x = 70 to 96.
 */
const parts = figure({
  root: { at: [0, -20] },
  whole: { on: 'root', at: [0, -20] },
  ...Object.fromEntries(
    Object.entries(falling.parts).map(([name, { joint, ...part }]) => [name, { ...part, on: 'whole', at: joint, depth: -9 }]),
  ),
  aura: { on: 'whole', at: [0, -90], picture: cut(aura), depth: -10, alpha: 0.8 },
  wing: { on: 'whole', at: [26, -60], angle: 8, picture: cut(wing), scale: 1.12, depth: -5 },
  wingLeft: { on: 'whole', at: [-26, -60], angle: 172, mirrored: true, like: 'wing', scale: 1.12, depth: -5 },
  cape: { on: 'whole', at: [0, -80], drawing: cape, depth: -1 },
  robe: { on: 'whole', at: [0, 6], drawing: robe, depth: 0 },
  chest: { on: 'whole', at: [0, 4], drawing: torso, depth: 1 },
  arm: { on: 'chest', at: [40, -60], angle: -30, picture: cut(arm), depth: 2 },
  armLeft: { on: 'chest', at: [-40, -60], angle: 206, mirrored: true, like: 'arm', depth: 2 },
  scythe: { on: 'armLeft', at: 84, angle: 190, mirrored: true, picture: cut(blade), depth: 1.5 },
  pad: { on: 'chest', at: [42, -62], angle: 4, picture: cut(pauldron), depth: 3 },
  padLeft: { on: 'chest', at: [-42, -62], angle: 176, mirrored: true, like: 'pad', depth: 3 },
  head: { on: 'chest', at: [0, -84], drawing: face, scale: 1.12, depth: 4 },
  gaze: { on: 'head', at: [0, -126], drawing: gazeAt(-1) + gazeAt(1), shut, caught, depth: 5 },
  locks: { on: 'head', at: [0, -150], drawing: locks, depth: 6 },
  halo: { on: 'head', at: [6, -226], angle: 10, picture: cut(halo), depth: 7 },
});

export default creature({
  ...parts,
  beat: 1.7,
  swim: (duration, beats, strength) => {
    // Makes a swaying angle for one bone. Differing lags keep the parts from moving in step. The
    // stretch of the cape, robe and locks and the bobbing of the halo leave out `strength`, so
    // they keep their size in a weak or a strong swim.
    const turn = (size: number, lag = 0) => ({ angle: wave(duration, size * strength, { beats, lag }) });
    // Both wings share this stretch but turn in opposite directions, because the left one is
    // mirrored. At strength 1 the right wing goes from 8 to 25 while the left goes from 172 to
    // 155, which is 180 - 25.
    const flap = { scaleX: wave(duration, 0.1 * strength, { beats, lag: 0.3, middle: 0.96 }) };
    return {
      duration,
      bones: {
        whole: { y: wave(duration, 13 * strength, { beats, lag: 0.4 }) },
        wing: { angle: wave(duration, 17 * strength, { beats }), ...flap },
        wingLeft: { angle: wave(duration, -17 * strength, { beats }), ...flap },
        cape: { ...turn(5, 0.4), scaleY: wave(duration, 0.07, { beats, lag: 0.2, middle: 1 }) },
        robe: { ...turn(5, 0.5), scaleY: wave(duration, 0.05, { beats, middle: 1 }) },
        chest: turn(2, 0.2),
        head: turn(4, 0.5),
        locks: { scaleX: wave(duration, 0.03, { beats: beats * 2, middle: 1 }) },
        arm: turn(7, 0.3),
        armLeft: turn(6, 0.1),
        scythe: turn(5, 0.5),
        halo: { y: wave(duration, 5, { beats, lag: 0.3 }) },
      },
    };
  },
  // `run` is written after the spread and so replaces a `run` that `upright` may return. The arm's
  // keys are pairs of time and angle: for a run of 2 it rests until 0.8, reaches -62 at 1.04 and
  // 30 at 1.2. It begins and ends at 0, which lets the loop close without a jump.
  own: ({ run, ...others }) => ({
    ...upright()({ run, ...others }),
    // Once in each loop, the fallen angel swings his scythe.
    run: together(falling.run(run), {
      bones: { armLeft: { angle: ease(0, 0, run * 0.4, 0, run * 0.52, -62, run * 0.6, 30, run * 0.72, 22, run * 0.84, 0, run, 0) } },
    }),
  }),
});
