/*
 * Draws sea animals and parts of them as markup strings, with the main colour passed in, so one
 * drawing serves for both the raw and the cooked state. Other shades are mostly mixed from that
 * colour and change with it. Limbs, tails and fins come first in each sum, and the body is painted
 * over the ends where they join. Paired parts are drawn for the right side and mirrored.
 */
import { deep } from '../cannons/parts';
import { blend, clipped, dots, eachSide, line, lines, onBothSides, oval, type Points, place, shape, smooth, tube } from '../draw';
import { ink, thing } from '../items';

// Seafood to be cooked, about 100 wide, centred on (0,0). It has its own colours when it is raw, and turns red in the pan.

export const raw = { shrimp: '#9fb4c8', crab: '#7a6ad8', lobster: '#3a6ac8' } as const;
export const cooked = '#ff5a2e';

/** Eyes on stalks. */
const stalks = (x: number, y: number, r: number) =>
  onBothSides(
    oval(x, y, r + 2.4, r + 2.6, ink) + oval(x, y, r, r + 0.4, '#ffffff') + oval(x - r * 0.16, y + r * 0.1, r * 0.56, r * 0.64, ink),
  );

/**
 * Seven groups of x, y and thickness, from the head to the tail. The thickness falls from 15 at
 * the second group to 4.6 at the last.
 */
const curl = '-20,-18,13 2,-27,15 22,-17,14.5 29,4,12.5 20,23,10 3,30,7 -11,26,4.6';
/** A curled shrimp. */
export const shrimp = (colour: string) => {
  // The same outline as the body that is filled below, so the pale belts end exactly at its edge.
  // A change to `curl` moves both.
  const back = smooth(tube(curl));
  const belt = (d: string) => line(d, blend(colour, '#ffffff', 0.72), 4.6);
  // The head comes after the belts and covers the front of the body as well as the roots of the
  // feelers.
  return (
    lines('M-32 -22Q-48 -34 -46 -46M-30 -26Q-38 -44 -28 -50', [ink, 5], [colour, 2]) +
    thing('-11,28 -24,16 -33,22 -33,22 -26,29 -36,36 -36,36 -20,38', blend(colour, '#c81e1e', 0.4), 3) +
    lines('M-2 -12L-8 -4M7 -10L5 -1M14 -4L9 4M15 6L8 11', [ink, 6], [colour, 2.6]) +
    thing(tube(curl), colour, 3.4) +
    clipped(back, belt('M0 -44Q4 -26 -1 -8M16 -42Q16 -22 9 -6M36 -26Q24 -12 14 -3M46 -2Q30 2 15 2M42 22Q26 18 14 9M24 42Q16 28 10 19')) +
    thing('-20,-31 -6,-30 -4,-18 -8,-6 -22,-7 -36,-13 -48,-22 -48,-22 -34,-25', colour, 3.2) +
    oval(-22, -20, 4.4, 4.8, ink) +
    oval(-23.4, -21.6, 1.5, 1.7, '#ffffff') +
    line('M4 -37Q18 -36 27 -25', '#ffffffc0', 3.2)
  );
};

/**
 * One path may hold several legs. The ink is 5 wider than the colour, which leaves an edge of 2.5
 * on each side.
 */
const leg = (d: string, colour: string) => lines(d, [ink, 10], [colour, 5]);
/**
 * The joint is near (0,0), so `crab` can place the claw at (47,-24), by the end of its arm at
 * (48,-24), and turn it there.
 */
export const claw = (colour: string) =>
  thing('0,6 -9,-2 -13,-17 -8,-32 2,-40 2,-40 2,-24 5,-20 13,-35 13,-35 18,-20 14,-4', colour, 3.4) +
  line('M-8 -12Q-8 -24 -3 -30', '#ffffffb0', 2.8);

/** A crab from above, with its claws up. */
export const crab = (colour: string) =>
  onBothSides(
    leg('M26 8L50 4L58 18M28 15L50 18L54 32M24 22L42 31L42 42', deep(colour)) +
      leg('M28 -4L46 -14L48 -24', colour) +
      place(47, -24, claw(colour), { angle: 12, scale: 1.06 }),
  ) +
  thing('0,-22 22,-19 38,-6 36,10 20,26 0,30 -20,26 -36,10 -38,-6 -22,-19', colour) +
  line('M-18 20Q0 27 18 20M-20 -2Q-12 4 -12 12M20 -2Q12 4 12 12', `${deep(colour)}b0`, 3) +
  stalks(9, -23, 5.4) +
  line('M-26 -6Q-18 -14 -4 -15', '#ffffffc0', 4);

/**
 * `half` is half the width at the upper edge; the lower edge flares by 3 more on each side.
 * `lobsterTail` draws these from the back end forwards, so each plate overlaps the one behind it:
 * the plate at 48 begins at 39, while the one at 37 reaches down to 46. Their halves grow from 12
 * to 20 towards the body.
 */
const segment = (y: number, half: number, colour: string) =>
  thing(
    [
      [-half, y - 6],
      [0, y - 9],
      [half, y - 6],
      [half + 3, y + 5],
      [half - 3, y + 8],
      [0, y + 9],
      [3 - half, y + 8],
      [-half - 3, y + 5],
    ],
    colour,
    3.2,
  );
