/*
 * Puts the dragon's drawings together into a skeleton, as a record of named limbs in which `on`
 * names the limb that carries another. The chain runs from `root` through `whole` and `float` to
 * the body and the neck, and the neck carries the head with its parts, so a movement of `whole`
 * takes the entire dragon along. A limb with `like` borrows the picture of the limb it names. The
 * light hangs on `root`, so it keeps its own size when `whole` shrinks. It and the breath start
 * with an alpha of 0 and show only when an animation raises it.
 */
import { picture } from '../../draw';
import { coins, sunburst } from '../../festive';
import type { Limb } from '../figure';
import { serpent } from '../serpent';
import { shower } from '../shower';
import { arm, body, sections, spike, spikeScale, step, tail } from './body';
import { antler, beard, breath, brow, ear, fangs, head, jaw, look, mane, throat, whisker } from './head';

/** The gold that falls out of the dragon when a hit pays. */
export const spoils = shower('coin', {
  things: coins,
  count: 16,
  from: [-20, -20],
  wide: 380,
  start: 0.1,
  end: 0.5,
  flight: 1,
  up: 190,
  aside: 280,
  down: 260,
  depth: 20,
  seed: 5,
});

/**
 * The last section carries the tail, so it gets no flame: 24 sections make `spike0` to `spike22`.
 * Only the first has a drawing, and the others refer to it by name. The depth falls by 0.01 for
 * each flame down to 2.78, which keeps a fixed order between neighbours and still stays above the
 * far arm at 2.
 */
const spikes = Object.fromEntries(
  Array.from({ length: sections - 1 }, (_, i): [string, Limb] => [
    `spike${i}`,
    { on: `body${i}`, at: -step / 2, scale: spikeScale(i), depth: 3 - i * 0.01, ...(i === 0 ? { drawing: spike } : { like: 'spike0' }) },
  ]),
);

/** The thunder dragon, coiled and raised up. It looks to the right. */
export const dragonParts: Record<string, Limb> = {
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, -60], scale: 0.85 },
  float: { on: 'whole', at: 0 },

  ...serpent('body', {
    drawing: body,
    sections,
    step,
    // `spikeScale` measures in the middle of a section and divides by 48. Taking off half a
    // section and multiplying by 48 undoes both, which leaves the half width at the section's
    // start: section 1 gives about 33.5 at x = -34.
    half: (section) => 48 * spikeScale(section - 0.5),
    along:
      '20,-110 -36,-130 -86,-106 -102,-50 -80,4 -32,50 14,98 34,154 10,204 -50,224 -120,212 -180,178 -226,124 -248,58 -240,-10 -200,-52',
    on: 'float',
    depth: 4,
  }),
  ...spikes,
  leg: { on: 'body15', at: -10, angle: -128, scale: 0.8, like: 'armFar', depth: 5 },
  tail: { on: `body${sections - 1}`, at: -step + 10, angle: -20, drawing: tail, depth: 3 },
  armFar: { on: 'body6', at: -10, angle: -140, drawing: arm, depth: 2 },
  arm: { on: 'body8', at: -8, angle: -176, like: 'armFar', depth: 6 },

  neck: { on: 'float', at: [10, -112], angle: -6, scale: 1.12 },
  head: { on: 'neck', at: 0, drawing: head, depth: 12 },
  mane: { on: 'head', at: [10, -16], drawing: mane, depth: 7 },
  antlerFar: { on: 'head', at: [52, -78], angle: 14, drawing: antler, depth: 8 },
  throat: { on: 'head', at: [70, 6], drawing: throat, depth: 9 },
  jaw: { on: 'head', at: [34, 24], drawing: jaw, depth: 10 },
  beard: { on: 'jaw', at: [90, 48], drawing: beard, depth: 9.5 },
  fangs: { on: 'head', at: [140, -12], drawing: fangs, depth: 11 },
  ear: { on: 'head', at: [10, -36], angle: 10, drawing: ear, depth: 13 },
  antler: { on: 'head', at: [34, -76], angle: -4, like: 'antlerFar', depth: 13 },
  eye: { on: 'head', at: look.joint, drawing: look.drawing, depth: 14 },
  brow: { on: 'head', at: [70, -70], drawing: brow, depth: 15 },
  whisker: { on: 'head', at: [190, -34], angle: 1, drawing: whisker, depth: 16 },
  whiskerFar: { on: 'head', at: [176, -30], angle: 46, like: 'whisker', depth: 6.5 },

  breath: { on: 'head', at: [130, 4], angle: 1, drawing: breath, depth: 10.5, alpha: 0 },
  light: { on: 'root', at: [0, -40], scale: 2, picture: picture(300, 300, sunburst(150, 12)), depth: 30, glow: true, alpha: 0 },
  ...spoils.limbs,
};
