/*
 * Draws a round iron bomb with fins, a bow and a burning fuse, and animates it as a fish. The
 * drawings are strings of shapes joined with plus, where later shapes cover earlier ones. They
 * become parts of a figure, whose bone names the swim and run motions then use. A stream of sparks
 * supplies both extra parts and its own share of the run animation, so the two must be used
 * together.
 */
import { ball, line, oval, type Point, shape, slant, smooth, tube } from '#art/draw';
import { creature } from '#art/skeletons/creature';
import { cut } from '#art/skeletons/cut';
import { eyes } from '#art/skeletons/faces';
import { figure } from '#art/skeletons/figure';
import { ease, together, wave } from '#art/skeletons/motion';
import { moulded } from '#art/skeletons/moulded';
import { sparkle } from '#art/skeletons/sparkle';
import { stream } from '#art/skeletons/stream';

const ink = '#100c2c';
const width = 4;
const iron = ball('#b8c8ff', '#4a5aa8 26%', '#232a62 62%', '#0f1236');
const red = slant('#ffb09a', '#f0343c 42%', '#8a0c2c');
const gold = slant('#fffbd0', '#ffcf3a 45%', '#c4640f');
const piece = moulded({ ink, width });

/**
 * Points on a circle, starting at (r, 0). The last one stops a step short of the full turn, so the
 * first is not repeated: with 20 points they lie 18 degrees apart.
 */
const ring = (r: number, count = 20): Point[] =>
  Array.from({ length: count }, (_, i): Point => [Math.cos((i / count) * 2 * Math.PI) * r, Math.sin((i / count) * 2 * Math.PI) * r]);
const spikes = ring(104, 11)
  .map(([x, y]) => {
    // Dividing by the ring's radius gives the outward unit vector (u, v), and (-v, u) is the
    // direction across the spike. Both 104s must therefore change together. For the point (104, 0)
    // the base corners are about (89, 16) and (89, -16), and the tip is near (129, 0). The base
    // lies inside the shell's radius of 100, so the shell, which is in front, hides it.
    const [u, v] = [x / 104, y / 104];
    return piece(
      [
        [x * 0.86 - v * 16, y * 0.86 + u * 16],
        [x * 1.02 - v * 10, y * 1.02 + u * 10],
        [x * 1.24, y * 1.24],
        [x * 1.24, y * 1.24],
        [x * 1.02 + v * 10, y * 1.02 - u * 10],
        [x * 0.86 + v * 16, y * 0.86 - u * 16],
      ],
      gold,
    );
  })
  .join('');
const shell =
  piece(ring(100), iron) +
  shape(smooth('-78,-28 -62,-62 -28,-82 -2,-86 -24,-70 -50,-46 -64,-20'), '#ffffffb0') +
  oval(-74, 0, 7, 9, '#ffffff80');
/**
 * The fuse ends at (34, -168). The spark's position and the start of the spark stream, both (36,
 * -172), have to follow if this end moves.
 */
const fuseLine = tube('-30,-92,9 -36,-120,8 -16,-144,7 16,-146,7 34,-168,6');
const fuse =
  piece('-54,-86 -50,-112 -12,-118 -2,-94 -10,-84 -46,-78', red) +
  piece(
    fuseLine,
    slant('#fff0c8', '#d8a05a 50%', '#8a5220'),
    line('M-44 -110L-28 -116M-36 -134L-20 -138M-12 -152L-6 -138M12 -154L16 -140M24 -164L38 -154', '#8a5220', 4),
  );
/**
 * Drawn around (0,0), because a cut picture is placed by its own origin and turns and flickers
 * about it.
 */
const spark = `${oval(0, 0, 26, 26, '#ffb03a50')}${sparkle(0, 0, 40, '#ff9a2a')}${sparkle(0, 0, 28, '#ffe27a')}${oval(0, 0, 9, 9, '#ffffff')}`;
const sparks = stream('spark', {
  things: [sparkle(0, 0, 15, '#ffe27a'), sparkle(0, 0, 11, '#ff8a3a'), sparkle(0, 0, 12, '#ffffff')],
  count: 7,
  from: [36, -172],
  way: [-30, -110],
  swing: 90,
  turn: 180,
  rounds: 4,
});

const look = { ink, iris: '#ff8a2a', skin: '#4a5aa8' };
const [left, right] = [eyes(6, -22, 22, look), eyes(58, -20, 19, look)];
const grin = smooth('-10,18 -10,18 34,30 80,14 80,14 72,46 42,60 8,50');
/**
 * The ink line comes first, and the fill then covers its inner half, which leaves an edge of 4
 * like the other outlines.
 */