/** The armoured tail of a lobster, from its front end downwards. */
export const lobsterTail = (colour: string) =>
  place(
    0,
    56,
    [-52, 52, -26, 26, 0]
      .map((angle) => place(0, 0, thing('-5,-2 5,-2 9,16 0,23 -9,16', blend(colour, '#b8141e', 0.35), 3), { angle: -angle }))
      .join(''),
  ) +
  [48, 37, 26, 14, 2].map((y, i) => segment(y, 12 + i * 2, colour)).join('') +
  line('M-9 4L-8 14M-8 18L-7 27M-7 31L-6 40', '#ffffffa0', 3);

const pincer = '0,10 -12,2 -19,-14 -17,-34 -4,-50 -4,-50 -1,-30 3,-25 12,-44 12,-44 20,-28 17,-8 9,6';
/** A lobster from above, about 150 long, with its head at the top. */
export const lobster = (colour: string) =>
  lines('M-7 -30Q-26 -66 -60 -70M7 -30Q26 -66 60 -70', [ink, 5.4], [colour, 2.2]) +
  onBothSides(
    leg('M15 -12L34 -8L40 4M15 -4L32 4L35 16M13 3L27 14L28 24', deep(colour)) +
      leg('M13 -24L33 -30L38 -42', colour) +
      place(39, -46, thing(pincer, colour, 3.4) + line('M-11 -10Q-13 -24 -7 -36', '#ffffffb0', 3), { angle: 14, scale: 0.9 }),
  ) +
  lobsterTail(colour) +
  thing('0,-44 0,-44 9,-34 17,-18 17,0 10,10 0,12 -10,10 -17,0 -17,-18 -9,-34', colour) +
  line('M0 -20L0 8M-12 -2Q0 4 12 -2', `${deep(colour)}b0`, 2.8) +
  stalks(9.4, -29, 4) +
  line('M-10 -16Q-9 -28 -4 -34', '#ffffffc0', 3.2);

/** A fish from the side, with its head on the left. */
export const fish = (colour: string, marks = '') => {
  const body: Points = '-56,2 -48,-12 -26,-23 4,-23 30,-12 46,-2 46,6 30,16 4,25 -26,23 -48,14';
  // The marks are clipped to the body and painted before the gill, the side fin and the eye, so
  // they can't hide those.
  return (
    thing('42,2 60,-18 68,-18 62,2 68,24 60,24', blend(colour, '#8a3a14', 0.25), 3.4) +
    thing('-18,-20 -4,-35 14,-33 22,-16', blend(colour, '#8a3a14', 0.25), 3.2) +
    thing(body, colour) +
    clipped(smooth(body), marks) +
    line('M-30 -18Q-22 2 -30 20', ink, 3) +
    thing('-18,6 -2,4 4,12 -8,18', blend(colour, '#ffffff', 0.3), 2.8) +
    oval(-41, -4, 5.6, 5.8, ink) +
    oval(-41, -4, 3.8, 4, '#ffffff') +
    oval(-41.4, -3.6, 2.2, 2.4, ink) +
    line('M-22 -16Q-4 -21 14 -16', '#ffffffb0', 3.4)
  );
};

/** A squid with its body above and its arms below. */
export const squid = (colour: string) => {
  // Four arms in mirrored pairs, so a change to one needs the same change with the opposite x in
  // its partner. They start at 20 to 22, under the body, which reaches down to 26.
  const arms =
    'M-10 20Q-24 32 -20 46Q-18 52 -26 52M-4 22Q-10 38 -6 50Q-4 56 -10 58M4 22Q10 38 6 50Q4 56 10 58M10 20Q24 32 20 46Q18 52 26 52';
  // The eyes are placed by side and not mirrored, which keeps the highlight 1.2 to the left of the
  // middle in both.
  return (
    lines(arms, [ink, 12], [blend(colour, '#d8407a', 0.2), 6]) +
    thing('0,-52 26,-34 38,-16 20,-14 0,-18 -20,-14 -38,-16 -26,-34', blend(colour, '#d8407a', 0.3)) +
    thing('0,-52 12,-36 18,-10 17,14 10,24 0,26 -10,24 -17,14 -18,-10 -12,-36', colour) +
    dots('-5,-28 6,-20 -7,-12 3,-6 8,-34', `${blend(colour, '#b01e5a', 0.6)}90`, 4.4) +
    eachSide((side) => oval(side * 8, 12, 4.6, 5, ink) + oval(side * 8 - 1.2, 10.6, 1.7, 1.9, '#ffffff')) +
    line('M-10 -8Q-10 -26 -4 -38', '#ffffffc0', 3.6)
  );
};

/** A ring cut from a squid. */
export const squidRing = (colour = '#fff0e4', r = 13) =>
  lines(`M${-r} 0A${r} ${r * 0.74} 0 1 1 ${r} 0A${r} ${r * 0.74} 0 1 1 ${-r} 0Z`, [ink, 12], [colour, 6.4]) +
  line(`M${-r * 0.9} ${-r * 0.3}Q${-r * 0.5} ${-r * 0.72} 0 ${-r * 0.76}`, '#ffffff', 2.4);

/**
 * The upper edge sags from 6 at the ends to 13 in the middle. The strip is larger than the body in
 * `fish`, so it needs a clip, such as the one `fish` gives its marks.
 */
export const scales = (colour: string) => shape('M-70 6Q0 20 70 6L70 40L-70 40Z', colour);
