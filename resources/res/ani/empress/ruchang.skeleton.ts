/*
 * Plays the opening of a palace gate as one animation of 3.4 s. Two gate halves slide together,
 * the knockers strike twice, a pearl lights up, and the doors swing away from a hall while the
 * view moves in. The moments `shut`, `knocks`, `lit` and `opens` drive nearly all the keys, so the
 * parts stay in step when one of them is moved. `half` builds both sides from one description, and
 * the key helpers below it take a side of 1 or -1 to mirror the movement.
 */
import { glow, oval, picture, place, shape } from '#art/draw';
import { flare, halo, orb } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { bubble } from '#art/effects/smoke';
import { sunburst } from '#art/festive';
import { cut } from '#art/skeletons/cut';
import { detailed } from '#art/skeletons/detailed';
import { figure, type Limb } from '#art/skeletons/figure';
import { both, ease, sharp, wave } from '#art/skeletons/motion';
import * as gate from '#art/skeletons/palace/gate';
import { hall } from '#art/skeletons/palace/hall';
import { pearl, smallShell } from '#art/skeletons/palace/magic';
import { shake } from '#art/skeletons/strikes';
import type { SkeletonSource } from '#engine/animation/SkeletonSource';

// The picture is 1136 × 640. The room stretches it over the whole screen.

const duration = 3.4;
/**
 * When the gate closes, when its rings knock twice, when the pearl shines, and when the doors open, in seconds. The sound has the same
 * times.
 */
const [shut, knocks, lit, opens] = [0.3, [0.72, 0.98], 1.32, 1.5] as const;
/**
 * Distance of the door hinges from the middle. Wing and knocker bones both stand here, so one
 * scaleX track narrows them towards the same edge.
 */
const hinge = 500;

/**
 * Starts at 1.65 s, once the doors have begun to move. The last gift leaves at 2.4 s and flies for
 * 1 s, which ends exactly at the duration of 3.4 s.
 */
const welcome = scatter('gift', {
  things: [pearl, smallShell, bubble, pearl],
  count: 34,
  start: opens + 0.15,
  end: 2.4,
  flight: 1,
  reach: 760,
  size: 1.5,
  depth: 8,
  seed: 6,
});
/**
 * Bursts out when the halves meet. The name `foam` keeps its limbs apart from those of `gift`, as
 * both sets are spread into the same figure.
 */
const foam = scatter('foam', {
  things: [bubble],
  count: 26,
  start: shut,
  flight: 0.9,
  reach: 420,
  sink: -120,
  size: 1.3,
  depth: 8,
  seed: 3,
});

/**
 * Describes one side of the gate, 1 for right and -1 for left. The knocker has a bone of its own
 * at the hinge instead of hanging on the wing, because the left wing is turned and mirrored and
 * would turn the knocker with it. Both bones must therefore get the same swing.
 */
const half = (side: 1 | -1): Record<string, Limb> => {
  const name = side > 0 ? 'Right' : 'Left';
  // The right side brings the picture and the left side refers to it by name, so `part` has to
  // match the start of the limb's name: `wing` leads to `wingRight`.
  const look = (part: string, drawn: string): Partial<Limb> => (side > 0 ? { picture: drawn } : { like: `${part}Right` });
  // A half turn together with mirroring flips the left wing sideways and keeps it upright.
  const turned = side > 0 ? {} : { angle: 180, mirrored: true };
  return {
    [`side${name}`]: { on: 'whole', at: [0, 0] },
    [`wing${name}`]: {
      on: `side${name}`,
      at: [side * hinge, 0],
      ...turned,
      ...look('wing', picture(512, 660, place(-hinge, 0, gate.wing), [506, 330])),
      depth: 2,
    },
    [`knocker${name}`]: { on: `side${name}`, at: [side * hinge, 0] },
    [`head${name}`]: { on: `knocker${name}`, at: [side * 308, -8], ...look('head', picture(180, 180, gate.knocker)), depth: 3 },
    [`pull${name}`]: { on: `head${name}`, at: [side * 308, 34], ...look('pull', cut(gate.pull)), depth: 3.1 },
    // A door that turns away gets darker.
    [`shade${name}`]: {
      on: `wing${name}`,
      at: [side * 250, 0],
      scale: 10,
      ...look('shade', picture(50, 66, shape('M-25 -33H25V33H-25Z', '#1a0420'))),
      alpha: 0,
      depth: 3.2,
    },
    [`pillar${name}`]: { on: `side${name}`, at: [side * 534, 0], ...look('pillar', picture(130, 690, gate.pillar)), depth: 4 },
    [`lantern${name}`]: { on: 'eaves', at: [side * 420, -230], ...look('lantern', picture(120, 170, gate.lantern, [60, 64])), depth: 6 },
  };
};
/**
 * A glowing limb in the middle of the scene, hidden until an animation raises its alpha. The scale
 * lets a small picture serve a large area: 200 wide at 7 gives 1400.
 */
const light = (size: number, drawing: string, depth: number): Limb => ({
  on: 'whole',
  at: [0, 0],
  scale: size,
  picture: drawing,
  glow: true,
  alpha: 0,
  depth,
});

