/*
 * Assembles a sea lion of storms from ready-made body and head drawings and exports it with its
 * movements. The tail becomes a chain of bones, the legs are pairs of upper leg and paw, and the
 * head is stacked from layers that turn about one point. Invisible sparks wait in the mane until a
 * movement raises their alpha. Swimming sways the bones, while the roar combines moves of the jaw
 * and muzzle with flashes of the sparks.
 */
import { bolt, lit } from '#art/effects/lightning';
import { arms } from '#art/skeletons/arms';
import { creature } from '#art/skeletons/creature';
import { cut } from '#art/skeletons/cut';
import { figure } from '#art/skeletons/figure';
import { ease, sharp, wave } from '#art/skeletons/motion';
import * as lion from '#art/skeletons/stormLion/body';
import * as head from '#art/skeletons/stormLion/head';
import { ink } from '#art/skeletons/stormLion/look';

/**
 * The ten joints make tail9 the last bone, and the fluke hangs on it. The joints are tied to
 * tailLine, so a tail of another length needs new ones.
 */
const { limbs, swing } = arms(
  { drawing: lion.tail, along: lion.tailLine, ink, joints: [0, 27, 54, 80, 105, 129, 152, 174, 195, 215] },
  { tail: { on: 'whole', at: [-48, 16], angle: 22, depth: -1, curl: [8, 12, 0, -26, -40] } },
);
/**
 * Every layer of the head and every spark is placed at this one point, so the layers stay aligned
 * when the head turns.
 */
const face = [96, -118] as const;
/** A spark that jumps from one lock to another. */
const spark = (from: readonly [number, number], to: readonly [number, number], seed: number) => ({
  on: 'mane',
  at: face,
  picture: lit(bolt(from, to, 4, seed, 2), 16),
  glow: true,
  alpha: 0,
  depth: 5,
});

/**
 * The near leg and paw borrow the pictures of the far ones, and both paws sit at 62 on their legs.
 * Sparks are children of the mane and move with it.
 */
const parts = figure({
  root: { at: [-20, -20] },
  whole: { on: 'root', at: [-20, -20] },
  ...limbs,
  fluke: { on: 'tail9', at: -14, picture: cut(lion.fluke), depth: -2 },
  crest: { on: 'whole', at: [-20, -20], drawing: lion.crest, depth: -1.5 },
  farLeg: { on: 'whole', at: [112, 14], picture: cut(lion.upperLeg), angle: 10, scale: 0.92, depth: -2 },
  farPaw: { on: 'farLeg', at: 62, picture: cut(lion.paw), angle: 34, depth: -2.1 },
  chest: { on: 'whole', at: [0, 0], drawing: lion.chest, depth: 0 },
  maneBack: { on: 'whole', at: face, picture: cut(head.maneBack), depth: 0.5 },
  head: { on: 'whole', at: face, picture: cut(head.face), depth: 2 },
  mane: { on: 'head', at: face, picture: cut(head.maneFront), depth: 1 },
  jaw: { on: 'head', at: face, picture: cut(head.jaw), depth: 2.1 },
  muzzle: { on: 'head', at: face, picture: cut(head.muzzle), depth: 2.2 },
  eyes: { on: 'head', at: face, picture: cut(head.eyes), depth: 2.3 },
  leg: { on: 'whole', at: [36, 34], like: 'farLeg', angle: -40, depth: 3 },
  paw: { on: 'leg', at: 62, like: 'farPaw', angle: 40, depth: 2.9 },
  pauldron: { on: 'leg', at: [34, 30], picture: cut(lion.pauldron), depth: 3.5 },
  sparkHigh: spark([-120, -30], [40, -128], 5),
  sparkLow: spark([-132, 10], [-40, 112], 8),
  sparkFront: spark([60, -110], [104, 50], 3),
});
/**
 * The spark lights twice. With at = 0.1 it is full at 0.13, dims to 0.2 at 0.19, is full again at
 * 0.23 and gone at 0.34. The steps are fixed seconds, and at must be above zero because the first
 * key already stands at 0.
 */
const flash = (at: number) => ({ alpha: sharp(0, 0, at, 0, at + 0.03, 1, at + 0.09, 0.2, at + 0.13, 1, at + 0.24, 0) });

/**
 * parts.pictures is spread first, because a new pictures object replaces the one from the figure;
 * without the spread only the two extra eye pictures would be left.
 */
export default creature({
  ...parts,
  pictures: { ...parts.pictures, eyesShut: cut(head.eyesShut), eyesCaught: cut(head.eyesCaught) },
  beat: 1.4,
  // Each paw trails its leg by 0.2, and the far leg trails the near one by 0.5, so the legs paddle
  // in turn.
  swim: (duration, beats, strength) => {
    const turn = (size: number, lag = 0) => ({ angle: wave(duration, size * strength, { beats, lag }) });
    return {
      duration,
      bones: {
        ...swing(duration, 6 * strength, { beats, lag: 0.08 }),
        whole: { y: wave(duration, 11 * strength, { beats, lag: 0.2 }), ...turn(3) },
        fluke: turn(16, 0.9),
        crest: turn(4, 0.5),
        head: turn(4, 0.3),
        maneBack: { ...turn(5, 0.45), scaleX: wave(duration, 0.03, { beats: beats * 2, middle: 1 }) },
        mane: turn(3, 0.6),
        leg: turn(16, 0.1),
        paw: turn(14, 0.3),
        farLeg: turn(16, 0.6),
        farPaw: turn(14, 0.8),
      },
    };
  },
  // The mouth first closes slightly, then drops open by 0.6 of the run and is shut by 0.78. The
  // sparks begin at 0.58, 0.64 and 0.69, around the open phase. In a run of 4 seconds that is
  // 2.32, 2.56 and 2.76.
  own: ({ run, limp }) => ({
    // Once in each loop, the lion roars, and sparks jump in his mane.
    run: {
      bones: {
        jaw: { y: ease(0, 0, run * 0.5, 0, run * 0.55, 5, run * 0.6, -19, run * 0.72, -15, run * 0.78, 0, run, 0) },
        muzzle: { y: ease(0, 0, run * 0.5, 0, run * 0.6, 7, run * 0.72, 6, run * 0.78, 0, run, 0) },
      },
      slots: { sparkHigh: flash(run * 0.58), sparkLow: flash(run * 0.64), sparkFront: flash(run * 0.69) },
    },
    '1': { bones: { jaw: { y: ease(0, -18, 0.6, -18, 0.8, 0) } }, slots: { sparkHigh: flash(0.1), sparkFront: flash(0.4) } },
    die: { bones: { jaw: { y: ease(0, 0, 0.12, -20, limp, 0) } } },
  }),
});