const mouth =
  line(grin, ink, 8) +
  shape(grin, slant('#8a1030', '#e8405a')) +
  shape(smooth('-6,20 34,31 76,16 73,27 34,41 -1,31'), '#fff') +
  line('M10 25L12 35M26 30L27 40M43 30L43 40M59 24L61 34', ink, 2.4) +
  oval(-22, 18, 13, 9, '#ff5a7aa0') +
  oval(88, 8, 8, 8, '#ff5a7aa0');
const tail = piece(
  '-4,-14 -40,-44 -74,-58 -74,-58 -64,-30 -82,-4 -64,22 -74,54 -74,54 -38,42 -4,14',
  red,
  line('M-14 -6L-64 -46M-14 0L-72 -2M-14 6L-64 44', '#fff2c890', 5),
);
const fin = piece('10,-14 20,6 4,30 -28,52 -50,52 -46,26 -24,0', red, line('M2 6Q-10 28 -36 42', '#fff2c890', 5));
const bow =
  piece('-8,0 -30,-22 -52,-20 -54,0 -52,20 -30,22', gold) +
  piece('8,0 30,-22 52,-20 54,0 52,20 30,22', gold) +
  oval(0, 0, 14, 14, ink) +
  oval(0, 0, 10, 10, ball('#ffffff', '#ff5a7a 45%', '#a80838'));

/**
 * Positions are in the coordinates of the whole fish even for nested parts: the spark hangs on the
 * fuse, yet its position is the fuse's tip. The stream names its anchor joint, which is renamed to
 * at here, and depth 1.5 puts the sparks between the fuse and the spark.
 */
const parts = figure({
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 0] },
  tail: { on: 'whole', at: [-98, 6], angle: 1, picture: cut(tail), depth: -2 },
  farFin: { on: 'whole', at: [56, 74], angle: 24, like: 'fin', scale: 0.86, depth: -2 },
  spikes: { on: 'whole', at: [0, 0], drawing: spikes, depth: -1 },
  shell: { on: 'whole', at: [0, 0], drawing: shell, depth: 0 },
  fuse: { on: 'whole', at: [-30, -90], drawing: fuse, depth: 1 },
  spark: { on: 'fuse', at: [36, -172], picture: cut(spark), depth: 2 },
  ...Object.fromEntries(
    Object.entries(sparks.parts).map(([name, { joint, ...part }]) => [name, { ...part, on: 'whole', at: joint, depth: 1.5 }]),
  ),
  mouth: { on: 'whole', at: [36, 30], drawing: mouth, depth: 3 },
  eye: { on: 'whole', at: left.joint, ...left, depth: 3 },
  eyeRight: { on: 'whole', at: right.joint, ...right, depth: 3 },
  bow: { on: 'whole', at: [32, 88], angle: 6, picture: cut(bow), depth: 4 },
  fin: { on: 'whole', at: [-32, 48], angle: 1, picture: cut(fin), depth: 4 },
});

/**
 * The run animation keeps its size until half time, then swells twice. Width and height move in
 * opposition, 1.12 against 0.94, which gives a squash instead of plain growth. For a run of 2 the
 * peaks fall at 1.12 and 1.28.
 */
export default creature({
  ...parts,
  beat: 1.1,
  // Strength scales the turns and the bobbing, but not the flicker of the spark or the breathing
  // of the spikes. Scales need a middle near 1, since a wave around 0 would flatten the part.
  // Multiples of beats keep the loop closed as long as beats itself is whole.
  swim: (duration, beats, strength) => {
    const turn = (size: number, lag = 0) => ({ angle: wave(duration, size * strength, { beats, lag }) });
    return {
      duration,
      bones: {
        whole: { y: wave(duration, 10 * strength, { beats }), ...turn(7, 0.2) },
        tail: { ...turn(16, 0.5), scaleX: wave(duration, 0.2, { beats: beats * 2, middle: 0.9 }) },
        fin: turn(24),
        farFin: turn(22, 0.1),
        fuse: turn(6, 0.4),
        spark: {
          angle: wave(duration, 40, { beats: beats * 2 }),
          scaleX: wave(duration, 0.25, { beats: beats * 4, middle: 1 }),
          scaleY: wave(duration, 0.25, { beats: beats * 4, middle: 1 }),
        },
        bow: turn(8, 0.6),
        spikes: { scaleX: wave(duration, 0.03, { beats, middle: 1 }), scaleY: wave(duration, 0.03, { beats, middle: 1 }) },
      },
    };
  },
  // The bomb fish grows while it laughs.
  own: ({ run }) => ({
    run: together(sparks.run(run), {
      bones: {
        whole: {
          scaleX: ease(0, 1, run * 0.5, 1, run * 0.56, 1.12, run * 0.6, 1.04, run * 0.64, 1.12, run * 0.68, 1.04, run * 0.74, 1),
          scaleY: ease(0, 1, run * 0.5, 1, run * 0.56, 0.94, run * 0.6, 1.06, run * 0.64, 0.94, run * 0.68, 1.06, run * 0.74, 1),
        },
      },
    }),
  }),
});
