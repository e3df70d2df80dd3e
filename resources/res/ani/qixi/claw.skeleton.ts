/*
 * Builds a claw machine in layers, from the inside and the dolls up to the pane and the cabinet,
 * and animates it waiting and catching. The trolley carries the hang bone, which carries cable and
 * claw, and the claw carries prongs and prize, so each movement adds to the one above it. Both
 * animations join the lamps and nodding dolls from fun with tracks of their own. The catch is a
 * chain of matching times: a change to one track usually needs the same change in the others.
 */
import { cabinet, hub, inside, lamp, lamps, pane, prong, sockets, trolley } from '#art/clawMachine';
import { crowd } from '#art/dolls';
import { ball, line, lines, oval, picture, place, shape } from '#art/draw';
import { flare } from '#art/effects/light';
import { seen } from '#art/effects/moves';
import { scatter } from '#art/effects/scatter';
import { confetti, spark } from '#art/festive';
import { glint, ink, star } from '#art/items';
import { figure, type Limb } from '#art/skeletons/figure';
import { both, ease, sharp, together, wave } from '#art/skeletons/motion';
import type { AnimationSource, Key, SkeletonSource } from '#engine/animation/SkeletonSource';

/**
 * Inside, pane and cabinet share this frame and its origin, 10 above the middle of the bottom
 * edge, so they lie exactly on each other at [0, 0].
 */
const machine = (drawing: string) => picture(350, 470, drawing, [175, 460]);

/** The prize is hidden in a ball until it has come out. */
const prize =
  oval(0, 0, 34, 34, ink) +
  oval(0, 0, 30, 30, ball('#ffffff', '#ffe45a 42%', '#f08a14')) +
  line('M-30 2Q0 14 30 2', ink, 5) +
  place(0, 0, shape(star(17), '#ffffff')) +
  glint(13, -15, 8);

/**
 * The last pieces start at 3.26 and fly for 0.4, so they are done at 3.66, just before the
 * animation ends at 3.67.
 */
const win = scatter('win', {
  things: [spark, ...confetti.slice(0, 3)] as string[],
  count: 18,
  start: 3.16,
  end: 3.26,
  flight: 0.4,
  reach: 130,
  within: [-90, 90],
  from: [-81, -44],
  depth: 8,
  seed: 3,
});

const cable = 46;
/**
 * Positions count from the figure's origin even for limbs on other limbs: the claw hangs at -344 +
 * 46 = -298. The prize inside the machine and the fallen one are two limbs. The first drops from
 * the claw at 2.68, while the trolley stands at -82, and has faded by 2.98. The second appears at
 * 3.06 near the same x, with a depth above the cabinet's, so it seems to have come out.
 */
const skeleton = figure({
  root: { at: [0, 0] },
  inside: { on: 'root', at: [0, 0], picture: machine(inside) },
  ...crowd,
  trolley: { on: 'root', at: [0, -352], picture: picture(64, 40, trolley), depth: 2 },
  hang: { on: 'trolley', at: [0, -344] },
  cable: {
    on: 'hang',
    at: [0, -344],
    picture: picture(20, cable + 4, lines(`M0 2L0 ${cable}`, [ink, 9], ['#c8d4f0', 3.6]), [10, 0]),
    depth: 1.5,
  },
  claw: { on: 'hang', at: [0, -344 + cable] },
  prize: { on: 'claw', at: [0, -344 + cable + 58], picture: picture(80, 80, prize), depth: 2, alpha: 0 },
  left: { on: 'claw', at: [-9, -344 + cable + 20], angle: 180, mirrored: true, picture: picture(60, 84, prong, [14, 14]), depth: 2 },
  right: { on: 'claw', at: [9, -344 + cable + 20], like: 'left', depth: 2 },
  hub: { on: 'claw', at: [0, -344 + cable], picture: picture(60, 44, hub, [30, 6]), depth: 2 },
  pane: { on: 'root', at: [0, 0], picture: machine(pane), depth: 4 },
  cabinet: { on: 'root', at: [0, 0], picture: machine(cabinet + sockets), depth: 5 },
  fallen: { on: 'root', at: [-81, -46], picture: picture(80, 80, prize), scale: 0.68, alpha: 0, depth: 6 },
  ...Object.fromEntries(
    lamps.map((at, i): [string, Limb] => [
      `lamp${i}`,
      { on: 'root', at, ...(i ? { like: 'lamp0' } : { picture: picture(24, 24, lamp) }), depth: 6 },
    ]),
  ),
  flash: { on: 'root', at: [-81, -44], picture: picture(240, 240, flare(118, '#ffd86a', 4, 11)), glow: true, alpha: 0, depth: 7 },
  ...win.limbs,
});

