import { resized } from '../../draw';
import { cut } from '../cut';
import type { Limb } from '../figure';
import { flash, ring } from '../flashes';
import { aura, crown, eyes, eyesShut, face, ghost, hairBack, panel, scarf, skirt, skull, sleeve, torso, wisp } from './lady';

/** All parts of the White Bone Lady. */
export const ladyParts: Record<string, Limb> = {
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 60], scale: 0.82 },
  aura: { on: 'whole', at: [0, -60], picture: resized(cut(aura), 0.5), scale: 3, glow: true, depth: 0 },
  scarf: { on: 'whole', at: [0, -60], drawing: scarf, depth: 1 },
  skirt: { on: 'whole', at: [0, 4], drawing: skirt, depth: 4 },
  panel: { on: 'skirt', at: [0, 12], drawing: panel, depth: 5 },
  chest: { on: 'whole', at: [0, 10], drawing: torso, depth: 6 },
  sleeveLeft: { on: 'chest', at: [-62, -98], drawing: sleeve(-1), depth: 3 },
  sleeveRight: { on: 'chest', at: [62, -98], drawing: sleeve(1), depth: 3 },
  wispLeft: { on: 'sleeveLeft', at: [-252, -186], picture: cut(wisp, [0, 0]), depth: 12 },
  wispRight: { on: 'sleeveRight', at: [252, -186], like: 'wispLeft', depth: 12 },
  head: { on: 'chest', at: [0, -130], scale: 1.26, drawing: face, depth: 8 },
  hair: { on: 'head', at: [0, -230], drawing: hairBack, depth: 2 },
  eyes: { on: 'head', at: [0, -196], drawing: eyes, depth: 9 },
  crown: { on: 'head', at: [0, -250], drawing: crown, depth: 10 },
  ghostLeft: { on: 'root', at: [-162, 158], scale: 0.86, picture: cut(ghost, [0, 0]), depth: 11 },
  ghostRight: { on: 'root', at: [162, 158], scale: 0.86, like: 'ghostLeft', depth: 11 },
  ring: { on: 'root', at: [0, -20], picture: ring(150, '#f09aff'), scale: 2, alpha: 0, depth: 19, glow: true },
  flash: { on: 'root', at: [0, -20], picture: flash(80, '#e08aff'), scale: 4, alpha: 0, depth: 19, glow: true },
};

/** Faces that she shows for a while. */
export const ladyFaces = { skull: cut(skull, [0, -130]), eyesShut: cut(eyesShut, [0, -196]) };
