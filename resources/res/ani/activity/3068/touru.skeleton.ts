/*
 * Animates a wishing well in one run of 3.3. On loading, the loop over `stakes` fills the records
 * `limbs`, `bones` and `slots`, which the export then spreads into the figure and its animation,
 * so it has to run first. The landing times come from the same constants as the flights and drive
 * both the splashes and the gulps of the well. From `bright` on, the beam, the flash, the
 * scattered wishes and the heart take over, and from `leave` on the well and the heart go away.
 */
import { type Point, picture, place } from '#art/draw';
import { column } from '#art/effects/beam';
import { hearts } from '#art/effects/emblems/things';
import { flare, halo } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { coins, spark } from '#art/festive';
import { thousandth } from '#art/rounding';
import { figure, type Limb } from '#art/skeletons/figure';
import { both, ease, sharp } from '#art/skeletons/motion';
import { diamond } from '#art/treasure';
import { front, mouth, shelter, threadHeart } from '#art/wishingWell';
import type { BoneTracks, Key, SkeletonSource, SlotTracks } from '#engine/animation/SkeletonSource';
import calls from '../../../img/item/skills.art';

const duration = 3.3;
const leave = duration - 0.28;
/**
 * Stake i starts at 0.34 + 0.13 * i and lands 0.52 later, so the last of the eight starts at 1.25
 * and lands at 1.77. Its gulp ends at 1.82, just before the well holds its breath at 1.86. One
 * more stake would land at 1.90 and put the keys in `gulps` out of order. `apart` must also stay
 * above 0.12, the length of a splash.
 */
const [first, apart, flight, bright] = [0.34, 0.13, 0.52, 1.96];
/**
 * The parts of the well share one canvas and one origin, so they fit together although they are
 * separate pictures. This lets the coins pass between the mouth and the front.
 */
const well = (drawing: string) => picture(360, 400, drawing, [180, 240]);

const gem = picture(96, 96, diamond);
/**
 * The position in this list decides the time, the side and the path of a stake: even ones come
 * from the left, odd ones from the right. Repeated drawings are fine, since the bones are named by
 * index.
 */
const stakes = [coins[0], gem, coins[1], calls.item_10000, coins[0], gem, calls.item_10006, coins[1]] as string[];
const limbs: Record<string, Limb> = {};
const bones: Record<string, BoneTracks> = {};
const slots: Record<string, SlotTracks> = {};
/** The coins fly in from both sides alternately, over the rim and down behind its front. */
stakes.forEach((stake, i) => {
  const [name, side, start] = [`stake${i}`, i % 2 ? 1 : -1, first + i * apart];
  // The remainders by 3 and 4 vary the starting points without chance. Stake 5 comes from the
  // right at (222, -16) and is bound for x = 62.
  const from: Point = [side * (270 - (i % 3) * 24), 10 - (i % 4) * 26];
  const to = side * (18 + (i % 3) * 22);
  // Samples a path at nine evenly spaced times, 0.065 apart, because the arc is a formula and the
  // track needs keys.
  const keys = (value: (part: number) => number) =>
    Array.from({ length: 9 }, (_, k): Key => [thousandth(start + (flight * k) / 8), Math.round(value(k / 8))]);
  // The drawings come in different sizes, so the scale is chosen by the drawing: the gem, pictures
  // with a width of 50, and the rest. Depth 2 lies between the beam at 1 and the front of the well
  // at 3, which is what makes a coin vanish behind the rim.
  limbs[name] = {
    on: 'root',
    at: from,
    picture: stake,
    depth: 2,
    scale: stake === gem ? 0.62 : stake.includes('width="50"') ? 1.3 : 0.72,
    alpha: 0,
  };
  // The keys are offsets from `from`, and here y counts upwards. The arc term is 140 at half way
  // and 0 at the end, so what remains is the drop to a height of 78, whatever the start. Stake 5
  // is 93 above its start at half way and ends 94 below it.
  bones[name] = {
    x: keys((part) => (to - from[0]) * part),
    y: keys((part) => 560 * part * (1 - part) - (78 - from[1]) * part),
    angle: sharp(start, 0, start + flight, -side * 220),
  };
  // Hidden until its start, and gone 0.03 after landing, so that no coin stays lying behind the
  // front.
  slots[name] = { alpha: sharp(0, 0, start, 0, start + 0.05, 1, start + flight, 1, start + flight + 0.03, 0) };
});
const landings = stakes.map((_, i) => first + i * apart + flight);