/** The lamps flash alternately, and the dolls nod. */
function fun(duration: number, blinks: number): AnimationSource {
  // Keys for one lamp, alternately 0 and 1 without a transition. With 3.2 seconds and 4 blinks
  // there is a key every 0.4 seconds. The number of intervals is even, so the last value equals
  // the first and the loop has no jump. A lag of 1 swaps the two values, which sets odd lamps
  // against even ones.
  const turns = (lag: number): Key[] =>
    Array.from({ length: blinks * 2 + 1 }, (_, i) => [Math.round((duration * i * 1000) / (blinks * 2)) / 1000, (i + lag) % 2, 'step']);
  // The beats are rounded to a whole number, 2 for both durations used here, so a nod is complete
  // when the animation ends. The lag of 0.37 per doll keeps neighbours out of step.
  return {
    duration,
    bones: Object.fromEntries(
      Object.keys(crowd).map((name, i) => [
        name,
        { angle: wave(duration, 2.4, { beats: Math.round(duration / 1.6), lag: (i * 0.37) % 1 }) },
      ]),
    ),
    slots: Object.fromEntries(lamps.map((_, i) => [`lamp${i}`, { alpha: turns(i % 2) }])),
  };
}

const idle = 3.2;
const grab = 3.67;
/** How far down the claw is. The numbers are alternately times and depths. The cable gets longer with it. */
const reach = (...steps: number[]) => {
  // One list of depths drives both tracks, so the cable's end stays at the claw. Tracks count y
  // upwards, hence the minus. At a depth of 112 the claw moves by -112 and the cable is scaled by
  // 1 + 112 / 46, about 3.43, which makes it 158 long: its own 46 and the 112.
  const depth = ease(...steps);
  return {
    claw: { y: depth.map(([time, down]): Key => [time, -down, 'smooth']) },
    cable: { scaleY: depth.map(([time, down]): Key => [time, 1 + down / cable, 'smooth']) },
  };
};
const open = -20;
/** The claw swings on its way to the opening and back. */
const swings = ease(2, 0, 2.2, -13, 2.5, 12, 2.7, -5, 2.85, 0, 3.1, 0, 3.35, 10, grab, 0);
/**
 * Angles for one prong; the side mirrors them, so -20 opens the left one by -20 and the right one
 * by 20. The prongs close by 1.42, just as the prize becomes visible, twitch at 1.95 when it slips
 * by 7, and open again from 2.66, right before it falls.
 */
const grip = (side: 1 | -1) =>
  ease(0.8, 0, 0.96, open, 1.24, open, 1.42, -4, 1.9, -4, 1.95, 5, 2.02, -4, 2.66, -4, 2.76, open, 3.1, open, 3.3, 0).map(
    ([time, angle]): Key => [time, side * angle, 'smooth'],
  );

/** A claw machine: "01" waits, and "02" catches something. The game shows the doll that it was beside the machine. */
export default {
  ...skeleton,
  animations: {
    '01': together(fun(idle, 4), {
      bones: {
        hang: { angle: wave(idle, 3, { beats: 2 }) },
        left: { angle: wave(idle, 3, { beats: 2 }) },
        right: { angle: wave(idle, -3, { beats: 2 }) },
      },
    }),
    /** The claw moves to and fro, goes down to the dolls, comes up with a prize that almost slips, moves to the opening and drops it. */
    '02': together(fun(grab, 10), {
      bones: {
        trolley: { x: ease(0, 0, 0.34, 74, 0.42, 74, 0.78, 22, 1.98, 22, 2.5, -82, 3.1, -82, grab, 0) },
        hang: { angle: [...ease(0, 0, 0.2, 12, 0.4, -11, 0.6, 9, 0.8, -6, 0.95, 3, 1.05, 0), ...swings] },
        ...reach(0, 0, 0.86, 0, 1.24, 112, 1.44, 112, 1.52, 118, 1.9, 14, 1.96, 22, 2.04, 0, grab, 0),
        left: { angle: grip(1) },
        right: { angle: grip(-1) },
        prize: { y: ease(0, 0, 1.9, 0, 1.96, -7, 2.04, 0, 2.68, 0, 2.98, -190), angle: ease(2.68, 0, 2.98, 90) },
        fallen: { x: ease(3.06, -26, 3.2, 4, 3.3, 0), angle: ease(3.06, 120, 3.3, 0), ...both(ease(3.06, 0.8, 3.2, 1.12, 3.3, 1)) },
        flash: { ...both(sharp(3.12, 0.3, 3.2, 0.9, 3.56, 0.7)), angle: sharp(3.12, 0, 3.56, 20) },
        ...Object.fromEntries(
          [1, 2, 3, 7, 8].map((i) => [
            `doll${i}`,
            {
              y: ease(1.16, 0, 1.26, -6, 1.4, 3, 1.5, 0, 1.6, 8, 1.75, 0),
              angle: ease(1.16, 0, 1.26, i % 2 ? 9 : -9, 1.5, i % 2 ? -6 : 6, 1.8, 0),
            },
          ]),
        ),
        ...win.bones,
      },
      slots: {
        prize: { alpha: sharp(0, 0, 1.38, 0, 1.42, 1, 2.9, 1, 2.98, 0) },
        fallen: seen(3.06, grab, { soft: 0.1 }),
        flash: seen(3.12, 3.6, { soft: 0.36 }),
        ...win.slots,
      },
    }),
  },
} satisfies SkeletonSource;
