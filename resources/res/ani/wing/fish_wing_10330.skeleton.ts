/*
 * Makes a wing of one single part: a shaded fin with light dots and a line on it, turned by 14 and
 * joined to a boss.
 */
import { piece } from '#art/cannons/parts';
import { boss } from '#art/cannons/spread';
import { wing } from '#art/cannons/wing';
import { dots, down, line, smooth } from '#art/draw';

/**
 * The root is the edge at x 0, from y -40 to 44.
 */
const fin = smooth('0,-40 46,-62 104,-68 172,-44 172,-44 150,-24 126,-4 110,24 80,26 52,46 0,44');

/** A manta's wing. */
export default wing(
  [
    {
      drawing:
        piece(fin, down('#5a7af8', '#2a3aa8 60%', '#e8f4ff 82%')) +
        dots('40,-34 62,-42 86,-46 110,-44 52,-18 76,-24 100,-24', '#8af0ff', 6.4) +
        line('M20 20Q70 16 112 0', '#8ab0ffa0', 3),
      at: [18, -2],
      angle: 14,
      scale: 1,
    },
  ],
  boss('#6af0ff', '#3a4ac0'),
);