/**
 * The depths stack the scene from back to front: rays, wings, knockers, door shade, seam, pearl,
 * pillars, eaves, lanterns, flashes, flying things. The shade at 3.2 thus darkens the knockers
 * along with the doors. The hall is 580 × 332 at scale 2, so 1160 × 664 just covers the picture,
 * and it stays invisible until the gate has closed in front of it.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  whole: { on: 'root', at: [0, 0] },
  hall: { on: 'whole', at: [0, 0], picture: picture(580, 332, hall), scale: 2, alpha: 0 },
  rays: light(7, picture(200, 200, sunburst(98, 16)), 1),
  eaves: { on: 'whole', at: [0, 0], picture: picture(1200, 700, gate.eaves), depth: 5 },
  ...half(1),
  ...half(-1),
  seam: light(1, picture(120, 640, oval(0, 0, 58, 318, glow('#ffffff', '#ffe0b0a0 40%', '#ffb07a00'))), 3.5),
  pearl: { on: 'whole', at: [0, 0], picture: picture(90, 90, gate.pearl), depth: 3.6 },
  shine: light(2.4, picture(200, 200, orb(98, '#ffc0e8')), 7),
  ring: light(2.4, picture(240, 240, halo(118, '#ffd0e8', 0.2)), 7),
  flash: light(4, picture(240, 240, flare(118, '#ffe0c0', 5, 13)), 7),
  ...welcome.limbs,
  ...foam.limbs,
});

/**
 * Slides one half in from 660 outside, lets it overshoot the middle by 6 at 0.26 s, spring back by
 * 8 at 0.36 s and rest at 0.46 s. The sign of `side` mirrors this for the left half.
 */
const comes = (side: number) => ({ x: ease(0, side * 660, shut - 0.04, side * -6, shut + 0.06, side * 8, shut + 0.16, 0) });
/**
 * One track for wings and knockers. It stops at 0.06 instead of 0, so a narrow edge of the open
 * door remains at the hinge.
 */
const swings = ease(0, 1, opens, 1, opens + 0.16, 0.95, 2.45, 0.06);
const knocking = (side: number) => {
  // Time and value alternate in this flat list. The knock at 0.72 gives 0.56, 0, 0.66, 1, 0.72, 0:
  // the ring lifts and is back exactly on the knock. Knocks have to be more than 0.16 s apart, or
  // the times would no longer rise.
  const lift = knocks.flatMap((at) => [at - 0.16, 0, at - 0.06, 1, at, 0]);
  // Even places are times and pass unchanged; odd places are lifts, scaled and added to the
  // resting value. With size -0.5 and rest 1, a lift of 1 becomes 0.5 and a lift of 0 stays 1.
  const keys = (size: number, rest = 0) => ease(0, rest, ...lift.map((value, i) => (i % 2 ? rest + size * value : value)));
  return { scaleY: keys(-0.5, 1), angle: keys(side * 10) };
};

/** The empress comes: the gate of the dragon palace closes in front of the sea, somebody knocks, and it opens. */
export default {
  ...skeleton,
  pictures: detailed(skeleton.pictures, 1.1),
  animations: {
    animation: {
      duration,
      bones: {
        whole: { y: shake(shut, shut + 0.4, 12), ...both(ease(0, 1, 2.2, 1, duration, 2)) },
        eaves: { y: ease(0, 170, shut - 0.04, -6, shut + 0.1, 4, shut + 0.2, 0) },
        sideRight: comes(1),
        sideLeft: comes(-1),
        wingRight: { scaleX: swings },
        wingLeft: { scaleX: swings },
        knockerRight: { scaleX: swings },
        knockerLeft: { scaleX: swings },
        pullRight: knocking(1),
        pullLeft: knocking(-1),
        lanternRight: { angle: wave(duration, 7, { beats: 3 }) },
        lanternLeft: { angle: wave(duration, -7, { beats: 3 }) },
        pearl: { ...both(ease(0, 1, lit - 0.25, 1, lit, 1.5, opens, 1.3, opens + 0.16, 0)), y: ease(lit - 0.25, 0, lit, 16, opens, 10) },
        shine: both(ease(lit - 0.3, 0.2, lit, 1, opens + 0.2, 1.7)),
        ring: both(ease(lit, 0.2, lit + 0.6, 2.4)),
        flash: both(sharp(lit - 0.02, 0.2, lit + 0.06, 1, lit + 0.5, 0.7)),
        seam: { scaleX: ease(lit, 0.2, opens, 1, 2.2, 5) },
        rays: { ...both(ease(opens, 0.5, 2.4, 1)), angle: sharp(0, 0, duration, 60) },
        hall: both(ease(opens, 0.94, 2.4, 1, duration, 1.1)),
        ...welcome.bones,
        ...foam.bones,
      },
      slots: {
        hall: { alpha: sharp(0, 0, shut + 0.1, 0, shut + 0.11, 1, 2.6, 1, duration, 0) },
        rays: { alpha: sharp(0, 0, opens, 0, 2, 0.7, 2.7, 0.7, 3.3, 0) },
        pearl: { alpha: sharp(0, 0, shut - 0.03, 0, shut - 0.02, 1) },
        shadeRight: { alpha: ease(opens, 0, 2.3, 0.62) },
        shadeLeft: { alpha: ease(opens, 0, 2.3, 0.62) },
        shine: { alpha: sharp(0, 0, lit - 0.3, 0, lit, 0.8, opens, 0.6, 2, 0) },
        ring: seen(lit, lit + 0.6, { soft: 0.4 }),
        flash: seen(lit - 0.02, lit + 0.5, { soft: 0.36 }),
        seam: { alpha: sharp(0, 0, lit, 0, opens, 1, 1.9, 0.8, 2.3, 0) },
        ...welcome.slots,
        ...foam.slots,
      },
    },
  },
} satisfies SkeletonSource;
