import { deep, gold } from '#art/cannons/parts';
import { ball, down, eye, glow, line, oval, picture, smooth, solid } from '#art/draw';
import { circle } from '#art/effects/emblems/things';
import { twinkle } from '#art/effects/light';
import { ring, rings } from '#art/effects/rings';
import { ink } from '#art/items';
import { detailed } from '#art/skeletons/detailed';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const beat = 1.6;
const scale = 0.42;
/** The rings are the same as those of the roulette table, but they are shown much smaller. */
const faces = detailed(
  Object.fromEntries(rings.map((one, i) => [`ring${i + 1}`, picture(2 * one.outer + 6, 2 * one.outer + 6, ring(one))])),
  0.88,
);
const rim =
  oval(0, 3, 97, 97, ink) +
  oval(0, 0, 93, 93, down('#fff8c0', '#ffcf3c 35%', '#e08a14 80%', '#ffc84a')) +
  oval(0, 0, 83, 83, ink) +
  circle(14, 88)
    .map(([x, y], i) => oval(x, y, 4.6, 4.6, '#5a2a08') + oval(x, y, 3.2, 3.2, i % 2 ? '#ff6a5a' : '#fff6c0'))
    .join('') +
  line('M-80 -40Q-64 -68 -38 -80', '#ffffffd0', 4.4);

const fin = (points: string, rays: string) =>
  solid(smooth(points), down('#ff9a5a', '#e8302a 55%', deep('#e8302a')), ink, 4.4) + line(rays, '#8a1010', 3.4);
const tail = fin(
  '0,0 -26,-22 -62,-62 -84,-58 -84,-58 -74,-22 -62,0 -74,24 -84,60 -84,60 -60,62 -26,24',
  'M-18 -6L-62 -44M-20 0L-50 -2M-18 6L-62 46',
);
const crest = fin('-44,8 -50,-24 -30,-46 4,-58 36,-50 36,-50 30,-24 46,8', 'M-26 2L-26 -34M0 0L6 -46M24 2L30 -40');
const side = fin('0,0 16,18 18,44 2,60 -12,58 -12,58 -20,34 -14,8', 'M2 12L4 46M-5 14L-10 46');
const face = eye(-15, -4, 17, { iris: '#2a8af0', ink }) + eye(19, -4, 19, { iris: '#2a8af0', ink });
const lips = solid(smooth('-18,-8 0,-12 16,-6 18,4 6,10 -14,8'), down('#ffb08a', '#f0503a'), ink, 3.6) + line('M-14 1Q2 5 15 -1', ink, 3.6);

const skeleton = figure({
  root: { at: [0, 0] },
  light: {
    on: 'root',
    at: [0, 0],
    picture: picture(300, 300, oval(0, 0, 148, 148, glow('#fff0d090', '#ffb05a50 60%', '#ff8a2a00'))),
    glow: true,
  },
  body: { on: 'root', at: [0, 0] },
  tail: { on: 'body', at: [-86, 4], picture: picture(110, 150, tail, [96, 74]) },
  crest: { on: 'body', at: [-6, -84], picture: picture(116, 90, crest, [62, 70]) },
  rim: { on: 'body', at: [0, 0], picture: picture(204, 206, rim), depth: 1 },
  ...Object.fromEntries(
    Object.entries(faces).map(([name, face], i) => [name, { on: 'body', at: [0, 0] as const, scale, picture: face, depth: 1.1 + i * 0.1 }]),
  ),
  side: { on: 'body', at: [-22, 48], picture: picture(60, 80, side, [28, 10]), depth: 3 },
  eyes: { on: 'body', at: [44, -58], picture: picture(96, 60, face), depth: 3 },
  lips: { on: 'body', at: [86, 22], picture: picture(56, 40, lips), depth: 3 },
  knob: {
    on: 'body',
    at: [0, 0],
    picture: picture(36, 36, oval(0, 0, 15, 15, ink) + oval(0, 0, 11.6, 11.6, ball('#ffffff', `${gold} 45%`, '#c0700f'))),
    depth: 3,
  },
  gleam: { on: 'body', at: [-62, -56], picture: picture(80, 80, twinkle(38)), glow: true, depth: 4 },
});

const swimming = {
  duration: beat,
  bones: {
    body: { y: wave(beat, 5), angle: wave(beat, 3, { lag: 0.2 }) },
    tail: { scaleX: wave(beat, 0.2, { beats: 2, middle: 0.88 }), angle: wave(beat, 7, { beats: 2, lag: 0.2 }) },
    crest: { angle: wave(beat, 4, { beats: 2, lag: 0.1 }) },
    side: { angle: wave(beat, 20, { beats: 2 }) },
    ring1: { angle: sharp(0, 0, beat, -72) },
    ring2: { angle: sharp(0, 0, beat, 90) },
    ring3: { angle: sharp(0, 0, beat, -180) },
    ring4: { angle: sharp(0, 0, beat, 180) },
    eyes: { scaleY: sharp(0, 1, 1.2, 1, 1.25, 0.1, 1.32, 1) },
    lips: both(wave(beat, 0.06, { beats: 2, middle: 1 })),
    gleam: { ...both(ease(0.2, 0, 0.5, 1, 0.9, 0)), angle: sharp(0, 0, beat, 120) },
    light: both(wave(beat, 0.05, { middle: 1 })),
  },
};

/** The wheel fish. Its body consists of the table's four rings, which turn all the time. */
export default { ...skeleton, animations: { animation: swimming, '1': swimming } } satisfies SkeletonSource;
