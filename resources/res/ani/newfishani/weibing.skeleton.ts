/*
 * Builds a lobster guard who marches in run2 and loses his hat, his gold and his balance in die2.
 * Both animations start from the same marching tracks. For the death these are made with strength
 * 0, which stills him except for his moustache, and the tracks of the fall are joined to them. The
 * coins give limbs to the figure, but their bones and slots are used in die2 alone.
 */
import { coins } from '#art/festive';
import { cut } from '#art/skeletons/cut';
import { figure } from '#art/skeletons/figure';
import { claw, coat, halberd, hat, head, leg, moustache } from '#art/skeletons/guard';
import { ease, sharp, together, wave } from '#art/skeletons/motion';
import { shower } from '#art/skeletons/shower';
import { fades } from '#art/skeletons/shown';

/** The gold under his hat. */
const gold = shower('coin', {
  things: coins,
  count: 26,
  from: [0, -70],
  wide: 50,
  start: 0.55,
  end: 1,
  flight: 0.95,
  up: 260,
  aside: 330,
  down: 300,
  depth: 10,
  seed: 12,
});

/**
 * One limb of each pair holds the drawing and the other is like it: legLeft for the legs,
 * clawRight and moustacheRight for the rest. The joint of whole is at 146, lower than the tops of
 * the legs at 106, so when die2 turns it by 88 he tips over from his feet like a board. The
 * halberd hangs on the body and not on a claw, so it doesn't follow the claws and has tracks of
 * its own.
 */
const guard = figure({
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 146], scale: 0.9 },
  legLeft: { on: 'whole', at: [-18, 106], picture: cut(leg), depth: 1 },
  legRight: { on: 'whole', at: [18, 106], like: 'legLeft', depth: 1 },
  body: { on: 'whole', at: [0, 92], picture: cut(coat, [0, 60]), depth: 2 },
  halberd: { on: 'body', at: [134, 150], picture: cut(halberd), depth: 3 },
  clawRight: { on: 'body', at: [46, 12], angle: -14, drawing: claw, depth: 4 },
  clawLeft: { on: 'body', at: [-46, 12], angle: 214, mirrored: true, like: 'clawRight', depth: 4 },
  head: { on: 'body', at: [0, -2], picture: cut(head, [0, 16]), depth: 5 },
  moustacheRight: { on: 'head', at: [6, -10], picture: cut(moustache), depth: 6 },
  moustacheLeft: { on: 'head', at: [-6, -10], angle: 180, mirrored: true, like: 'moustacheRight', depth: 6 },
  hat: { on: 'head', at: [0, -55], picture: cut(hat), depth: 7 },
  ...gold.limbs,
});

/** The guard marches on the spot, with two steps in each beat. */
const marches = (duration: number, beats: number, strength = 1) => {
  // The bounces come once for each step and the swings from side to side once for each beat. With
  // 2 beats, run2 has four bounces and two swings.
  const steps = { beats: beats * 2 };
  // The legs share one wave, with a lag of 0.5 for the right one, so they rise in turn, each
  // between -2 and 14. The head turns by the same 4 as the body, but the other way, and so stays
  // almost upright. Strength scales the swings and the middles of the y tracks, but not the middle
  // of the hat's scaleY: that is its normal height, and at strength 0 the hat would otherwise
  // shrink to nothing. The moustache ignores strength and keeps trembling.
  return {
    duration,
    bones: {
      whole: { y: wave(duration, 6 * strength, { ...steps, lag: 0.25, middle: 4 * strength }) },
      body: { angle: wave(duration, 4 * strength, { beats }) },
      head: { angle: wave(duration, -4 * strength, { beats, lag: 0.1 }) },
      hat: {
        angle: wave(duration, 6 * strength, { beats, lag: 0.25 }),
        scaleY: wave(duration, 0.04 * strength, { ...steps, lag: 0.5, middle: 1 }),
      },
      legLeft: { y: wave(duration, 8 * strength, { beats, middle: 6 * strength }), angle: wave(duration, 10 * strength, { beats }) },
      legRight: {
        y: wave(duration, 8 * strength, { beats, lag: 0.5, middle: 6 * strength }),
        angle: wave(duration, 10 * strength, { beats, lag: 0.5 }),
      },
      clawLeft: { angle: wave(duration, 14 * strength, { beats, lag: 0.1 }) },
      clawRight: { angle: wave(duration, 4 * strength, steps) },
      halberd: { y: wave(duration, 5 * strength, steps), angle: wave(duration, 2 * strength, { beats, lag: 0.5 }) },
      moustacheRight: { angle: wave(duration, 9, { ...steps, lag: 0.3 }) },
      moustacheLeft: { angle: wave(duration, -9, { ...steps, lag: 0.3 }) },
    },
  };
};

/** The lobster guard, who always stays serious. */
export default {
  ...guard,
  animations: {
    run2: marches(2, 2),
    // The guard stands straight, his hat flies off with all his gold, and he falls over without bending.
    die2: together(marches(1.95, 1, 0), {
      bones: {
        whole: {
          x: sharp(0, 0, 0.05, 10, 0.1, -10, 0.15, 8, 0.2, 0),
          scaleX: ease(0, 1, 0.16, 1.12, 0.36, 0.94, 0.5, 1),
          scaleY: ease(0, 1, 0.16, 0.82, 0.36, 1.1, 0.5, 1),
          angle: [...ease(1, 0, 1.1, -6), ...sharp(1.5, 88, 1.58, 80, 1.66, 88)],
          y: ease(1.1, 0, 1.5, -60, 1.95, -90),
        },
        hat: { y: ease(0.42, 0, 0.62, 150, 0.9, 190, 1.6, -120), x: ease(0.42, 0, 1.6, -190), angle: ease(0.42, 0, 1.6, 420) },
        clawLeft: { angle: ease(0.1, 0, 0.34, -128, 1, -128, 1.3, 0) },
        halberd: { angle: ease(0.9, 0, 1.6, -60), x: ease(0.9, 0, 1.6, 70) },
        moustacheRight: { angle: ease(0, 0, 0.2, 40, 0.5, 40, 0.9, -50, 1.95, -50) },
        moustacheLeft: { angle: ease(0, 0, 0.2, -40, 0.5, -40, 0.9, 50, 1.95, 50) },
        ...gold.bones,
      },
      slots: { ...fades(guard.slots, 1.65, 1, 1.95, 0), ...gold.slots },
    }),
  },
};
