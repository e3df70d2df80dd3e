/*
 * Describes a cannon of coloured panes laid on golden plates. The plates are painted first, and
 * the gold left between the panes serves as the frame. On the barrel the band sits in the gap
 * between the upper panes, which end at -58, and the lower ones, which begin at -42. The left and
 * right panes of the housing mirror each other in shape but not in colour, so each is written out.
 */
import { cannon } from '#art/cannons/cannon';
import { band, gold, mouth, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { line, outlined, polygon, slant } from '#art/draw';

/**
 * The last colour stop gets c0 appended as its alpha, about three quarters opaque, so #ff5a9a
 * becomes #ff5a9ac0. The colour must therefore be a hash with six digits; a named colour or one
 * that already has an alpha would give an invalid value.
 */
const pane = (corners: string, colour: string) =>
  outlined(polygon(corners), slant('#ffffff', `${colour} 45%`, `${colour}c0`), '#ffd25a', 2.6);

/** Coloured glass in golden frames. */
export default cannon({
  light: shots[10209].light,
  muzzle: 110,
  side:
    piece(polygon('14,-6 40,-50 66,-58 86,-34 84,4 66,30 14,32'), gold) +
    pane('18,-2 42,-44 58,-20', '#ff5a9a') +
    pane('44,-46 65,-53 80,-33 60,-20', '#ffb02a') +
    pane('62,-18 81,-30 79,3 56,4', '#3fd86a') +
    pane('18,2 57,-17 52,5 20,12', '#9a5af8') +
    pane('20,16 52,8 77,7 63,26 19,28', '#2fa8ff'),
  barrel:
    piece(polygon('-19,-88 19,-88 30,4 0,14 -30,4'), gold) +
    pane('-15,-84 -2,-84 -2,-58 -18,-58', '#2fa8ff') +
    pane('2,-84 15,-84 18,-58 2,-58', '#ff5a9a') +
    pane('-20,-42 -2,-42 -2,8 -25,2', '#9a5af8') +
    pane('2,-42 20,-42 25,2 2,8', '#3fd86a') +
    band(-54, 24, 9) +
    mouth(-110, 28, gold, '#ff9af0'),
  housing:
    piece(polygon('-18,-34 18,-34 44,-8 44,24 18,50 -18,50 -44,24 -44,-8'), gold) +
    pane('-16,-30 16,-30 10,-6 -10,-6', '#ff5a9a') +
    pane('20,-29 40,-8 16,-2 13,-6', '#ffb02a') +
    pane('40,-4 40,20 16,14 16,2', '#3fd86a') +
    pane('39,24 19,45 12,21 16,18', '#2fa8ff') +
    pane('16,46 -16,46 -10,22 10,22', '#9a5af8') +
    pane('-39,24 -19,45 -12,21 -16,18', '#ff5a9a') +
    pane('-40,-4 -40,20 -16,14 -16,2', '#ffb02a') +
    pane('-20,-29 -40,-8 -16,-2 -13,-6', '#3fd86a') +
    pane('-10,-4 10,-4 14,2 14,14 10,20 -10,20 -14,14 -14,2', '#6af0ff') +
    line('M-8 2L-4 -1', '#ffffff', 4),
});
