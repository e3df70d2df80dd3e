import { picture } from '../../draw';
import { coins, sunburst } from '../../festive';
import { cut } from '../cut';
import type { Limb } from '../figure';
import { serpent } from '../serpent';
import { shower } from '../shower';
import { body, cloud, hand, pearl, sections, shine, spike, spikeScale, step, tail } from './body';
import { antler, beard, brow, ear, eye, fangs, flare, forehead, jaw, mane, skull, throat, whisker } from './head';

/** Mirrors a limb to the other side: upside down and turned by half a turn. */
const left = { angle: 180, mirrored: true } as const;

/** A part that he has on both sides. The left one uses the picture of the right one. */
const pair = (name: string, on: string, drawing: string, depth: number): Record<string, Limb> => ({
  [`${name}Right`]: { on, at: 0, drawing, depth },
  [`${name}Left`]: { on, at: 0, ...left, like: `${name}Right`, depth },
});

/** A coil of his body behind him. The left one uses the pictures of the right one. */
function coil(side: 'Right' | 'Left'): Record<string, Limb> {
  const name = `coil${side}`;
  const look = side === 'Right' ? { drawing: body } : { like: 'coilRight' };
  const along = '0,70 80,120 180,124 262,66 290,-30 262,-130 210,-200 214,-270 270,-310';
  const limbs: Record<string, Limb> = {
    [`${name}Side`]: { on: 'whole', at: 0, ...(side === 'Left' ? left : {}) },
    [name]: { on: `${name}Side`, at: 0 },
    ...serpent(name, { ...look, sections, step, half: (section) => 52 * spikeScale(section - 0.5), along, on: name, depth: 0 }),
  };
  for (let i = 1; i < sections - 1; i++) {
    const picture = side === 'Right' && i === 1 ? { drawing: spike } : { like: 'spikeRight1' };
    limbs[`spike${side}${i}`] = { on: `${name}${i}`, at: -step / 2, scale: spikeScale(i), depth: -1 - i * 0.01, ...picture };
  }
  limbs[`tail${side}`] = {
    on: `${name}${sections - 1}`,
    at: -step,
    depth: -2,
    ...(side === 'Right' ? { drawing: tail } : { like: 'tailRight' }),
  };
  return limbs;
}

const headParts: Record<string, Limb> = {
  head: { on: 'neck', at: 0, drawing: skull, depth: 12 },
  ...pair('mane', 'head', mane, 6),
  ...pair('ear', 'head', ear, 8),
  ...pair('antler', 'head', antler, 9),
  throat: { on: 'head', at: [0, 70], drawing: throat, depth: 10 },
  jaw: { on: 'head', at: [0, 80], drawing: jaw, depth: 11 },
  beard: { on: 'jaw', at: [0, 140], drawing: beard, depth: 10.5 },
  fangs: { on: 'head', at: [0, 80], drawing: fangs, depth: 11.5 },
  forehead: { on: 'head', at: [0, -46], drawing: forehead, depth: 13 },
  ...pair('eye', 'head', eye, 13),
  ...pair('brow', 'head', brow, 14),
  ...pair('whisker', 'head', whisker, 15),
  flareRight: { on: 'head', at: [57, -18], picture: cut(flare), depth: 30, glow: true },
  flareLeft: { on: 'head', at: [-57, -18], like: 'flareRight', depth: 30, glow: true },
};

/** The pearl that he holds in his hands. */
const pearlParts: Record<string, Limb> = {
  pearl: { on: 'whole', at: [0, 172], picture: cut(pearl), depth: 18 },
  shine: { on: 'pearl', at: 0, drawing: shine, depth: 31, glow: true },
  handRight: { on: 'whole', at: [116, 206], angle: 160, scale: 0.8, mirrored: true, drawing: hand, depth: 19 },
  handLeft: { on: 'whole', at: [-116, 206], angle: 20, scale: 0.8, like: 'handRight', depth: 19 },
};

const light: Limb = { on: 'root', at: [0, 20], scale: 2, picture: picture(300, 300, sunburst(150, 14)), depth: -5, glow: true, alpha: 0 };

/** The gold that he gives away when he is beaten. */
export const treasure = shower('coin', {
  things: coins,
  count: 34,
  from: [0, 150],
  wide: 90,
  start: 0.5,
  end: 1.1,
  flight: 0.9,
  up: 420,
  aside: 420,
  down: 160,
  depth: 33,
  seed: 8,
});

/** The dragon god on his storm cloud, with his pearl. He looks at the player. */
export const dragonGodParts: Record<string, Limb> = {
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 30], scale: 0.8 },
  ...coil('Right'),
  ...coil('Left'),
  cloud: { on: 'whole', at: [0, 236], picture: cut(cloud), depth: 17 },
  neck: { on: 'whole', at: [0, -60] },
  ...headParts,
  ...pearlParts,
  light,
  ...treasure.limbs,
};

/** The gold that a single hit knocks out of his mouth. */
export const spoils = shower('coin', {
  things: coins,
  count: 22,
  from: [0, 60],
  wide: 160,
  start: 0.06,
  end: 0.24,
  flight: 0.9,
  up: 320,
  aside: 460,
  down: 260,
  depth: 33,
  seed: 3,
});

/** His head alone, which is shown while he is beaten. */
export const godHeadParts: Record<string, Limb> = {
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 0] },
  neck: { on: 'whole', at: [0, -10], scale: 1.05 },
  ...headParts,
  ...spoils.limbs,
};
