/*
 * Assembles the wild bull from separate drawings and joins him to his moves. The far legs carry
 * the pictures, and the near legs, drawn in front of the body, borrow them by name. The finished
 * figure is then shaded on its far side and given the looks of its eye before it is exported.
 */
import { body, foreleg, foreshin, hindleg, hindshin, knee, tail } from '#art/skeletons/bull/body';
import { bell, brow, ear, forelock, head, horn, jaw, look, ring, steam } from '#art/skeletons/bull/head';
import { bullMoves } from '#art/skeletons/bull/moves';
import { cut } from '#art/skeletons/cut';
import { figure, type Limb } from '#art/skeletons/figure';
import { shaded, winking } from '#art/skeletons/shown';

/**
 * Makes a thigh and the shin that hangs on it. With like set to hindFar, the two borrow from
 * hindFar and hindFarShin, and upper and lower are not used. The shin's joint is at y + knee in
 * the same coordinates as the thigh, not at an offset from it. Its depth is 0.1 less, for example
 * 2.9 under 3, so the thigh covers the joint.
 */
const leg = (name: string, upper: string, lower: string, x: number, y: number, depth: number, like?: string): Record<string, Limb> => ({
  [name]: { on: 'trunk', at: [x, y], ...(like ? { like } : { picture: cut(upper) }), depth },
  [`${name}Shin`]: { on: name, at: [x, y + knee], ...(like ? { like: `${like}Shin` } : { picture: cut(lower) }), depth: depth - 0.1 },
});

/** The wild bull, in the clothes of a champion. */
const bull = figure({
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 0] },
  trunk: { on: 'whole', at: [-20, 10] },
  ...leg('foreFar', foreleg, foreshin, 74, 44, 0),
  ...leg('hindFar', hindleg, hindshin, -78, 38, 0),
  tail: { on: 'trunk', at: [-158, -26], picture: cut(tail), depth: 1 },
  body: { on: 'trunk', at: 0, drawing: body, depth: 2 },
  ...leg('hind', '', '', -116, 36, 3, 'hindFar'),
  ...leg('fore', '', '', 40, 50, 3, 'foreFar'),
  bell: { on: 'trunk', at: [78, 40], picture: cut(bell), depth: 4 },
  neck: { on: 'trunk', at: [84, -48], angle: -6, scale: 1.05 },
  head: { on: 'neck', at: 0, drawing: head, depth: 8 },
  hornFar: { on: 'head', at: [44, -74], angle: -20, drawing: horn, depth: 5 },
  earFar: { on: 'head', at: [-20, -44], angle: -14, drawing: ear, depth: 5.5 },
  jaw: { on: 'head', at: [70, 50], drawing: jaw, depth: 7 },
  eye: { on: 'head', at: look.joint, drawing: look.drawing, depth: 9 },
  brow: { on: 'head', at: [60, -50], drawing: brow, depth: 10 },
  ring: { on: 'head', at: [130, 24], picture: cut(ring), depth: 11 },
  horn: { on: 'head', at: [0, -66], angle: 6, like: 'hornFar', depth: 12 },
  forelock: { on: 'head', at: [20, -60], drawing: forelock, depth: 13 },
  steam: { on: 'head', at: [146, 14], picture: cut(steam), depth: 14, alpha: 0 },
});

/**
 * The list names the limbs of the far side, so a limb renamed in the figure has to be renamed here
 * too.
 */
const skeleton = winking(shaded(bull, 0xa890b0, ['foreFar', 'foreFarShin', 'hindFar', 'hindFarShin', 'hornFar', 'earFar']), 'eye', look);

export default { ...skeleton, animations: bullMoves };
