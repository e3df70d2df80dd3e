/*
 * Joins the parts of a sword into one string of drawing, from back to front, so the guard covers
 * the lower end of the blade and the jewel lies on the guard.
 */
import { across, clipped, line, oval, shape, smooth } from './draw';
import { gold, ink, thing } from './items';

/**
 * Serves as outline, painted shape and clip, so the light on the blade stays inside it.
 */
const blade = smooth('-13,62 -13,62 -17,-40 -12,-92 0,-116 0,-116 12,-92 17,-40 13,62 13,62');

/** An upright sword with a spirit in it, whose blade glows. It is about 230 long, centred on (0,0). */
export const spiritSword =
  line(blade, ink, 11) +
  shape(blade, across('#eafffa', '#7af0e0 48%', '#1fa8b8 52%', '#0f6a9a')) +
  clipped(blade, line('M0 -110L0 62', '#ffffff', 4) + line('M-18 20L0 4L18 20M-18 -16L0 -32L18 -16', '#ffffff70', 5)) +
  thing('-12,60 -30,50 -52,52 -60,40 -60,40 -58,64 -40,76 -14,78 14,78 40,76 58,64 60,40 60,40 52,52 30,50 12,60 0,54', gold, 5) +
  oval(0, 66, 13, 13, ink) +
  oval(0, 66, 9, 9, '#ff4a7a') +
  oval(-3, 62, 3, 2.4, '#ffffff') +
  thing('-8,80 -8,80 8,80 8,80 9,108 9,108 -9,108 -9,108', '#7a3ad0', 5) +
  line('M-8 88L8 94M-8 98L8 104', '#d8b0ff', 4) +
  thing('-11,106 11,106 13,116 0,124 -13,116', gold, 5);