const wishes = scatter('wish', {
  things: [picture(100, 90, place(0, 0, hearts)), spark],
  count: 16,
  start: bright,
  end: bright + 0.4,
  flight: 0.95,
  reach: 300,
  within: [-52, 52],
  from: [0, 20],
  size: 0.72,
  depth: 1.5,
  seed: 4,
});

/** How much wider and lower the well gets at each time: it appears, swallows each coin, holds its breath and bursts with light. */
const gulps = [
  ...ease(0.14, -0.08, 0.24, 0.05, 0.32, 0),
  ...landings.flatMap((time) => ease(time, 0, time + 0.05, 0.03)),
  ...ease(bright - 0.1, 0.1, bright + 0.04, -0.08, bright + 0.2, 0),
];
/**
 * Side 1 gives the track for the width and -1 the one for the height, so a gulp of 0.05 makes the
 * well 1.05 wide and 0.95 high. The well grows from 0.2 at the beginning and collapses to 0 at the
 * end.
 */
const swollen = (side: 1 | -1): Key[] => [
  [0, 0.2, 'smooth'],
  ...gulps.map(([time, wider]): Key => [time, 1 + side * wider, 'smooth']),
  ...ease(leave, 1, leave + 0.08, 1.06, duration, 0),
];

/** A wishing well that swallows the coins thrown into it. Then a red thread rises from it and forms a heart. */
export default {
  ...figure({
    root: { at: [0, 0] },
    well: { on: 'root', at: [0, 140] },
    mouth: { on: 'well', at: [0, 0], picture: well(mouth) },
    shelter: { on: 'well', at: [0, 0], picture: well(shelter) },
    splash: { on: 'root', at: [0, 34], picture: picture(190, 190, halo(92, '#ffa8e8', 0.3)), glow: true, alpha: 0, depth: 1 },
    beam: { on: 'root', at: [0, 44], picture: column(330, 104, '#ff6ac0', '#ffd8f0'), glow: true, alpha: 0, depth: 1 },
    ...limbs,
    ...wishes.limbs,
    front: { on: 'well', at: [0, 0], picture: well(front), depth: 3 },
    flash: {
      on: 'root',
      at: [0, -40],
      scale: 1.6,
      picture: picture(240, 240, flare(118, '#ffa8d8', 5, 11)),
      glow: true,
      alpha: 0,
      depth: 4,
    },
    heart: { on: 'root', at: [0, -60], picture: picture(220, 200, threadHeart), alpha: 0, depth: 5 },
  }),
  animations: {
    1: {
      duration,
      bones: {
        well: { scaleX: swollen(1), scaleY: swollen(-1) },
        splash: {
          scaleX: sharp(...landings.flatMap((time) => [time, 0.3, time + 0.12, 1])),
          scaleY: sharp(...landings.flatMap((time) => [time, 0.1, time + 0.12, 0.3])),
        },
        beam: {
          scaleX: ease(bright, 0.2, bright + 0.16, 1.15, bright + 0.4, 0.95, leave, 0.3),
          scaleY: ease(bright, 0.1, bright + 0.16, 1.1, bright + 0.4, 1),
        },
        flash: both(sharp(bright - 0.02, 0.3, bright + 0.06, 1.2, bright + 0.5, 0.7)),
        heart: {
          y: ease(bright, -110, bright + 0.3, 18, bright + 0.46, 0, leave, 6, duration, 120),
          ...both(ease(bright, 0.1, bright + 0.3, 1.22, bright + 0.44, 0.94, bright + 0.56, 1, leave, 1, duration, 0.3)),
          angle: ease(bright, -20, bright + 0.3, 7, bright + 0.5, 0),
        },
        ...bones,
        ...wishes.bones,
      },
      slots: {
        splash: { alpha: sharp(0, 0, ...landings.flatMap((time) => [time, 0.9, time + 0.12, 0])) },
        beam: { alpha: sharp(0, 0, bright, 0, bright + 0.08, 1, leave - 0.3, 0.8, leave, 0) },
        flash: seen(bright - 0.02, bright + 0.5, { soft: 0.34 }),
        heart: seen(bright, duration, { soft: 0.16 }),
        ...slots,
        ...wishes.slots,
      },
    },
  },
} satisfies SkeletonSource;
