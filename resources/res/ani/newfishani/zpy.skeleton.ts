/*
 * Builds a fish whose body is a golden rim with turning rings inside it. The ring pictures come
 * from the shared list of rings, and their generated names, from ring1 upwards, join them to the
 * limbs and to the turning tracks. Fins, face and knob are painted above the rings and hang on the
 * same body, so they bob and tilt together while each ring turns about its own centre.
 */
import { deep, gold } from '#art/cannons/parts';
import { ball, down, eye, glow, line, oval, picture, smooth, solid } from '#art/draw';
import { circle } from '#art/effects/emblems/things';
import { twinkle } from '#art/effects/light';
import { ring, rings } from '#art/effects/rings';
import { ink } from '#art/items';
import { detailed } from '#art/skeletons/detailed';
import { discFins, paddling } from '#art/skeletons/discFish';
import { figure } from '#art/skeletons/figure';
import { both, sharp, wave } from '#art/skeletons/motion';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const beat = 1.6;
/**
 * Applies to the ring limbs only: their pictures are drawn at full size and shrunk here to fit
 * inside the rim.
 */
const scale = 0.42;
/** The rings are the same as those of the roulette table, but they are shown much smaller. */
const faces = detailed(
  Object.fromEntries(rings.map((one, i) => [`ring${i + 1}`, picture(2 * one.outer + 6, 2 * one.outer + 6, ring(one))])),
  0.88,
);
/**
 * The lowest oval sits 3 further down than the golden one, so the dark border is 1 wide at the top
 * and 7 at the bottom. The inner dark disc is the ground for the rings. The studs alternate
 * between two colours, and an even number of them is needed for that to close without two equal
 * neighbours.
 */
const rim =
  oval(0, 3, 97, 97, ink) +
  oval(0, 0, 93, 93, down('#fff8c0', '#ffcf3c 35%', '#e08a14 80%', '#ffc84a')) +
  oval(0, 0, 83, 83, ink) +
  circle(14, 88)
    .map(([x, y], i) => oval(x, y, 4.6, 4.6, '#5a2a08') + oval(x, y, 3.2, 3.2, i % 2 ? '#ff6a5a' : '#fff6c0'))
    .join('') +
  line('M-80 -40Q-64 -68 -38 -80', '#ffffffd0', 4.4);

const fins = discFins({ paint: down('#ff9a5a', '#e8302a 55%', deep('#e8302a')), ink, rays: ['#8a1010', 3.4] });
const face = eye(-15, -4, 17, { iris: '#2a8af0', ink }) + eye(19, -4, 19, { iris: '#2a8af0', ink });
const lips = solid(smooth('-18,-8 0,-12 16,-6 18,4 6,10 -14,8'), down('#ffb08a', '#f0503a'), ink, 3.6) + line('M-14 1Q2 5 15 -1', ink, 3.6);

/**
 * Rings get depths of 1.1, 1.2 and so on, in list order, which puts them above the rim at 1 and
 * below the face and knob at 3. The knob covers the centre that the rings share.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  light: {
    on: 'root',
    at: [0, 0],
    picture: picture(300, 300, oval(0, 0, 148, 148, glow('#fff0d090', '#ffb05a50 60%', '#ff8a2a00'))),
    glow: true,
  },
  body: { on: 'root', at: [0, 0] },
  tail: { on: 'body', at: [-86, 4], picture: fins.tail },
  crest: { on: 'body', at: [-6, -84], picture: fins.crest },
  rim: { on: 'body', at: [0, 0], picture: picture(204, 206, rim), depth: 1 },
  ...Object.fromEntries(
    Object.entries(faces).map(([name, face], i) => [name, { on: 'body', at: [0, 0] as const, scale, picture: face, depth: 1.1 + i * 0.1 }]),
  ),
  side: { on: 'body', at: [-22, 48], picture: fins.side, depth: 3 },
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

/**
 * Each ring goes back to angle 0 when the loop restarts, so the jump stays unseen only if its
 * picture repeats at the angle it has reached, such as a fifth of a turn for -72. The track names
 * must match the generated limb names. Both animations use this one object, so a change affects
 * both.
 */
const swimming = {
  duration: beat,
  bones: {
    body: { y: wave(beat, 5), angle: wave(beat, 3, { lag: 0.2 }) },
    ...paddling(beat),
    ring1: { angle: sharp(0, 0, beat, -72) },
    ring2: { angle: sharp(0, 0, beat, 90) },
    ring3: { angle: sharp(0, 0, beat, -180) },
    ring4: { angle: sharp(0, 0, beat, 180) },
    lips: both(wave(beat, 0.06, { beats: 2, middle: 1 })),
    light: both(wave(beat, 0.05, { middle: 1 })),
  },
};

/** The wheel fish. Its body consists of the table's four rings, which turn all the time. */
export default { ...skeleton, animations: { animation: swimming, '1': swimming } } satisfies SkeletonSource;
