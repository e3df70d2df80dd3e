import type { AnimationSource, SkeletonSource } from '#engine/animation/SkeletonSource';
import { bulge } from '../../../../tools/art/cannons/parts';
import { clipped, down, line, oval, picture, place, shape, smooth, solid } from '../../../../tools/art/draw';
import { coinPictures } from '../../../../tools/art/effects/coin';
import { crack, flare, halo, twinkle } from '../../../../tools/art/effects/light';
import { seen } from '../../../../tools/art/effects/moves';
import { toss } from '../../../../tools/art/effects/toss';
import { inLanguages } from '../../../../tools/art/effects/words';
import { plate, sunburst } from '../../../../tools/art/festive';
import { twice } from '../../../../tools/art/heads';
import { glint, gold, ink, thing } from '../../../../tools/art/items';
import { figure } from '../../../../tools/art/skeletons/figure';
import { both, ease, sharp, wave } from '../../../../tools/art/skeletons/motion';
import { shower } from '../../../../tools/art/skeletons/shower';
import { text } from '../../../../tools/art/text';
import { heap, ingot } from '../../../../tools/art/treasure';

const belly = smooth('-112,-28 -104,14 -72,50 -40,60 40,60 72,50 104,14 112,-28 112,-28 0,-14 -112,-28');
const bowl =
  thing('-54,54 54,54 66,80 66,80 -66,80 -66,80', gold, 4.4) +
  twice(thing('102,-18 122,-46 146,-40 146,-10 124,12 106,8', gold, 4.4) + oval(126, -18, 8, 11, ink)) +
  solid(belly, bulge('#e8382a'), ink, 5) +
  clipped(
    belly,
    line('M-110 34Q0 70 110 34', gold, 7) +
      twice(place(58, 14, oval(0, 0, 13, 13, ink) + oval(0, 0, 10, 10, bulge('#3fb8ff')))) +
      oval(0, 22, 22, 22, ink) +
      oval(0, 22, 18, 18, bulge(gold)),
  ) +
  thing('-122,-42 -122,-42 0,-26 122,-42 122,-42 122,-22 122,-22 0,-6 -122,-22 -122,-22', gold, 4.4) +
  line('M-110 -34Q-60 -25 -10 -21', '#ffffffb0', 4) +
  glint(84, -30, 13);

const words = { zh_CN: '聚宝盆', zh_TW: '聚寶盆', en: 'Treasure Bowl', id: 'Mangkuk Harta' };
const draw = (phrase: string) =>
  picture(
    440,
    92,
    plate(200, 32, '#c8281e') +
      text(phrase, { size: 44, room: 340, y: -7 }, { fill: down('#ffffff', '#ffe94a 45%', '#ffb01e'), ink, outline: 0.12 }),
  );
const field = picture(
  330,
  84,
  shape('M-158 0L-128 -34Q0 -41 128 -34L158 0L128 34Q0 41 -128 34Z', ink) +
    shape('M-150 0L-124 -29Q0 -36 124 -29L150 0L124 29Q0 36 -124 29Z', down('#fffbd0', '#ffd23e 40%', '#c0700f')) +
    shape('M-138 0L-118 -22Q0 -28 118 -22L138 0L118 22Q0 28 -118 22Z', ink) +
    shape('M-134 0L-116 -19Q0 -25 116 -19L134 0L116 19Q0 25 -116 19Z', down('#4a0a10', '#a81a1e')),
);

const up = 0.34;
const first = toss('first', {
  count: 20,
  start: up,
  end: up + 0.16,
  flight: 1.1,
  up: 360,
  aside: 360,
  down: 120,
  from: [0, -50],
  depth: 5,
  seed: 5,
});
const second = toss('second', {
  count: 16,
  start: 1.1,
  end: 1.9,
  flight: 1.2,
  up: 330,
  aside: 330,
  down: 140,
  from: [0, -50],
  depth: 1,
  seed: 8,
});
const ingots = shower('ingot', {
  things: [picture(64, 50, ingot)],
  count: 7,
  from: [0, -50],
  wide: 60,
  start: up,
  end: 1.4,
  flight: 1.1,
  up: 300,
  aside: 270,
  down: 200,
  depth: 4,
  seed: 4,
});
const farewell = toss('bye', {
  count: 12,
  start: 0.4,
  end: 0.7,
  flight: 0.95,
  up: 240,
  aside: 240,
  down: 80,
  from: [0, -50],
  depth: 5,
  seed: 3,
});

