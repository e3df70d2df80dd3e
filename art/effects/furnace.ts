/*
 * Composes drawing strings for a brewing furnace, its separate lid and a round pill with a smile.
 * Parts are joined with plus signs, so what comes later is painted over what comes before.
 */
import { bulge, deep } from '../cannons/parts';
import { ball, clipped, glow, line, onBothSides, oval, place, smooth, solid } from '../draw';
import { glint, gold, ink, thing } from '../items';

// The furnace in which elixirs are brewed, about 220 wide, centred on (0,0).

const bronze = '#2f9a86';
const belly = smooth('-92,-30 -96,6 -80,46 -44,66 0,72 44,66 80,46 96,6 92,-30 92,-30 0,-44 -92,-30');
const cloudMark = 'M-14 4Q-20 -8 -8 -10Q-4 -20 6 -14Q18 -14 14 -2Q22 6 10 8L-8 8Q-2 2 4 2';

/**
 * The gold feet come first, so that the belly hides their tops. The clip cuts the dark line, which
 * runs out to x 100, at the belly's edge.
 */
export const furnaceBody =
  onBothSides(thing('36,50 66,36 82,52 78,96 88,106 60,108 54,92 50,72', gold, 4.4)) +
  solid(belly, bulge(bronze), ink, 5) +
  clipped(belly, onBothSides(place(62, 6, line(cloudMark, '#bfffe0', 4), { scale: 0.9 })) + line('M-100 40Q0 74 100 40', '#0a4a40', 6)) +
  onBothSides(thing('88,-14 104,-40 124,-34 124,-8 106,10 94,4', gold, 4) + oval(110, -16, 6.6, 9, ink)) +
  // The furnace's door, with the fire inside.
  oval(0, 16, 38, 36, ink) +
  oval(0, 16, 34, 32, bulge(gold)) +
  oval(0, 17, 25.4, 24, ink) +
  oval(0, 18, 23, 21.6, glow('#ffffff', '#ffe45a 35%', '#ff7a1e 75%', '#b01a0a')) +
  thing('-106,-40 -106,-40 0,-54 106,-40 106,-40 104,-24 104,-24 0,-38 -104,-24 -104,-24', gold, 4.4) +
  line('M-70 -6Q-64 -20 -40 -26', '#ffffffa0', 6);

/**
 * This outline is both painted and used as the clip for the lid's marks. The four studs rise
 * towards the middle: at x 48 the formula gives y -37.2, at x 16 it gives -40.4.
 */
const lid = smooth('-86,-4 -78,-34 -44,-56 0,-62 44,-56 78,-34 86,-4 86,-4 0,-16 -86,-4');
/** The furnace's lid. The middle of its rim is at (0,0). */
export const furnaceLid =
  solid(lid, bulge(bronze), ink, 5) +
  clipped(
    lid,
    line('M-84 -18Q0 -34 84 -18', '#0a4a40', 5) +
      [-48, -16, 16, 48].map((x) => oval(x, -36 - (1 - Math.abs(x) / 60) * 6, 6, 8, '#ffb02e')).join(''),
  ) +
  thing('-96,-2 -96,-2 0,-16 96,-2 96,-2 94,12 94,12 0,-2 -94,12 -94,12', gold, 4) +
  thing('-14,-58 -22,-78 0,-98 22,-78 14,-58', gold, 4) +
  glint(34, -52, 11);

export const pill =
  oval(0, 0, 21, 21, ink) +
  oval(0, 0, 17.6, 17.6, ball('#ffffff', '#ffd83c 45%', '#e0700f')) +
  oval(-6, -7, 5, 4, '#ffffff') +
  line('M-8 8Q0 13 8 8', deep(gold), 3);
