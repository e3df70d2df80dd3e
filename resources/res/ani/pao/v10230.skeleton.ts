/*
 * Describes the gingerbread cannon, with an arm as the side art and decorated dough for barrel and
 * housing. The icing and the sweets are added after the dough they sit on. The eyes, their
 * highlights and the blush share one pair() call, so they are written for one side.
 */
import { cannon } from '#art/cannons/cannon';
import { band, bulge, column, ink, mouth, pair, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { dots, line, oval, smooth } from '#art/draw';

/**
 * Shared by arm, barrel and head.
 */
const dough = '#d8843c';
/**
 * Takes path data and fixes the colour and the width, so the cuff, the zigzag, the hair and the
 * smile look piped from one bag.
 */
const icing = (d: string) => line(d, '#ffffff', 4.4);

/** A gingerbread man with icing. */
export default cannon({
  light: shots[10230].light,
  muzzle: 108,
  side:
    piece(smooth('14,10 44,-6 62,-16 76,-8 76,8 62,16 46,22 18,36'), bulge(dough)) +
    icing('M54 -8Q60 -2 56 4Q62 8 60 14') +
    dots('68,0 68,0', '#ff5a7a', 8),
  barrel:
    column('19,-86 19,-86 23,-40 29,4 29,4 0,14', dough) +
    icing('M-16 -66L-8 -58L0 -66L8 -58L16 -66') +
    dots('0,-46 0,-46', '#ff4a6a', 9) +
    band(-34, 27, 9, '#ff4a6a') +
    mouth(-108, 28, '#ffffff', '#ff6a8a'),
  housing:
    piece(smooth('0,-32 28,-26 44,-4 42,20 26,40 0,48 -26,40 -42,20 -44,-4 -28,-26'), bulge(dough)) +
    icing('M-34 -8Q-28 -14 -24 -20Q-18 -18 -12 -25Q-6 -20 0 -26Q6 -20 12 -25Q18 -18 24 -20Q28 -14 34 -8') +
    pair(oval(15, 4, 6, 7, ink) + oval(13, 1, 2.2, 2.6, '#ffffff') + oval(27, 17, 6, 4, '#ff6a6a90')) +
    icing('M-16 22Q0 36 16 22') +
    dots('0,12 0,12', '#ff4a6a', 7),
});
