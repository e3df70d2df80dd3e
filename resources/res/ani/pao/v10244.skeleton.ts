/*
 * Prepares a cannon's drawings, with one tail and the fire made ahead as constants, and hands them
 * to cannon. In the housing the ears precede the head, which covers their bases, and the pale
 * muzzle, eyes and nose follow it.
 */
import { cannon } from '#art/cannons/cannon';
import { glare } from '#art/cannons/faces';
import { fan } from '#art/cannons/fan';
import { band, bulge, column, gold, ink, mouth, pair, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { bloom } from '#art/cannons/ways';
import { down, line, oval, shape, smooth } from '#art/draw';
import { symmetric } from '#art/skeletons/points';

/**
 * Also used inside the gradient of tail, where ' 40%' is added to it, so it must be a bare colour
 * without a position of its own.
 */
const fur = '#ff8a2a';
/**
 * One upright tail, which fan receives as its drawing. Symmetric gets one side only, starting and
 * ending on x 0. The pale stops end at 30% and the fur begins at 40%, so just the tip is light.
 */
const tail = piece(smooth(symmetric('0,-94 0,-94 13,-64 15,-44 7,0 0,12')), down('#ffffff 10%', '#fff0d0 30%', `${fur} 40%`, '#d0481a'));
/**
 * The small pale shape must follow the blue one to lie on it as the bright core.
 */
const fire =
  piece(smooth('58,30 44,20 42,2 52,-14 50,-34 50,-34 70,-18 76,0 84,-8 84,-8 86,16 74,30'), down('#c8ffff', '#3ad0ff 50%', '#2a5af0')) +
  shape(smooth('60,24 52,14 56,0 62,-8 70,8 68,20'), '#f0ffff');

/** The fox with nine tails, and her blue flames. */
export default cannon({
  light: shots[10244].light,
  muzzle: 114,
  lift: 28,
  way: bloom,
  aura: fan(9, 122, tail),
  side: fire,
  barrel: column('18,-88 18,-88 21,-40 28,4 28,4 0,14', '#e2304a') + band(-62, 22, 8) + band(-38, 25, 8) + mouth(-114, 29, gold, '#8af0ff'),
  housing:
    pair(piece(smooth('10,-20 34,-64 34,-64 46,-30 42,-4'), bulge(fur)) + shape(smooth('20,-24 33,-48 33,-48 38,-26 36,-14'), '#5a2030')) +
    piece(
      smooth(
        '0,-30 26,-26 42,-8 58,14 58,14 44,18 46,28 46,28 26,34 10,48 0,51 -10,48 -26,34 -46,28 -46,28 -44,18 -58,14 -58,14 -42,-8 -26,-26',
      ),
      bulge(fur),
    ) +
    shape(smooth('0,22 14,10 34,14 44,20 24,32 9,45 0,48 -9,45 -24,32 -44,20 -34,14 -14,10'), '#fff6ea') +
    glare(20, 4, '#7af0ff') +
    oval(0, 40, 5.4, 4.4, ink) +
    line('M0 -24L0 -12M-8 -20L-5 -11M8 -20L5 -11', '#e2203c', 4),
});
