/*
 * Draws a round cake with fins and a face, then hangs the drawings on a small skeleton with two
 * animations. The drawings are strings joined in painting order, so whatever comes later covers
 * what comes before. The first animation is a swimming loop. In the second the body swells to
 * 1.25, shrinks to 0.1 by 0.2 and is hidden, while the flash and the crumbs take over. The crumbs
 * supply limbs, bones and slots, and all three have to be spread into their places for the burst
 * to work.
 */
import { deep } from '#art/cannons/parts';
import { ball, down, eye, glow, line, oval, type Point, picture, polygon, shape, smooth } from '#art/draw';
import { circle } from '#art/effects/emblems/things';
import { halo, twinkle } from '#art/effects/light';
import { discFins, paddling } from '#art/skeletons/discFish';
import { figure } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

const ink = '#4a2205';
/**
 * This is both the length of the loop and the period handed to the waves and to the paddling, so
 * one change keeps them in step.
 */
const beat = 1.6;
/**
 * The outline takes four samples for each petal, 48 in all, and its cosine uses the same number.
 */
const petals = 12;

/**
 * The radius dips once per petal. With a reach of 107 and a depth of 12, sample 0 lies at 95 in a
 * notch, sample 1 at about 102.8, sample 2 at 107 on the tip, sample 3 at 102.8 again and sample 4
 * in the next notch. Fewer samples per petal would lose the tips or the flanks.
 */
const scallops = (reach: number, depth: number) =>
  smooth(
    Array.from({ length: petals * 4 }, (_, i): Point => {
      const turn = (i / (petals * 4)) * 2 * Math.PI;
      // The cube narrows the notches and leaves the petals broad; the absolute value makes each
      // half wave a petal of its own.
      const r = reach - depth * Math.abs(Math.cos((turn * petals) / 2)) ** 3;
      return [Math.sin(turn) * r, -Math.cos(turn) * r];
    }),
  );
/**
 * Each stroke runs outwards through its point, from 0.86 to 1.14 of the distance to the centre.
 * The cake calls this twice, wide and dark first, then narrow and bright, which leaves a dark
 * border.
 */
const crust = (width: number, colour: string) =>
  circle(8, 60).map(([x, y]) => line(`M${x * 0.86} ${y * 0.86}L${x * 1.14} ${y * 1.14}`, colour, width));
/**
 * Five petal centres lie 19 from the origin, the first straight up at (0, -19). The cake moves
 * them by (-30, -6), so that one lands at (-30, -25). The dark ovals are all painted before the
 * bright ones, since neighbours overlap and a later border would cut into an earlier petal.
 */
const blossom = Array.from({ length: 5 }, (_, i): Point => {
  const turn = (i / 5) * 2 * Math.PI;
  return [Math.sin(turn) * 19, -Math.cos(turn) * 19];
});

/** A mooncake with a blossom pressed into it, and with a darker edge. */
const cake =
  shape(scallops(107, 12), ink) +
  shape(scallops(102, 12), down('#ffe9a0', '#ffb83a 40%', '#c8660f 85%', '#ffb04a')) +
  oval(0, 0, 82, 82, '#8a3c08') +
  oval(0, 2, 78, 78, ball('#fff0b0', '#ffc048 50%', '#d9780f')) +
  crust(12, '#8a3c08').join('') +
  crust(7, '#ffd878').join('') +
  blossom.map(([x, y]) => oval(x - 30, y - 6, 15, 15, '#9a4a0c')).join('') +
  blossom.map(([x, y]) => oval(x - 30, y - 6, 11, 11, '#ffd878')).join('') +
  oval(-30, -6, 9, 9, '#9a4a0c') +
  oval(-30, -6, 6, 6, '#ff8a3a') +
  line('M-70 -58Q-52 -80 -24 -88', '#ffffffd8', 6);

