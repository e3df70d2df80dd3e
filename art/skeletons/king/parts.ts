/*
 * Assembles the king from the drawings as a table of limbs, where `on` names the limb that one
 * hangs on. The names are the ones that moves.ts animates, so renaming a limb here means renaming
 * its tracks there. `depth` is independent of that tree: the cape hangs on the chest but lies
 * behind it at -2, and the shoulder shells lie in front of the sleeves at 15. The tentacles hang
 * on the hips, beside the chest, so they don't sway with it.
 */
import type { Point } from '../../draw';
import type { Limb } from '../figure';
import { armAngles, held } from './arms';
import { belt, cape, chest, coat, sash, shell } from './body';
import { crown, eye, flame, head, jaw, kelp } from './head';
import { forearm, grip, guitar, leg, sleeve, strum } from './limbs';

/**
 * One value fewer than a tentacle has sections. The bend grows from -4 to -30, so the curl
 * tightens towards the tip.
 */
const outer = [-4, -9, -13, -16, -19, -22, -25, -28, -30];
/**
 * The sign changes at the seventh value, so the tip bends back the other way.
 */
const inner = [-5, -11, -15, -15, -11, -5, 6, 12, 18];

/** A sleeve, a bone and a hand, each joined to the end of the one before. */
function arm(side: 'Left' | 'Right', at: Point, depth: { sleeve: number; fore: number; hand: number }): Record<string, Limb> {
  // These are the angles that put the hands on the guitar at rest, and `plays` writes its keys as
  // differences from them. The shoulder places passed in as `at` must equal those in arms.ts,
  // (-112,-44) and (112,-44), or the hands miss the guitar.
  const { upper, fore, shoulder, elbow, wrist } = armAngles(side);
  return {
    [`arm${side}`]: { on: 'chest', at, angle: shoulder, drawing: sleeve, depth: depth.sleeve },
    [`fore${side}`]: { on: `arm${side}`, at: upper, angle: elbow, drawing: forearm, depth: depth.fore },
    [`hand${side}`]: { on: `fore${side}`, at: fore, angle: wrist, drawing: side === 'Left' ? strum : grip, depth: depth.hand },
  };
}

/** All parts of the king. He looks at the player. Left and right are the viewer's. */
export const kingParts: Record<string, Limb> = {
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 0] },

  hips: { on: 'whole', at: [0, 100] },
  ...leg(0, { at: [-84, 120], angle: 24, scale: 1.02, depth: 0, curl: outer }),
  ...leg(1, { at: [84, 120], angle: 156, mirrored: true, scale: 1.02, depth: 0, curl: outer }),
  ...leg(2, { at: [-44, 134], angle: 52, scale: 0.9, depth: 2, curl: inner }),
  ...leg(3, { at: [44, 134], angle: 128, mirrored: true, scale: 0.9, depth: 2, curl: inner }),

  chest: { on: 'whole', at: [0, 60], drawing: chest, depth: 3 },
  cape: { on: 'chest', at: [0, -70], drawing: cape, depth: -2 },
  coatLeft: { on: 'chest', at: [-70, -60], drawing: coat(-1), depth: 4 },
  coatRight: { on: 'chest', at: [70, -60], drawing: coat(1), depth: 4 },
  sash: { on: 'chest', at: [0, 72], drawing: sash, depth: 3.5 },
  belt: { on: 'chest', at: [0, 72], drawing: belt, depth: 5 },

  head: { on: 'chest', at: [0, -78], drawing: head, depth: 8 },
  jaw: { on: 'head', at: [0, -112], drawing: jaw, depth: 7 },
  kelpLeft: { on: 'head', at: [-78, -200], drawing: kelp(-1), depth: 2.5 },
  kelpRight: { on: 'head', at: [78, -200], drawing: kelp(1), depth: 2.5 },
  eyeLeft: { on: 'head', at: [-42, -175], drawing: eye, depth: 9 },
  eyeRight: { on: 'head', at: [42, -175], like: 'eyeLeft', depth: 9 },
  flameLeft: { on: 'eyeLeft', at: [-42, -175], drawing: flame, depth: 20, glow: true },
  flameRight: { on: 'eyeRight', at: [42, -175], like: 'flameLeft', depth: 20, glow: true },
  crown: { on: 'head', at: [0, -246], drawing: crown, depth: 10 },

  guitar: { on: 'chest', at: [held.x, held.y], angle: held.turn, drawing: guitar, depth: 12 },
  ...arm('Left', [-112, -44], { sleeve: 13.5, fore: 13, hand: 14 }),
  ...arm('Right', [112, -44], { sleeve: 11.5, fore: 11, hand: 14 }),
  shellLeft: { on: 'chest', at: [-112, -50], drawing: shell(-1), depth: 15 },
  shellRight: { on: 'chest', at: [112, -50], drawing: shell(1), depth: 15 },
};