const skeleton = figure({
  root: { at: [0, 0] },
  rays: { on: 'root', at: [0, -20], scale: 3.2, picture: picture(200, 200, sunburst(98, 16)), glow: true, alpha: 0, depth: -2 },
  ring: { on: 'root', at: [0, -40], scale: 2.4, picture: picture(190, 190, halo(92, '#ffc8a8')), glow: true, alpha: 0, depth: 0 },
  whole: { on: 'root', at: [0, 70] },
  heap: { on: 'whole', at: [0, -26], picture: picture(280, 130, heap(104, 68, 12), [140, 106]), alpha: 0, depth: 2 },
  bowl: { on: 'whole', at: [0, 70], picture: picture(320, 170, place(0, -70, bowl), [160, 140]), alpha: 0, depth: 3 },
  words: { on: 'root', at: [0, -170], picture: draw(words.en), alpha: 0, depth: 6 },
  number: { on: 'root', at: [0, 135], picture: field, alpha: 0, depth: 6 },
  star: { on: 'root', at: [0, -40], scale: 1.3, picture: picture(250, 250, crack(120, 8, 12)), alpha: 0, depth: 7 },
  flash: { on: 'root', at: [0, -40], scale: 2, picture: picture(240, 240, flare(118, '#ffb07a', 5, 11)), glow: true, alpha: 0, depth: 7 },
  gleam: { on: 'whole', at: [-60, -40], picture: picture(80, 80, twinkle(38)), glow: true, alpha: 0, depth: 8 },
  ...first.limbs,
  ...second.limbs,
  ...ingots.limbs,
  ...farewell.limbs,
});

/** It lands, draws in, and gold shoots out of it until the end. */
function burst(end: number, won: boolean): AnimationSource {
  const parts = won ? [first, second, ingots] : [farewell];
  const shown = (from: number) => ({ alpha: sharp(0, 0, from, 0, from + 0.04, 1, end - 0.24, 1, end, 0) });
  return {
    duration: end,
    bones: {
      whole: {
        y: ease(0, 150, 0.15, -6, 0.2, 0),
        scaleX: ease(
          0,
          0.7,
          0.14,
          0.95,
          0.2,
          1.16,
          0.28,
          1.1,
          up,
          0.9,
          up + 0.12,
          1.05,
          up + 0.24,
          1,
          end - 0.3,
          1,
          end - 0.2,
          1.06,
          end,
          0.3,
        ),
        scaleY: ease(
          0,
          0.7,
          0.14,
          1.1,
          0.2,
          0.78,
          0.28,
          0.84,
          up,
          1.2,
          up + 0.12,
          0.94,
          up + 0.24,
          1,
          end - 0.3,
          1,
          end - 0.2,
          1.06,
          end,
          0.3,
        ),
        ...(won ? { angle: wave(end, 2, { beats: Math.round(end * 2) }) } : {}),
      },
      heap: { scaleY: ease(0, 0.5, up, 0.4, up + 0.14, 1.3, up + 0.28, 1) },
      words: both(ease(up + 0.1, 0.2, up + 0.24, 1.14, up + 0.36, 0.97, up + 0.44, 1, end - 0.3, 1, end - 0.22, 1.06, end - 0.04, 0.2)),
      number: { scaleX: ease(up, 0.2, up + 0.16, 1.12, up + 0.28, 1), ...(won ? { scaleY: ease(end - 0.34, 1, end - 0.06, 0.2) } : {}) },
      rays: { ...both(ease(up, 0.2, up + 0.3, 1.1, end, 0.8)), angle: sharp(0, 0, end, 26 * end) },
      ring: both(ease(up, 0.2, up + 0.5, 1.5)),
      star: { ...both(sharp(up - 0.02, 0.2, up + 0.05, 1.15, up + 0.14, 0.9, up + 0.2, 0.3)), angle: sharp(up, -10, up + 0.2, 12) },
      flash: both(sharp(up - 0.02, 0.2, up + 0.06, 1.1, up + 0.45, 0.7)),
      gleam: { x: ease(0.9, 0, 1.4, 130), ...both(ease(0.86, 0, 1.1, 1, 1.44, 0)) },
      ...Object.assign({}, ...parts.map(({ bones }) => bones)),
    },
    slots: {
      bowl: { alpha: sharp(0, 0.3, 0.05, 1, end - 0.08, 1, end, 0) },
      heap: { alpha: sharp(0, 0.3, 0.05, 1, end - 0.08, 1, end, 0) },
      words: shown(up + 0.1),
      ...(won ? { number: shown(up) } : {}),
      rays: { alpha: sharp(0, 0, up, 0, up + 0.14, 0.9, end - 0.4, 0.65, end - 0.05, 0) },
      ring: seen(up, up + 0.5, { soft: 0.36 }),
      star: seen(up - 0.02, up + 0.2, { soft: 0.05 }),
      flash: seen(up - 0.02, up + 0.45, { soft: 0.3 }),
      gleam: seen(0.86, 1.44),
      ...Object.assign({}, ...parts.map(({ slots }) => slots)),
    },
  };
}

/** The treasure bowl showers gold: `1` as it says goodbye, `2` when it was caught; then the number counts up 135 below. */
export default {
  ...skeleton,
  ...inLanguages({ ...skeleton.pictures, ...coinPictures }, 'words', words, draw),
  animations: { '1': burst(1.8, false), '2': burst(3.7, true) },
} satisfies SkeletonSource;
