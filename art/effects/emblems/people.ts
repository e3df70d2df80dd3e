/*
 * Draws two characters as SVG strings by stacking their parts from back to front. The queen has
 * hair both behind and in front of her face, with a shell behind everything and a crown on top.
 * The shell, the crown and the pumpkin come from the other emblems, so changes to those show here
 * too.
 */
import { bulge } from '../../cannons/parts';
import { ball, line, onBothSides, oval, place, shape, smooth } from '../../draw';
import { gold, ink, thing } from '../../items';
import { crown, pumpkin, shell } from './things';

// Heads of bosses and other characters, about 90 wide, centred on (0,0).

const hair = '#2a6ab8';
/**
 * Stroked at 7 and then filled with the same outline, so that 3.5 of dark edge stays visible
 * around the face.
 */
const face = smooth('-25,-10 -24,10 -13,25 0,31 13,25 24,10 25,-10 14,-26 -14,-26');
/** The queen of the dragon palace. */
export const queen =
  place(0, 16, shell, { scale: 0.98 }) +
  thing('-36,34 -42,0 -32,-30 0,-42 32,-30 42,0 36,34 18,38 -18,38', hair, 4) +
  line(face, ink, 7) +
  shape(face, ball('#fff4ea', '#ffdcc4 60%', '#f5b89a')) +
  onBothSides(
    oval(11, 2, 6.4, 8, ink) +
      oval(11, 3.4, 4.6, 5.8, ball('#a8ffe8', '#12a08a 50%', '#06504a')) +
      oval(9, -1, 2.2, 2.8, '#ffffff') +
      line('M4 -6Q11 -11 20 -5', ink, 3) +
      oval(17, 13, 5, 3, '#ff7a9a90'),
  ) +
  line('M-5 19Q0 23 5 19', '#c81a4a', 4) +
  thing('-31,4 -32,-22 0,-38 32,-22 31,4 22,-14 0,-21 -22,-14', hair, 3.6) +
  onBothSides(oval(32, 16, 6, 6, ink) + oval(32, 16, 4, 4, ball('#ffffff', '#fff0fa 45%', '#d8a8e8'))) +
  place(0, -38, crown, { scale: 0.56 });

/** The rock star, a pumpkin with dark glasses and a guitar. */
const guitar =
  thing('-4,-70 4,-70 5,-12 5,-12 -5,-12 -5,-12', '#a8603a', 3.4) +
  thing('-9,-86 9,-84 8,-68 8,-68 -8,-68 -8,-68', gold, 3.2) +
  thing('-8,-14 -22,-24 -26,-8 -18,6 -30,22 -20,42 0,46 20,42 30,22 18,6 26,-8 22,-24 8,-14', '#f0303c', 4) +
  oval(0, 12, 8, 8, ink) +
  line('M-9 30L9 30', '#ffe8c0', 4) +
  line('M-2 -64L-2 28M2 -64L2 28', '#fff6e0', 1.4);
/**
 * The bar across both lenses comes first and stays visible as bridge and sides. Each lens is a
 * dark shape with a smaller tinted one inside, which leaves the frame.
 */
const glasses =
  line('M-38 -8L38 -8', ink, 6) +
  onBothSides(
    shape(smooth('4,-10 4,-10 36,-13 36,-13 34,6 20,11 7,5'), ink) +
      shape(smooth('8,-7 8,-7 31,-9 31,-9 29,3 19,7 10,2'), bulge('#5a2af0')) +
      line('M13 -4L20 -5', '#ffffff', 3),
  );
/**
 * The guitar is behind the pumpkin, and the glasses come last because they lie over its carved
 * eyes.
 */
export const rockStar = place(34, 10, guitar, { angle: 34, scale: 0.92 }) + pumpkin + place(0, -1, glasses);
