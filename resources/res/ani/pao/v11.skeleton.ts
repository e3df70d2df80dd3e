import { cannon } from '#art/cannons/cannon';
import { band, bulge, column, gold, ink, mouth, pair, piece, rays } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { down, eye, line, oval, smooth } from '#art/draw';

/** The smiling morning sun. */
export default cannon({
  light: shots[11].light,
  muzzle: 114,
  aura: piece(rays(8, 16, 44, 86, 68), down('#fff07a', '#ffb01f 50%', '#ff6a1a')),
  side: piece(smooth('24,22 34,12 46,14 56,4 70,8 74,18 86,22 84,36 66,40 46,38 28,40'), down('#ffffff', '#ffe0c0')),
  barrel: column('19,-88 19,-88 23,-40 30,4 30,4 0,14', '#ff8a1f') + band(-36, 27, 9) + band(-66, 23, 8) + mouth(-114, 30, gold, '#fff6a0'),
  housing:
    oval(0, 8, 45, 43, ink) +
    oval(0, 8, 41.6, 39.6, bulge('#ffc81f')) +
    pair(eye(15, 2, 8) + oval(27, 17, 7, 4.6, '#ff6a2a90') + line('M7 -11Q15 -16 24 -11', '#a84a06', 4)) +
    line('M-14 20Q0 36 14 20', '#8a2a06', 4.4),
});
