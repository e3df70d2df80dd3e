import { cut } from '../cut';
import type { Limb } from '../figure';
import { flash, ring } from '../flashes';
import { body, cape, cloud, crown, eyes, forearm, head, leg, plumes, staff, sweep, tail, upperArm } from './monkey';

/** All parts of the monkey king. */
export const monkeyParts: Record<string, Limb> = {
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 0], scale: 0.82 },
  cloud: { on: 'whole', at: [0, 190], picture: cut(cloud, [0, 0]), depth: 1 },
  hips: { on: 'whole', at: [0, 50] },
  tail: { on: 'hips', at: [-46, 60], picture: cut(tail, [0, 0]), depth: 0.5 },
  farLeg: { on: 'hips', at: [34, 62], angle: 20, picture: cut(leg, [0, 0]), depth: 2 },
  nearLeg: { on: 'hips', at: [-34, 66], angle: -14, like: 'farLeg', depth: 3 },
  chest: { on: 'hips', at: [0, 50], drawing: body, depth: 5 },
  cape: { on: 'chest', at: [-20, -60], drawing: cape, depth: 0 },
  farArm: { on: 'chest', at: [48, -40], angle: -30, picture: cut(upperArm, [0, 0]), depth: 4 },
  farFore: { on: 'farArm', at: 58, angle: 70, picture: cut(forearm, [0, 0]), depth: 4.1 },
  head: { on: 'chest', at: [4, -74], scale: 1.1, drawing: head, depth: 7 },
  plumes: { on: 'head', at: [8, -222], drawing: plumes, depth: 0.2 },
  eyes: { on: 'head', at: [16, -150], drawing: eyes, depth: 8 },
  crown: { on: 'head', at: [8, -200], drawing: crown, depth: 9 },
  nearArm: { on: 'chest', at: [-48, -40], angle: -76, like: 'farArm', depth: 11 },
  nearFore: { on: 'nearArm', at: 58, angle: 92, like: 'farFore', depth: 12 },
  weapon: { on: 'nearFore', at: 74, angle: 40, picture: cut(staff, [0, 0]), depth: 11.5 },
  sweep: { on: 'whole', at: [90, 0], picture: cut(sweep, [0, 0]), alpha: 0, depth: 13, glow: true },
  /** The place where a blow lands. */
  hit: { on: 'root', at: [330, 170] },
  ring: { on: 'root', at: [180, 120], picture: ring(150), scale: 2, alpha: 0, depth: 14, glow: true },
  flash: { on: 'root', at: [180, 120], picture: flash(80), scale: 3, alpha: 0, depth: 14, glow: true },
};