const fins = discFins({ paint: down('#fff0b0', '#ffb03a 50%', deep('#f07a1a')), ink, rays: ['#a8480c', 3.6] });
const face = eye(-15, -4, 15, { iris: '#c84a1a', ink }) + eye(19, -4, 17, { iris: '#c84a1a', ink });
const smile = line('M-16 -4Q2 14 18 -6', ink, 5) + oval(2, 5, 6, 4, '#ff8a7a');

/** A slice, with the egg yolk in its middle. */
const crumb = (i: number) => {
  // The same outline is stroked first and filled afterwards, so the fill hides the inner half of
  // the stroke and 3.5 of it remains outside.
  const slice = polygon([
    [-22, 16],
    [0, -24],
    [22, 16],
  ]);
  return picture(60, 60, line(slice, ink, 7) + shape(slice, i % 2 ? '#ffc048' : '#e8901e') + oval(0, 6, 9, 8, '#ff6a1a'));
};
const crumbs = shower('crumb', {
  things: [0, 1].map(crumb),
  count: 14,
  from: [0, 0],
  wide: 60,
  end: 0.1,
  flight: 0.9,
  up: 220,
  aside: 300,
  down: 200,
  depth: 5,
  seed: 8,
});

/**
 * The body has no picture and only carries the parts that swing and shrink with it. The moon and
 * the flash hang on the root, so they don't follow that movement. The flash starts at alpha 0
 * because the swimming loop has no track for it. A new part on the body also needs its name in the
 * list of slots that the second animation hides, or it stays visible at a tenth of its size.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  moon: {
    on: 'root',
    at: [0, 0],
    scale: 1.5,
    picture: picture(300, 300, oval(0, 0, 148, 148, glow('#fffbe0c0', '#ffe48a60 55%', '#ffd05a00'))),
    glow: true,
  },
  body: { on: 'root', at: [0, 0] },
  tail: { on: 'body', at: [-92, 4], picture: fins.tail },
  crest: { on: 'body', at: [-6, -90], picture: fins.crest },
  cake: { on: 'body', at: [0, 0], picture: picture(224, 224, cake), depth: 1 },
  side: { on: 'body', at: [-16, 54], picture: fins.side, depth: 3 },
  eyes: { on: 'body', at: [48, -28], picture: picture(96, 60, face), depth: 3 },
  smile: { on: 'body', at: [58, 10], picture: picture(56, 40, smile), depth: 3 },
  gleam: { on: 'body', at: [-62, -56], picture: picture(80, 80, twinkle(38)), glow: true, depth: 4 },
  flash: { on: 'root', at: [0, 0], picture: picture(420, 420, halo(200, '#ffe48a')), glow: true, depth: 6, alpha: 0 },
  ...crumbs.limbs,
});

/** The golden mooncake fish. When it is caught, it breaks into slices. */
export default {
  ...skeleton,
  animations: {
    animation: {
      duration: beat,
      bones: {
        body: { y: wave(beat, 6), angle: wave(beat, 4, { lag: 0.2 }) },
        ...paddling(beat),
        smile: both(wave(beat, 0.08, { middle: 1 })),
        moon: both(wave(beat, 0.05, { middle: 1 })),
      },
    },
    siwnag: {
      duration: 1.2,
      bones: {
        body: { ...both(ease(0, 1, 0.12, 1.25, 0.2, 0.1)), angle: ease(0, 0, 0.06, 14, 0.12, -14, 0.2, 0) },
        flash: both(ease(0.08, 0.3, 0.5, 1.5)),
        ...crumbs.bones,
      },
      slots: {
        ...Object.fromEntries(
          ['tail', 'crest', 'cake', 'side', 'eyes', 'smile', 'gleam'].map((name) => [name, { alpha: sharp(0, 1, 0.18, 1, 0.2, 0) }]),
        ),
        moon: { alpha: ease(0, 1, 0.6, 0) },
        flash: { alpha: ease(0, 0, 0.12, 1, 0.6, 0) },
        ...crumbs.slots,
      },
    },
  },
} satisfies SkeletonSource;
