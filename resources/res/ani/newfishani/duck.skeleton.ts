/*
 * Builds one duck whose skins exchange the pictures of the trunk, hat, collar and glasses, while
 * the limbs and the single animation stay the same for all of them. Skin `1` changes nothing and
 * so shows the figure as it is drawn. The others name pictures that the export adds, with trunks
 * growing from 0.86 to 0.94, 1.04 and 1.14. A new piece of clothing therefore needs a limb, a
 * picture and an entry in a skin.
 */
import { picture, place } from '#art/draw';
import { cut } from '#art/skeletons/cut';
import {
  cap,
  chain,
  cloak,
  crown,
  foot,
  glasses,
  hat,
  head,
  look,
  lowerBeak,
  scarf,
  trunk,
  tuft,
  upperBeak,
  wing,
} from '#art/skeletons/duck';
import { figure } from '#art/skeletons/figure';
import { ease, together, wave } from '#art/skeletons/motion';
import { shaded, swaps, winking } from '#art/skeletons/shown';

/**
 * Stands in for the collar and the glasses on the plain duck. A skin exchanges the picture of a
 * limb, so both limbs have to be there from the start.
 */
const nothing = picture(1, 1, '');

/**
 * The neck carries the head and the collar, and the head carries the beak, eye, glasses and hat,
 * so a sway of the neck moves them together. The lower beak lies just behind the head, and the
 * upper one in front. The cap, the top hat and the sunglasses are cut at the same points where
 * their limbs stand, [0, -44] and [18, -14], so a limb that moves takes these numbers with it.
 */
const duck = winking(
  shaded(
    figure({
      root: { at: [0, 0] },
      whole: { on: 'root', at: [-10, 12] },
      footFar: { on: 'whole', at: [26, 54], picture: cut(foot), depth: 0 },
      foot: { on: 'whole', at: [-14, 56], like: 'footFar', depth: 1 },
      trunk: { on: 'whole', at: 0, drawing: trunk('#ffd930', 0.86), depth: 2 },
      neck: { on: 'whole', at: [40, -50] },
      collar: { on: 'neck', at: 0, picture: nothing, depth: 4 },
      wing: { on: 'trunk', at: [-2, 8], picture: cut(wing), depth: 5 },
      head: { on: 'neck', at: 0, drawing: head, depth: 6 },
      lowerBeak: { on: 'head', at: [38, 14], drawing: lowerBeak, depth: 5.5 },
      upperBeak: { on: 'head', at: [38, 6], drawing: upperBeak, depth: 7 },
      eye: { on: 'head', at: look.joint, drawing: look.drawing, depth: 8 },
      glasses: { on: 'head', at: [18, -14], like: 'collar', depth: 9 },
      hat: { on: 'head', at: [0, -44], drawing: tuft, depth: 10 },
    }),
    0xc0a0a0,
    ['footFar'],
  ),
  'eye',
  look,
);

/**
 * The waves fit whole beats into this time, so the end meets the start. The flap, the quack and
 * the hop are set by hand between 1 and 1.8 and return to 0. The blink at 0.4 is over long before
 * them.
 */
const duration = 2.4;
/**
 * Four beats in 2.4 seconds make a stroke of 0.6 seconds. The feet swing by 42 around -16, from
 * -58 to 26, and the far one lags by 0.5 so that they don't paddle in step.
 */
const paddle = { beats: 4 };

/** A duck that grows with its worth. Each skin wears more than the one before. */
export default {
  ...duck,
  pictures: {
    ...duck.pictures,
    plump: cut(trunk('#ffcf24', 0.94)),
    stout: cut(trunk('#ffc21a', 1.04)),
    mighty: cut(trunk('#ffb310', 1.14)),
    cap: cut(cap, [0, -44]),
    scarf: cut(scarf),
    topHat: cut(hat, [0, -44]),
    chain: cut(chain),
    sunglasses: cut(glasses, [18, -14]),
    crown: picture(130, 110, place(0, -22, crown), [65, 94]),
    cloak: cut(cloak),
  },
  skins: {
    '1': {},
    '2': { trunk: 'plump', hat: 'cap', collar: 'scarf' },
    '3': { trunk: 'stout', hat: 'topHat', collar: 'chain', glasses: 'sunglasses' },
    '4': { trunk: 'mighty', hat: 'crown', collar: 'cloak' },
  },
  animations: {
    start4: together(
      {
        duration,
        bones: {
          whole: { y: wave(duration, 6, { beats: 2 }), angle: wave(duration, 4, { beats: 2, lag: 0.2 }) },
          trunk: {
            scaleX: wave(duration, 0.025, { ...paddle, middle: 1 }),
            scaleY: wave(duration, 0.025, { ...paddle, lag: 0.5, middle: 1 }),
          },
          neck: { angle: wave(duration, 5, { beats: 2, lag: 0.4 }), x: wave(duration, 4, { ...paddle, lag: 0.25 }) },
          collar: { angle: wave(duration, 4, { beats: 2, lag: 0.6 }) },
          foot: { angle: wave(duration, 42, { ...paddle, middle: -16 }) },
          footFar: { angle: wave(duration, 42, { ...paddle, lag: 0.5, middle: -16 }) },
          // The duck flaps its wings and quacks, and its hat hops.
          wing: { angle: ease(0, 0, 1, 0, 1.1, -26, 1.22, 8, 1.34, -26, 1.46, 8, 1.58, -20, 1.8, 0) },
          lowerBeak: { angle: ease(0, 0, 1.05, 0, 1.14, -24, 1.3, 0, 1.4, -24, 1.6, 0) },
          upperBeak: { angle: ease(0, 0, 1.05, 0, 1.14, 9, 1.3, 0, 1.4, 9, 1.6, 0) },
          hat: { y: ease(0, 0, 1.08, -2, 1.24, 16, 1.4, -3, 1.54, 10, 1.7, 0), angle: ease(0, 0, 1.08, 0, 1.26, 9, 1.5, -5, 1.8, 0) },
        },
      },
      { slots: swaps('eye', 'eye', 'eyeShut', 0.4, 0.54) },
    ),
  },
};
