/*
 * Paints an envelope from back to front: three coins, the body that hides their lower parts, the
 * flap, and a larger coin as its seal. Moving a coin behind or in front of the body means moving
 * it in the sum.
 */
import { deep } from './cannons/parts';
import { ball, down, line, onBothSides, oval, type Points, place, shape, smooth, solid } from './draw';
import { gold, ink, star } from './items';

/**
 * The dark star is covered by a smaller pale one, shifted up and to the left, so the star looks
 * raised. The outline adds 0.8 of `thick` outside `r`.
 */
const coin = (r: number, thick: number) =>
  oval(0, 0, r + thick * 0.8, r + thick * 0.8, ink) +
  oval(0, 0, r, r, ball('#fffbd0', '#ffc62e 50%', '#c8700f')) +
  oval(0, 0, r * 0.76, r * 0.76, deep(gold)) +
  oval(0, 1, r * 0.72, r * 0.72, down('#f59a1a', '#ffd45a')) +
  shape(star(r * 0.52), '#a8560c') +
  place(-0.6, -1.4, shape(star(r * 0.46), '#fff6b8'));

/** A red envelope full of money, 116 wide and 160 high, centred on (0,0). `thick` is the width of its outlines. */
export function redPacket(thick = 4.4): string {
  const part = (outline: Points, paint: string, marks = '') => solid(smooth(outline), paint, ink, thick, { marks });
  // An open line around (0,0), placed near one lower corner and repeated at the other.
  const cloud = 'M-16 6Q-24 -4 -12 -9Q-6 -20 6 -14Q20 -16 18 -4Q28 4 14 8H-10';
  return (
    [-30, 30].map((x) => place(x, -58, coin(17, thick), { angle: x / 3 })).join('') +
    place(0, -66, coin(20, thick)) +
    part(
      '-54,-54 -54,-54 54,-54 54,-54 54,70 54,70 47,77 47,77 -47,77 -47,77 -54,70 -54,70',
      down('#ff5a44', '#f02c2c 45%', '#b0101c'),
      onBothSides(place(32, 52, line(cloud, '#ffb43a', thick * 0.9), { scale: 0.92 })) + line('M-46 -60V69H46V-60', '#ffc84a', thick * 0.8),
    ) +
    part(
      '-54,-54 -54,-54 54,-54 54,-54 54,-24 54,-24 24,6 0,15 -24,6 -54,-24 -54,-24',
      down('#ff8a6a', '#f83a30 50%', '#d01c20'),
      line('M-60 -31Q-26 8 0 8Q26 8 60 -31', '#ffc84a', thick * 0.9),
    ) +
    place(0, 12, coin(23, thick)) +
    line('M-42 -43H-12', '#ffffffb0', thick)
  );
}
