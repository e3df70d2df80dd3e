import type { Limb } from '../figure';
import { belt, cape, chest, coat, sash, shell } from './body';
import { crown, eye, flame, head, jaw, kelp } from './head';
import { forearm, grip, guitar, leg, sleeve, strum } from './limbs';

/** Everything that the king is made of. He looks at the player; left and right are as one sees them. */
export const kingParts: Record<string, Limb> = {
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 0] },

  hips: { on: 'whole', at: [0, 100] },
  ...leg(0, { at: [-70, 128], angle: 8, scale: 1.06, depth: 0, curl: -11 }),
  ...leg(1, { at: [70, 128], angle: 172, mirrored: true, scale: 1.06, depth: 0, curl: -11 }),
  ...leg(2, { at: [-44, 140], angle: 44, scale: 0.9, depth: 2, curl: 9 }),
  ...leg(3, { at: [44, 140], angle: 136, mirrored: true, scale: 0.9, depth: 2, curl: 9 }),
  ...leg(4, { at: [0, 140], angle: 82, scale: 0.74, depth: 1, curl: -10 }),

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

  armLeft: { on: 'chest', at: [-112, -44], angle: 232, drawing: sleeve, depth: 10 },
  armRight: { on: 'chest', at: [112, -44], angle: -48, drawing: sleeve, depth: 10 },
  guitar: { on: 'chest', at: [-34, 62], angle: 26, drawing: guitar, depth: 12 },
  foreLeft: { on: 'armLeft', at: [-168, 28], angle: -18, drawing: forearm, depth: 13 },
  handLeft: { on: 'guitar', at: [-82, 52], angle: -10, drawing: strum, depth: 14 },
  foreRight: { on: 'armRight', at: [176, 26], angle: 128, drawing: forearm, depth: 11 },
  handRight: { on: 'guitar', at: [120, -4], angle: 30, drawing: grip, depth: 14 },
  shellLeft: { on: 'chest', at: [-112, -50], drawing: shell(-1), depth: 15 },
  shellRight: { on: 'chest', at: [112, -50], drawing: shell(1), depth: 15 },
};
