/*
 * Lets light, a beam, motes and eight arrows rise from the ground, then ends with a ring and a
 * flash. The loop below fills three records with the arrows' limbs, bone tracks and slot tracks,
 * and the export spreads them into the matching parts. Around 2.4 seconds the ground and the beam
 * fade, the ring has closed in, and the flash bursts.
 */
import { down, glow, line, lines, oval, type Point, picture, polygon } from '#art/draw';
import { column } from '#art/effects/beam';
import { circle } from '#art/effects/emblems/things';
import { flare, halo, orb } from '#art/effects/light';
import { scatter } from '#art/effects/scatter';
import { spark } from '#art/festive';
import { figure, type Limb } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import type { BoneTracks, SkeletonSource, SlotTracks } from '#engine/animation/SkeletonSource';

const duration = 2.8;
const [gold, green] = ['#ffd23e', '#8af05a'];
/**
 * Ground, beam and motes all start from this point, so they stay together when it moves.
 */
const feet: Point = [0, 112];

/**
 * Drawn as a full circle. The bone `flat` presses it to 0.34 of its height, so the ground can turn
 * beneath it and still look like a disc lying on the floor.
 */
const ground =
  oval(0, 0, 146, 146, glow(`${gold}00 30%`, `${gold}80 74%`, `${green}a0 92%`, `${green}00`)) +
  [132, 104].map((r) => line(polygon(circle(28, r)), '#fff6c0', 5)).join('') +
  circle(14, 118)
    .map(([x, y]) => oval(x, y, 5, 5, '#ffffff'))
    .join('');

const up = 'M-34 16L0 -16L34 16';
/**
 * The same path is stroked twice, 24 wide and then 14 wide, which leaves a dark rim of 5 on each
 * side.
 */
const arrow = lines(up, ['#5a3a04', 24], [down('#ffffff', '#ffe45a 40%', '#6fd83a'), 14]) + line('M-30 10L0 -18', '#ffffffb0', 4);
const arrows: Record<string, Limb> = {};
const bones: Record<string, BoneTracks> = {};
const slots: Record<string, SlotTracks> = {};
[0, -84, 82, -42, 44, 0, -78, 76].forEach((x, i) => {
  // The last arrow, i 7, starts at 0.34 + 1.19 = 1.53 and is gone at 2.39, just as the flash
  // begins. More arrows or a longer step would run into it.
  const [name, start] = [`arrow${i}`, 0.34 + i * 0.17];
  // Only `arrow0` has a picture of its own and the others refer to it, so that name must stay. The
  // two arrows with x 0 keep their full size.
  arrows[name] = {
    on: 'root',
    at: [x, 96],
    ...(i ? { like: 'arrow0' } : { picture: picture(110, 80, arrow) }),
    alpha: 0,
    depth: 3,
    scale: x ? 0.72 : 1,
  };
  bones[name] = { y: ease(start, 0, start + 0.86, 236), ...both(ease(start, 0.4, start + 0.16, 1.14, start + 0.3, 1, start + 0.86, 0.8)) };
  // The key at 0 keeps the arrow hidden until its start. It has faded out at start + 0.86, when
  // its movement ends too.
  slots[name] = { alpha: sharp(0, 0, start, 0, start + 0.1, 1, start + 0.55, 1, start + 0.86, 0) };
});

/**
 * End plus flight is 2.7, just below the duration.
 */
const motes = scatter('mote', {
  things: [picture(36, 36, orb(17, gold)), spark],
  count: 26,
  start: 0.2,
  end: 1.8,
  flight: 0.9,
  reach: 250,
  within: [-30, 30],
  from: feet,
  size: 0.9,
  glow: true,
  depth: 2,
  seed: 6,
});

/** Strength flows into a beast from the ground. At the end it shines once more. */
export default {
  ...figure({
    root: { at: [0, 0] },
    flat: { on: 'root', at: feet },
    ground: { on: 'flat', at: feet, picture: picture(300, 300, ground), glow: true, alpha: 0 },
    beam: { on: 'root', at: feet, picture: column(300, 136, gold, '#fff2b0'), glow: true, alpha: 0, depth: 1 },
    ...arrows,
    ...motes.limbs,
    ring: { on: 'root', at: [0, 0], scale: 1.7, picture: picture(190, 190, halo(92, gold, 0.2)), glow: true, alpha: 0, depth: 4 },
    flash: { on: 'root', at: [0, 0], scale: 1.5, picture: picture(240, 240, flare(118, gold, 3, 12)), glow: true, alpha: 0, depth: 4 },
  }),
  animations: {
    animation: {
      duration,
      bones: {
        flat: { scaleY: sharp(0, 0.34) },
        ground: { ...both(ease(0, 0.2, 0.22, 1.1, 0.36, 1, 2.1, 1, 2.4, 0.3)), angle: sharp(0, 0, duration, 150) },
        beam: { scaleX: ease(0.1, 0.1, 0.4, 1.08, 0.6, 0.94, 2, 1, 2.4, 0.1) },
        ring: both(ease(2.1, 1.7, 2.4, 0.3, 2.42, 0.3, 2.75, 1.5)),
        flash: { ...both(sharp(2.34, 0.3, 2.44, 1.2, 2.75, 0.8)), angle: sharp(2.34, 0, 2.75, 14) },
        ...bones,
        ...motes.bones,
      },
      slots: {
        ground: { alpha: sharp(0, 0, 0.12, 1, 2.1, 1, 2.4, 0) },
        beam: { alpha: sharp(0, 0, 0.14, 0, 0.36, 0.9, 2.1, 0.8, 2.4, 0) },
        ring: { alpha: sharp(0, 0, 2.08, 0, 2.2, 0.8, 2.42, 1, 2.75, 0) },
        flash: { alpha: sharp(0, 0, 2.34, 0, 2.4, 1, 2.75, 0) },
        ...slots,
        ...motes.slots,
      },
    },
  },
} satisfies SkeletonSource;
