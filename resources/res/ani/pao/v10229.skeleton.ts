/*
 * Makes the white tiger cannon with a fan of flames as its aura and a jade cloud on the side. The
 * head is layered from the ears to the face, the stripes, the glaring eyes and the open jaw. The
 * fangs come next, and the white muzzle after them, so it covers their upper ends and they seem to
 * hang from the lip. The muzzle value 116 matches mouth(-116).
 */
import { cannon } from '#art/cannons/cannon';
import { glare } from '#art/cannons/faces';
import { fan } from '#art/cannons/fan';
import { band, bulge, column, mouth, pair, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { roar } from '#art/cannons/ways';
import { down, line, oval, polygon, smooth } from '#art/draw';

/**
 * Nine strokes in one path: three on either cheek, and two bars crossed by an upright on the brow.
 * They are drawn without pair(), so both sides are written out, and a change to M-44 6L-26 8 needs
 * the same change in M44 6L26 8.
 */
const stripes = 'M-44 6L-26 8M44 6L26 8M-42 20L-26 19M42 20L26 19M-34 33L-22 28M34 33L22 28M-10 -25L10 -25M-8 -17L8 -17M0 -31L0 -10';

/** The white tiger on jade clouds. */
export default cannon({
  light: shots[10229].light,
  muzzle: 116,
  lift: 28,
  way: roar,
  aura: fan(9, 130, piece(smooth('6,-94 6,-94 10,-66 20,-44 14,8 -14,8 -18,-36 -6,-66'), down('#ffffff', '#7ad8ff 55%', '#2a7ae0'))),
  side:
    piece(smooth('16,30 26,14 44,14 50,-2 68,-8 82,2 82,16 96,18 98,34 82,44 40,46'), down('#ffffff', '#a8f0d8 55%', '#2fb89a')) +
    line('M56 30Q44 26 50 16Q60 8 68 18M74 34Q86 36 86 26', '#1a8a7a', 3.4),
  barrel:
    column('20,-90 20,-90 24,-40 31,4 31,4 0,14', '#e8eef8') +
    line('M-20 -80L-4 -74M20 -70L4 -64M-22 -52L-6 -47M23 -40L6 -35', '#2a2a40', 6) +
    band(-62, 24, 8, '#2fd0a0') +
    mouth(-116, 31, '#e8eef8', '#5ae8ff'),
  housing:
    pair(piece(smooth('18,-26 32,-46 48,-38 42,-12'), bulge('#f4f8ff')) + oval(35, -30, 5.4, 6, '#ffa0b0')) +
    piece(
      smooth(
        '0,-36 28,-32 44,-10 56,10 56,10 46,14 50,30 50,30 34,32 20,46 0,50 -20,46 -34,32 -50,30 -50,30 -46,14 -56,10 -56,10 -44,-10 -28,-32',
      ),
      bulge('#f8fbff'),
    ) +
    line(stripes, '#2a2a40', 4.6) +
    glare(19, 0, '#4ae0ff') +
    piece('M-16 24Q0 18 16 24Q16 44 0 44Q-16 44 -16 24Z', '#8a1430', 2.4) +
    pair(piece(polygon('6,23 14,23 10,35'), '#ffffff', 1.4)) +
    piece(smooth('0,10 13,10 20,17 14,25 2,22 -2,22 -14,25 -20,17 -13,10'), '#ffffff', 2) +
    piece(smooth('-7,8 0,6 7,8 0,15'), '#ff7a8a', 1.8),
});
