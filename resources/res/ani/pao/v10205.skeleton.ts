/*
 * Describes a cannon of glazed porcelain with blue line work. The housing stacks a dark, a golden
 * and a white oval, each smaller than the last, so the earlier ones remain as borders. Six petals
 * then stand every 60 degrees around (0, 8): the one for angle 0 lies at (0, -6), the one for 60
 * at about (13, 1). The golden heart is painted over their inner ends.
 */
import { cannon } from '#art/cannons/cannon';
import { band, bulge, column, gold, ink, mouth, piece } from '#art/cannons/parts';
import { shots } from '#art/cannons/shots';
import { dots, line, oval, smooth } from '#art/draw';

const glaze = '#eef4ff';
const cobalt = '#1f4fd0';

/** White porcelain with a blue flower. */
export default cannon({
  light: shots[10205].light,
  muzzle: 112,
  side:
    piece(smooth('16,-10 40,-30 66,-34 80,-18 76,2 60,8 52,-2 58,-12 54,-18 42,-8 48,14 66,20 60,36 38,40 14,30'), bulge(glaze)) +
    line('M24 -2Q44 -24 64 -24M26 24Q42 32 54 26', cobalt, 3.4),
  barrel:
    column('15,-90 15,-90 17,-62 28,-34 31,4 31,4 0,14', glaze) +
    line('M-13 -66Q-6 -72 0 -66Q6 -72 13 -66M-18 -28Q-9 -44 0 -30Q9 -44 18 -28M-9 -22L-9 -14M0 -24L0 -14M9 -22L9 -14', cobalt, 3.2) +
    band(-52, 21, 6) +
    mouth(-112, 27, glaze, cobalt),
  housing:
    oval(0, 8, 45, 42, ink) +
    oval(0, 8, 41.6, 38.6, bulge(gold)) +
    oval(0, 8, 36, 33, bulge(glaze)) +
    [0, 60, 120, 180, 240, 300]
      .map((angle) => oval(Math.sin((angle * Math.PI) / 180) * 15, 8 - Math.cos((angle * Math.PI) / 180) * 14, 8.4, 8, cobalt))
      .join('') +
    oval(0, 8, 8, 7.6, gold) +
    dots('-26,-8 26,-8 -26,24 26,24 0,-20 0,36', cobalt, 4),
});
