/*
 * Assembles a fire phoenix from ready-made drawings and gives it a flight, a burst of light and a
 * fiery end. `figure` sets up the bones, `shaded` and `winking` then wrap that figure for the far
 * wing and the eye, and `flight` moves the trains and wings by their bone names.
 */
import { picture } from '#art/draw';
import { sunburst } from '#art/festive';
import { creature } from '#art/skeletons/creature';
import { figure } from '#art/skeletons/figure';
import { ease, sized } from '#art/skeletons/motion';
import { body, brow, claw, crest, head, inner, look, outer, train, wrist } from '#art/skeletons/phoenix/fire';
import { flight } from '#art/skeletons/phoenix/flight';
import { serpent } from '#art/skeletons/serpent';
import { shaded, winking } from '#art/skeletons/shown';

/**
 * Shared by the `serpent` chains and by `flight`, which must agree on how many sections a train
 * has.
 */
const sections = 9;
const plume = { sections, step: 42, half: () => 30, on: 'whole', depth: 0 };

/**
 * `wing`, `wingFar` and `neck` have no drawing and serve only as joints. The near wing borrows its
 * pictures from the far one. The light hangs on `root`, so it stays in place when `whole` moves,
 * and its alpha of 0 hides it until an animation raises it.
 */
const phoenix = figure({
  root: { at: [0, 0] },
  whole: { on: 'root', at: [40, 10] },
  ...serpent('trainUp', { ...plume, drawing: train, along: '-26,14 -100,12 -180,-20 -260,-26 -330,-66 -370,-120' }),
  ...serpent('train', { ...plume, like: 'trainUp', along: '-26,26 -100,40 -170,78 -250,92 -330,66 -400,30' }),
  ...serpent('trainLow', { ...plume, like: 'trainUp', along: '-20,34 -70,74 -110,128 -170,176 -250,186 -330,214' }),
  wingFar: { on: 'whole', at: [88, -10], angle: -40 },
  innerFar: { on: 'wingFar', at: 0, drawing: inner, depth: -1 },
  outerFar: { on: 'innerFar', at: wrist, drawing: outer, depth: -2 },
  body: { on: 'whole', at: 0, drawing: body, depth: 3 },
  claw: { on: 'body', at: [10, 44], angle: 20, drawing: claw, depth: 2 },
  neck: { on: 'body', at: [106, -128], angle: 2, scale: 0.9 },
  head: { on: 'neck', at: 0, drawing: head, depth: 6 },
  crest: { on: 'head', at: [14, -36], drawing: crest, depth: 5 },
  eye: { on: 'head', at: look.joint, drawing: look.drawing, depth: 7 },
  brow: { on: 'head', at: [30, -26], drawing: brow, depth: 8 },
  wing: { on: 'whole', at: [44, 2], angle: 10 },
  inner: { on: 'wing', at: 0, like: 'innerFar', depth: 10 },
  outer: { on: 'inner', at: wrist, like: 'outerFar', depth: 9 },
  light: { on: 'root', at: [40, -20], scale: 2, picture: picture(260, 260, sunburst(130, 12)), depth: -5, glow: true, alpha: 0 },
});

/**
 * Only the shoulder and the outer half of a wing are named; the inner half follows the shoulder as
 * its child.
 */
const swim = flight({
  trains: ['trainUp', 'train', 'trainLow'],
  sections,
  wings: [
    ['wing', 'outer', 0],
    ['wingFar', 'outerFar', 0.06],
  ],
  reach: 15,
});

/** The fire phoenix. */
export default creature({
  ...winking(shaded(phoenix, 0xd89a98, ['innerFar', 'outerFar']), 'eye', look),
  beat: 1.3,
  swim,
  // The light's alpha starts and ends at 0 in both animations. In `die` the body first shrinks to
  // 0.9, then swells to 1.3 while it sinks, and the light appears only from 0.4, peaks at 0.9 and
  // is gone at 1.6.
  own: () => ({
    '1': { slots: { light: { alpha: ease(0, 0, 0.25, 1, 0.9, 0) } }, bones: { light: sized(0, 0.3, 0.9, 1.4) } },
    // The phoenix burns in its own light.
    die: {
      bones: {
        whole: { ...sized(0, 1, 0.14, 0.9, 0.6, 1.16, 1.2, 1.3), angle: ease(0, 0, 0.2, -12, 0.7, 16), y: ease(0, 0, 0.2, -14, 1.6, 70) },
        light: { ...sized(0.4, 0.2, 1, 1.2, 1.6, 1.5), angle: ease(0.4, 0, 1.6, 60) },
      },
      slots: { light: { alpha: ease(0.4, 0, 0.9, 1, 1.6, 0) } },
    },
  }),
});
