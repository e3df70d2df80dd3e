import { cut } from '../cut';
import type { Limb } from '../figure';
import { flash, ring } from '../flashes';
import { axe, body, cape, eyes, forearm, head, horns, leg, pauldron, steam, tail, upperArm } from './bull';

/** All parts of the bull king. */
export const bullParts: Record<string, Limb> = {
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 0], scale: 0.86 },
  hips: { on: 'whole', at: [0, 50] },
  tail: { on: 'hips', at: [-80, 70], picture: cut(tail, [0, 0]), depth: 0.5 },
  farLeg: { on: 'hips', at: [50, 92], angle: 12, picture: cut(leg, [0, 0]), depth: 2 },
  nearLeg: { on: 'hips', at: [-44, 96], angle: -8, like: 'farLeg', depth: 3 },
  chest: { on: 'hips', at: [0, 50], drawing: body, depth: 5 },
  cape: { on: 'chest', at: [-30, -60], drawing: cape, depth: 0 },
  farArm: { on: 'chest', at: [88, -44], angle: -36, picture: cut(upperArm, [0, 0]), depth: 4 },
  farFore: { on: 'farArm', at: 60, angle: 80, picture: cut(forearm, [0, 0]), depth: 4.1 },
  head: { on: 'chest', at: [16, -66], drawing: head, depth: 8 },
  plumes: { on: 'head', at: [26, -176], drawing: horns, depth: 7.5 },
  eyes: { on: 'head', at: [26, -140], drawing: eyes, depth: 9 },
  steam: { on: 'head', at: [84, -70], picture: cut(steam, [0, 0]), alpha: 0, depth: 10 },
  nearArm: { on: 'chest', at: [-92, -38], angle: -124, like: 'farArm', depth: 11 },
  nearFore: { on: 'nearArm', at: 60, angle: -78, like: 'farFore', depth: 12 },
  weapon: { on: 'nearFore', at: 76, angle: -54, picture: cut(axe, [0, 0]), depth: 11.5 },
  pauldron: { on: 'chest', at: [-96, -50], picture: cut(pauldron, [0, 0]), depth: 13 },
  ring: { on: 'root', at: [0, 200], picture: ring(150), scale: 2, alpha: 0, depth: 14, glow: true },
  flash: { on: 'root', at: [0, 200], picture: flash(80), scale: 3, alpha: 0, depth: 14, glow: true },
};
